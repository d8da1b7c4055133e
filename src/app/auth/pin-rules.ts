/** The long form, behind a help icon. */
export const PIN_RULES =
  'El PIN no puede tener tres dígitos consecutivos en orden (ej. 123, 456) ni tres consecutivos repetidos (111, 222). Te recomendamos no usar combinaciones que concuerden con tu fecha de nacimiento, cédula o celular.';
