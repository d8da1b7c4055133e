import type { Locator, Page } from '@playwright/test';

const NAMES = ['Cero', 'One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven', 'Eigth', 'Nine'];

/** An amount or a number, on the keypad of the page or of a part of it. */
export async function typeDigits(where: Page | Locator, digits: string): Promise<void> {
  for (const digit of digits) await where.locator(`#PadBtn${NAMES[Number(digit)]}`).click();
}

/** The PIN that confirms an operation. */
export async function typePin(where: Page | Locator, pin = '1234'): Promise<void> {
  for (const digit of pin) await where.locator(`#PinBtn${digit}`).click();
}
