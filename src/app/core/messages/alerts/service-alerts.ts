import { explanation } from './alert-options';
import { accountLimits, BALANCES, COMMON } from './shared-alerts';

const RIRUR = 'alert-information-rirur-detalle';
const COMPLETED = 'modulo-completo';

/** The messages of `AlertService`. */
export const ALERT_SERVICE_ALERTS = {
  ...COMMON,
  ...BALANCES,
  'informacion-limites:1': accountLimits(' consulta los términos y condiciones.'),
  'informacion-diagnostico': explanation(
    'DIAGNÓSTICO FINANCIERO',
    'Con el diagnóstico financiero podrás ser consciente de tus hábitos, y entender como manejas el dinero.  <br><br> No se trata de calificar si estás bien o mal, solo se trata de encontrar oportunidades para hacer mejor las cosas, en este diagnóstico habrán preguntas que te harán reflexionar sobre la manera en la que manejas tu dinero y encontrarás recomendaciones basadas en metodologías financieras.  <br><br> Recuerda que además puedes visualizar los contenidos de mentoría financiera y conectarte con otros programas y servicios de la caja',
    'alert-information-diagnostico',
  ),
  'diagnostico-completo': explanation(
    'Módulo completo',
    '¡Felicitaciones!<br><br>Completaste tu diagnóstico financiero y ya puedes ver tu resultado <br><br> Podrás hacerlo de nuevo en 3 meses / "Días faltantes"',
    COMPLETED,
  ),
  'modulo-completo': explanation(
    'Módulo completo',
    'Al parecer ya completaste este módulo, cuando los respondas todos tendrás el resultado de tu diagnóstico financiero. <br><br> Si quieres volver a responder este módulo debes completar tu diagnóstico financiero y esperar 3 meses para que todas las preguntas vuelvan a estar disponibles',
    COMPLETED,
  ),
  'informacion-coahorro': explanation(
    '¿QUÉ ES EL CO AHORRO?',
    'Lo que  más nos importa es que ahorres para tus objetivos, por eso creamos el coahorro, una ayuda que les permite a las empresas a incentivar el ahoro en las personas. <br><br> Así al acumular el dinero entre tú y el aliado que pone el coahorro, una parte la pagas tú y la otra te la da la empresa. <br><br> Por eso la fecha límite para redimir tu meta es la misma fecha límite del coahorro. No puedes dejar pasar esta fecha para comprar lo que te pusiste como meta.',
    'alert-information-coahorro',
  ),
  'informacion-rirur-detalle:1': explanation(
    '¿Qué es el cupo disponible?',
    'Es el monto que tienes disponible para financiar las compras de productos RIRUR.',
    RIRUR,
  ),
  'informacion-rirur-detalle:2': explanation(
    '¿Qué es el cupo total?',
    'Es el monto total que hemos otorgado según tu perfil para que financies tus compras de productos RIRUR.',
    RIRUR,
  ),
  'informacion-comunidad-detalle:1': explanation(
    '¿QUÉ ES EL SALDO DISPONIBLE DE COMUNIDAD?',
    'Es el dinero que tienes dentro de la comunidad y está disponible para que realices cualquier transacción en cualquier punto autorizado por el comunidad.',
  ),
  'informacion-comunidad-detalle:2': explanation(
    '¿QUÉ ES EL SALDO TOTAL DE COMUNIDAD?',
    'Es el dinero total que tienes ahorrado en la comunidad, sumando tanto lo que hay en tus metas de comunidad como tu saldo disponible.',
  ),
};
