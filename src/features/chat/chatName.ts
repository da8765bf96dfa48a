/** Names a chat by its kind and the id of its order or provider: the same id may occur in both. */
export const chatName = (kind: 'food' | 'parcel' | 'provider', id: number) => `${kind}/${id}`;
