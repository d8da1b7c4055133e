/** "laura@correo.co" becomes "lau***@correo.co". */
export function obfuscateEmail(email: string): string {
  const [name = '', host] = email.split('@');
  return host === undefined ? email : `${name.slice(0, 3)}***@${host}`;
}
