/** A sheet as tall as what it holds, which can also be drawn down: `modals.present({ component, ...SHEET })`. */
export const SHEET = { cssClass: 'sheet', breakpoints: [0, 1], initialBreakpoint: 1, handle: false };
