const DAY = 24 * 60 * 60_000;

/** The Sunday of Easter. */
function easterOf(year: number): number {
  const century = Math.floor(year / 100);
  const golden = year % 19;
  const moon =
    (19 * golden + century - Math.floor(century / 4) - Math.floor((8 * century + 13) / 25) + 15) % 30;
  const full =
    moon - Math.floor(moon / 28) * (1 - Math.floor(29 / (moon + 1)) * Math.floor((21 - golden) / 11));
  const weekday = (year + Math.floor(year / 4) + full + 2 - century + Math.floor(century / 4)) % 7;
  return Date.UTC(year, 2, 28 + full - weekday);
}

/** Those that stay on their date, and those that wait for the next Monday. */
const FIXED = ['01-01', '05-01', '07-20', '08-07', '12-08', '12-25'];
const MOVED = ['01-06', '03-19', '06-29', '08-15', '10-12', '11-01', '11-11'];
/** Days after Easter. */
const AFTER_EASTER = [-3, -2, 43, 64, 71];

/** The public holidays of Colombia. */
export function holidaysOf(year: number): { date: string }[] {
  const dateOf = (day: string) => Date.parse(`${year}-${day}`);
  const nextMonday = (time: number) => time + ((8 - new Date(time).getUTCDay()) % 7) * DAY;
  return [
    ...FIXED.map(dateOf),
    ...MOVED.map((day) => nextMonday(dateOf(day))),
    ...AFTER_EASTER.map((days) => easterOf(year) + days * DAY),
  ]
    .sort((one, other) => one - other)
    .map((time) => ({ date: new Date(time).toISOString().slice(0, 10) }));
}
