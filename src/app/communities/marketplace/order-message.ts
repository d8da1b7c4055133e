import type { CommunityGoalForm } from '@core/backend/savings/pocket.types';

/** What the customer has chosen on the order page of a marketplace. */
export interface MarketplaceOrderMessage {
  productName: string;
  price: number;
  productId: number | string;
  deal?: {
    /** "percent": it costs less; "coahorro": the partner saves with the customer. Others have no terms of their own. */
    type: string;
    discount: number;
    /** Seconds since 1970. */
    expiration: number;
  } | null;
  /** The order itself, which travels on as it is. */
  data: { pickupPlace?: { id?: number | string } };
}

/** An order; nothing for whatever else the page says. */
export function readOrder(message: unknown): MarketplaceOrderMessage | undefined {
  const order = parsed(message) as Partial<MarketplaceOrderMessage> | null | undefined;
  const { productName, price, productId } = order ?? {};
  if (!productName || typeof productName !== 'string' || !(Number(price) > 0) || !productId) return undefined;
  const data = (parsed(order!.data) ?? order!.data ?? {}) as MarketplaceOrderMessage['data'];
  return { ...order, productName, price: Number(price), productId, data };
}

function parsed(text: unknown): unknown {
  try {
    return typeof text === 'string' ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

export const isSaving = ({ deal }: MarketplaceOrderMessage) => deal?.type === 'coahorro';
export const isCheaper = ({ deal }: MarketplaceOrderMessage) => deal?.type === 'percent';

/** What a goal for the product has besides any other goal; it ends on the day of the deal. */
export function termsOf(
  order: MarketplaceOrderMessage,
  day: string,
): Omit<CommunityGoalForm, `goal_${string}` | 'pocket_id' | 'order_id'> {
  const discount = order.deal?.discount ?? null;
  return {
    product_id: order.productId,
    limit_date_cosaving: isSaving(order) ? day : null,
    limit_date_deal: isCheaper(order) ? day : null,
    savings_value: isSaving(order) ? discount : null,
    deal_value: isCheaper(order) ? discount : null,
    data_order: JSON.stringify(order.data),
  };
}
