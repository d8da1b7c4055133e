interface Named {
  id: number;
  name: string;
}

export interface GoalCategory extends Named {
  /** One of the drawings. */
  picture: string;
  subcategories: Named[];
}

const kinds: [name: string, picture: string, ...subcategories: string[]][] = [
  ['Viajes', 'globe', 'Nacional', 'Internacional'],
  ['Tecnología', 'phone', 'Celulares', 'Computadores', 'Audio'],
  ['Educación', 'book', 'Cursos', 'Universidad', 'Libros'],
  ['Deporte', 'medal', 'Ciclismo', 'Gimnasio'],
  ['Regalos', 'gift', 'Cumpleaños', 'Navidad'],
  ['Negocio propio', 'shop', 'Inventario', 'Local'],
  ['Emergencias', 'shield', 'Salud', 'Hogar'],
  ['Moda', 'hat', 'Ropa', 'Accesorios'],
];

export const GOAL_CATEGORIES: GoalCategory[] = kinds.map(([name, picture, ...names], at) => ({
  id: at + 1,
  name,
  picture,
  subcategories: names.map((one, index) => ({ id: (at + 1) * 10 + index, name: one })),
}));

/** The category of a subcategory, and the subcategory itself. */
export function subcategoryOf(wanted: number) {
  const category = GOAL_CATEGORIES.find(({ subcategories }) => subcategories.some(({ id }) => id === wanted));
  return category && { category, subcategory: category.subcategories.find(({ id }) => id === wanted)! };
}
