/** What the kinds of accessories are called, and what counts a tap on them. */
export const CATEGORIES: Partial<Record<number, { name: string; event: string }>> = {
  1: { name: 'Colores', event: 'Select_Colours_Quib' },
  2: { name: 'Gafas', event: 'Select_Glasses_Quib' },
  3: { name: 'Ojos', event: 'Select_Eyes_Quib' },
  4: { name: 'Accesorios de cabeza', event: 'Select_Head_Accesories_Quib' },
  5: { name: 'Accesorios de cuerpo', event: 'Select_Body_Accesories_Quib' },
  6: { name: 'Disfraces', event: 'Select_Customes_Quib' },
};
