import { type Call, type Operations, pageOf, refuse, signedIn } from '../../operations.ts';

interface Search {
  items_per_page: number;
  current_page: number;
  filters?: { entity_name: string };
}

export const favouriteOperations: Operations = signedIn({
  'POST v3/pse/get_trust_relations': ({ favourites }, { body }: Call<Search>) => {
    const { items_per_page, current_page, filters } = body;
    const text = filters?.entity_name.toLowerCase() ?? '';
    return {
      items: pageOf(
        favourites.filter(({ name }) => name.toLowerCase().includes(text)),
        { page_number: current_page, items_per_page },
      ).map(({ id, name, nit }) => ({
        pse_user_trust_relationship_id: id,
        entity_name: name,
        beneficiary_entity_identification: nit,
      })),
    };
  },
  'POST v3/pse/set_trust_relations': (
    me,
    { body }: Call<{ pse_user_trust_relationship_id: string; trust_relationship_status_id: number }>,
  ) => {
    const at = me.favourites.findIndex(({ id }) => id === body.pse_user_trust_relationship_id);
    if (at < 0 || body.trust_relationship_status_id !== 3)
      throw refuse(409, 'NOT_FOUND', 'Hay un problema|Este favorito ya no existe.');
    me.favourites.splice(at, 1);
    return { status: true };
  },
});
