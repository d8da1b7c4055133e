import { TestBed } from '@angular/core/testing';
import { MessageLinks } from '@core/messages/message-links';
import { ContactQueries } from '@core/query/contact.queries';
import { FeedComponent } from './feed.component';

async function show(inputs: Record<string, unknown>) {
  const contactByPhone = (phone: string) => ({
    queryKey: ['contact-by-phone', phone],
    queryFn: async () => ({
      displayName: 'Ana',
      shownName: 'Ana',
      contactNumber: phone,
      contactImageUrl: '',
    }),
  });
  TestBed.configureTestingModule({
    providers: [
      { provide: ContactQueries, useValue: { contactByPhone } },
      { provide: MessageLinks, useValue: {} },
    ],
  });
  const entry = TestBed.createComponent(FeedComponent);
  const taps: unknown[] = [];
  entry.componentInstance.ok.subscribe((tap) => taps.push(tap));
  for (const [name, value] of Object.entries(inputs)) entry.componentRef.setInput(name, value);
  await entry.whenStable();
  // The name of another customer comes later.
  await new Promise((resolve) => setTimeout(resolve));
  await entry.whenStable();
  const element = entry.nativeElement as HTMLElement;
  return { element, taps, text: element.innerHTML.replace(/(<[^>]*>|\s)+/g, ' ').trim() };
}

const mission = {
  description: 'Ahorra %goal%',
  subtitle: 'en marzo',
  goal: 30000,
  hach_url: '',
  progress: 150,
};

it('shows a mission, which can only be changed by its own button', async () => {
  const { element, taps, text } = await show({ select: 'missions', data: { ...mission, can_change: true } });
  expect(text).toBe('100% Ahorra 30.000 en marzo');
  element.click();
  expect(taps).toEqual([]);
  element.querySelector('button')!.click();
  expect(taps).toHaveLength(1);
});

const yesterday = new Date(Date.now() - 86_400_000);

it.each([
  [
    { type: 33, data: { place_name: 'Café', value: 1234.5, subject: 'Pan' } },
    /^Café se realizo un pago por \$ 1.234,50 ayer a las \d\d:\d\d "Pan"$/,
  ],
  [
    { type: 34, data: { value: 5000, subject: 'invitar' } },
    /^¡Ganaste un premio! Te obsequiamos \$5.000 por invitar$/,
  ],
  [{ type: 1, data: { origin_user_phonenumber: '573001112233', value: 10 } }, /^Ana te envió \$ 10 ayer/],
  [
    {
      type: 2,
      select: 'news',
      action: true,
      data: { phone_number: '573001112233', amount: 700, requests_more: 2 },
    },
    /^Ana y otras 2 te solicitó \$ 700 hace 1 día Aceptar Rechazar$/,
  ],
  [{ type: 56, description: 'Otra cosa', data: {} }, /^0% Otra cosa$/],
  [{ select: 'missions', data: { description: 'Ahorra', progress: 5 } }, /^5% Ahorra$/],
])('writes the entry %j', async (inputs, text) => {
  expect((await show({ date: yesterday, ...inputs })).text).toMatch(text);
});

it('asks its host for the page that an entry leads to', async () => {
  const { element, taps } = await show({ type: 15, data: { mission_name: 'Ahorra', quib: 7 } });
  element.click();
  expect(taps).toEqual([{ action: 'page', where: 'quib', quib: 7 }]);
});
