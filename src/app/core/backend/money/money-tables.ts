const outcomes = {
  200: 'success',
  201: 'success',
  301: 'Error en la operacion',
  400: 'PIN incorrecto, vuelva a intentarlo',
  401: 'PIN incorrecto, vuelva a intentarlo',
  402: 'Fondos insuficientes',
  409: 'Supera los limites o/y topes permitidos',
};

const incoming = { color: 'green', name: 'origin_phone_number' };
const outgoing = { color: 'red', name: 'destination_phone_number' };
const charged = { color: 'red', name: 'origin_phone_number' };

/** Fixed texts and lookups of movements and the older receipts. */
export const MoneyTables = {
  request: { ...outcomes, 404: 'PIN incorrecto, vuelva a intentarlo' },
  send: outcomes,
  ALL: 'Hubo un error, por favor intenta más tarde.',
  /** By transaction type: the colour of the amount and the field that names the counterpart. */
  RECORD: {
    '-1': { color: 'orange', name: 'destination_phone_number' },
    1: outgoing,
    2: incoming,
    3: incoming,
    4: outgoing,
    5: incoming,
    6: outgoing,
    7: incoming,
    8: charged,
    9: charged,
    14: outgoing,
    15: outgoing,
    16: incoming,
    24: incoming,
    25: incoming,
    35: { color: 'green', name: 'destination_phone_number' },
    36: incoming,
    38: incoming,
    39: incoming,
    42: { color: 'green', name: 'enterprise_name' },
    43: incoming,
    44: charged,
    45: incoming,
    46: charged,
    47: incoming,
    name: { place: 'place_name', enterprise: 'enterprise_name' },
  },
  NAMES: {
    fecha: '',
    cuentaDestino: 'Cuenta destino',
    cuentaOrigen: 'Cuenta origen',
    cuentaOrigenTransferencia: 'Celular / Cuenta origen',
    cuentaOrigenRetipago: 'Celular / Cuenta origen',
    cuentaOrigenRetiro: 'Celular / Cuenta origen',
    numeroDeOperacion: 'Número de operación',
    costo: 'Costo de la transacción',
    iva: 'IVA',
    gmf: '4x1000',
    ivaGmf: 'IVA 4x1000',
    asunto: 'ASUNTO',
    ipAddress: 'IP',
    estado: 'ESTADO',
    monto: 'MONTO',
    entidadOrigen: 'Entidad origen',
    infoRetipago: '¡Importante!',
    infoTransferencia: '¡Importante!',
    destino: 'DESTINO',
    origen: 'Origen',
  },
  /** The rows of the older receipt, and the labels of the same positions. */
  SHOW: ['type', 'info', 'status', 'date', 'subject', 'amount', 'tariff'],
  NAME: ['', '¡Importante!', 'Estado', 'Fecha/Hora', 'Asunto', 'Monto'],
  INFO: [
    '',
    "En Tavlo un 'pago' es un retiro de efectivo de tu cuenta Tavlo que aceptas entregarle a un comercio aliado para pagar por el producto o servicio que deseas adquirir.",
  ],
} as const;
