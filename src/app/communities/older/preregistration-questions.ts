export const NO_ANSWERS = {
  customer_id: '',
  amount_employees: '',
  area: '',
  age_business: '',
  total_sales: '',
  establishment_type: '',
  benefits: '',
  growth_rate: '',
  inventory_days: '',
};

type Answers = typeof NO_ANSWERS;

interface Question {
  name: keyof Answers;
  text: string;
  /** What is typed otherwise: so many digits at most. */
  options?: readonly string[];
  digits?: number;
  placeholder?: string;
  example?: string;
}

/** About the customer's shop. An option is sent as it stands here, also with a blank at its end. */
export const QUESTIONS: readonly Question[] = [
  {
    name: 'customer_id',
    text: '1. Número de cliente Dare-Zizu RIRUR',
    digits: 10,
    placeholder: 'Número de cliente',
  },
  {
    name: 'amount_employees',
    text: '2. Número de empleados o colaboradores en la tienda o establecimiento:',
    options: [
      '1-3 personas',
      '3-5 personas',
      '6-10 personas',
      '11-15 personas',
      '16-25 personas',
      'Más de 25 personas',
    ],
  },
  {
    name: 'area',
    text: '3. Área de su tienda o establecimiento (metros cuadrados):',
    options: [
      'De 10 mts^2 o menos',
      'De 10 a 35 mts^2',
      'De 35 a 70 mts^2',
      'De 70 a 120 mts^2',
      'Más de 120 mts^2',
    ],
  },
  {
    name: 'age_business',
    text: '4. ¿Cuánto lleva usted en la tienda o establecimiento?',
    options: [
      'Menos de 1 año',
      'De 1 a 2 años',
      'De 2 a 3 años',
      'De 3 a 5 años',
      'De 5 a 7 años',
      'De 7 a 10 años',
      'Más de 10 años',
    ],
  },
  {
    name: 'total_sales',
    text: '5. ¿En un mes normal, más o menos usted cuánto vende en todos sus productos?',
    options: [
      '$1,000,000 pesos o menos',
      'De $1,000,000 a $3,000,000 pesos',
      'De $3,000,000 a $5,000,000 pesos',
      'De $5,000,000 a $10,000,000 pesos',
      'De $10,000,000 a $20,000,000 pesos',
      'De $20,000,000 a $50,000,000 pesos',
      'Más de $50,000,000 pesos',
    ],
  },
  {
    name: 'establishment_type',
    text: '6. Su tienda o establecimiento es:',
    options: ['Propia', 'Arrendada'],
  },
  {
    name: 'benefits',
    text: '7. Indique cuál es el beneficio más importante de recibir un préstamo de compra de productos Dare-Zizu:',
    options: [
      'Vender más',
      'Acceder a descuentos adicionales por mayores cantidades de compra',
      'Cubrir la falta de efectivo',
      'Tener fechas fijas para pagar los productos',
      'Tener más cantidad de producto para no tener que comprar inventario tan seguido',
    ],
  },
  {
    name: 'growth_rate',
    text: '8. ¿En cuánto quisiera crecer sus ventas mensuales de productos Dare-Zizu con un préstamo?',
    example:
      'Por ejemplo, si usted vende en este momento 100 Zezo Dezed y quisiera vender 20 Zezo Dezed más con el préstamo, vendería en total 120, y sus ventas mensuales crecerían 20%',
    options: [
      '5% adicional de ventas mensuales',
      '10% adicional de ventas mensuales',
      '15% adicional de ventas mensuales',
      '25% adicional de ventas mensuales ',
      'Más del 50% adicional de ventas mensuales',
      'No entendí la pregunta',
    ],
  },
  {
    name: 'inventory_days',
    text: '9. Normalmente, ¿cuántos días de inventario maneja en productos Dare Zizu?',
    digits: 3,
    placeholder: 'Días de inventario',
  },
];

/** The one text that all answers travel in. */
export const answerText = (answers: Answers): string =>
  JSON.stringify({
    ...answers,
    customer_id: Number(answers.customer_id),
    inventory_days: Number(answers.inventory_days),
  });
