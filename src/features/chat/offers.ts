import { isYes } from '@/core/utils/isYes';
import type { ChatMessageType, OrderChatMessage } from './types';

/** What a provider offers to do, and for how much. */
export type ChatOffer = {
  /** The provider's service that it is made for. */
  serviceId: number;
  title?: string;
  /** Days. */
  deliveryTime?: number;
  revisions?: number;
  description?: string;
  /** Ringgit. Some come as text. */
  price?: number | string;
  isWithdrawn?: boolean;
  isBooked?: boolean | number;
};

/** A message to or from a provider. Rows with `offerDetails` have the type "offer". */
export type ServiceChatMessage = OrderChatMessage & { offerDetails?: ChatOffer };

type Message = { type?: ChatMessageType | null; message: string; offerDetails?: unknown };

/**
 * The offer in a message, wherever it is: in a field of its own, or as JSON text. Users can type such a text
 * too, so it may hold anything: values that could not be shown are left out.
 */
export function readOffer({ type, message, offerDetails }: Message): ChatOffer | undefined {
  if (type && type !== 'offer' && type !== 'normal') return undefined;
  const offer = offerDetails ?? parse(message);
  if (!isRecord(offer) || !offer.serviceId || !('price' in offer)) return undefined;
  const fields = Object.entries(offer).filter(([, value]) => isSimple(value));
  return Object.fromEntries(fields) as ChatOffer;
}

export function withOffer(row: ServiceChatMessage): ServiceChatMessage {
  const offerDetails = readOffer(row);
  return offerDetails ? { ...row, type: 'offer', offerDetails } : { ...row, offerDetails: undefined };
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

const isSimple = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value);

type OfferState = 'booked' | 'withdrawn' | 'open';

export function stateOfOffer({ isBooked, isWithdrawn }: ChatOffer): OfferState {
  if (isYes(isBooked)) return 'booked';
  return isWithdrawn === true ? 'withdrawn' : 'open';
}

/** Null when the price does not read as a number: the offer can't be booked then. */
export function priceOfOffer({ price }: ChatOffer): number | null {
  const amount = typeof price === 'string' && price.trim() ? Number(price) : price;
  return typeof amount === 'number' && Number.isFinite(amount) && amount >= 0 ? amount : null;
}

const TERMS = ['serviceId', 'title', 'description', 'deliveryTime', 'revisions'] as const;

/** Whether both promise the same, apart from the price. Numbers may come as text. */
export const hasSameTerms = (one: ChatOffer, other: ChatOffer) =>
  TERMS.every((term) => String(one[term]) === String(other[term]));
