/** Heads what doesn't name its order. Others may be under way, or their chats open. */
export const orderTitle = (orderId: number) => `Order ${orderId}`;
