import { vaultOf } from '../../ledger.ts';
import { type Call, type Operations, refuse, signedIn } from '../../operations.ts';

/** What stands for each partner. */
export const LANDING_PICTURES = ['shield', 'phone', 'star', 'coin-crypto'] as const;

const landing = (id: number, type: number, title: string, description: string, more?: object) => ({
  bazar_landing_id: id,
  landing_type_id: type,
  url: '/outside/aliado',
  is_available: true,
  global_vars: '',
  list: { title, description, image: `/outside/tienda/${LANDING_PICTURES[id - 1]}.svg` },
  ...more,
});

interface Handshake {
  handshake_type_id?: number;
  pocket_id?: number | string;
}

/** The partner store. */
export const storeOperations: Operations = signedIn({
  'GET home/bazar/getLandings': () => [
    landing(1, 1, 'Seguros', 'Protege lo que más quieres.'),
    landing(2, 2, 'Recargas', 'Recarga cualquier celular.'),
    landing(3, 2, 'Suscripciones', 'Música, series y juegos.', { is_available: false }),
    landing(4, 3, 'Banexcoin', 'Compra y vende criptoactivos.', {
      url: 'tavlo://crypto',
      global_vars: 'BANEXCOIN',
    }),
  ],

  /** The customer lets the crypto partner know their data. */
  'POST agreements/acceptAgreement': (_, { body }: Call<{ enum: string }>) => {
    if (body.enum !== 'HABEAS_DATA_BANEXCOIN')
      throw refuse(409, 'NOT_FOUND', 'Hay un problema|Este acuerdo no existe.');
    return { url: '/outside/aliado' };
  },

  /** The registration of an ordinary account, or the partner of a community. */
  'POST thirdparty/request_handshake': (me, { body }: Call<Handshake>) => {
    if (body.handshake_type_id === 2) return { redirect_url: `/outside/registro-ordinario?cliente=${me.id}` };
    vaultOf(me, body.pocket_id);
    return { redirect_url: '/outside/aliado' };
  },
});
