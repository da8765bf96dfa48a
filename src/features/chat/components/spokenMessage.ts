import { ringgit } from '@/core/utils/money';
import { priceOfOffer, readOffer } from '../offers';
import type { OrderChatMessage } from '../types';

/** A message as screen readers say it. */
export function spokenMessage(row: OrderChatMessage, sender: string): string {
  return `${sender}: ${contentOf(row)}`;
}

function contentOf(row: OrderChatMessage): string {
  const offer = row.type === 'offer' && readOffer(row);
  if (offer) return ['Offer', offer.title, ringgit(priceOfOffer(offer))].filter(Boolean).join(', ');
  return row.type === 'image' ? 'Picture' : row.message;
}
