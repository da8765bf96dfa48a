import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { LocalFile, Point } from '@/core/platform/types';

export type Place = Point & { address: string };

/** An answer in an operator service's form. Lists hold the chosen options. */
export type FieldValue = string | string[] | Place | LocalFile | null;

export type ServiceDraft = {
  serviceId: number | null;
  providerId: number | null;
  /** Of the service or the chat offer. */
  title: string;
  /** Null when the price comes from an offer in the chat. */
  pricePlanId: number | null;
  /** Price of an accepted chat offer. */
  orderPrice: number | null;
  date: string | null;
  address: string;
  latitude: number | null;
  longitude: number | null;
  /**
   * `locationVersion` of the delivery location that was filled in as the place, 0 as long as that was not final. Null
   * once the customer has chosen a place for this booking.
   */
  filledVersion: number | null;
  issue: string;
  technicianNote: string;
  problemImages: string[];
  usePoints: boolean;
  paymentMethod: string;
  /** Answers of an operator service's form, by field name. */
  dynamicFields: Partial<Record<string, FieldValue>>;
};

const emptyDraft: ServiceDraft = {
  serviceId: null,
  providerId: null,
  title: '',
  pricePlanId: null,
  orderPrice: null,
  date: null,
  address: '',
  latitude: null,
  longitude: null,
  filledVersion: 0,
  issue: '',
  technicianNote: '',
  problemImages: [],
  usePoints: false,
  paymentMethod: '',
  dynamicFields: {},
};

/** By the key that "Book Now" gives to each. */
type ServiceDrafts = Partial<Record<number, ServiceDraft>>;

type Change<Fields> = PayloadAction<{ draft: number } & Fields>;

/** The service bookings and applications in progress. Several can be open, one above the other. */
const serviceCheckoutSlice = createSlice({
  name: 'serviceCheckout',
  initialState: {} as ServiceDrafts,
  reducers: {
    resetServiceCheckout(drafts, { payload: draft }: PayloadAction<number>) {
      delete drafts[draft];
    },
    setServiceDetails(drafts, { payload: { draft, ...details } }: Change<Partial<ServiceDraft>>) {
      drafts[draft] = { ...draftIn(drafts, draft), ...details };
    },
    setDynamicFieldValue(drafts, { payload }: Change<{ fieldName: string; value: FieldValue }>) {
      const { draft, fieldName, value } = payload;
      const { dynamicFields, ...details } = draftIn(drafts, draft);
      drafts[draft] = { ...details, dynamicFields: { ...dynamicFields, [fieldName]: value } };
    },
  },
});

export const draftIn = (drafts: ServiceDrafts, draft: number): ServiceDraft => drafts[draft] ?? emptyDraft;

export const serviceCheckoutReducer = serviceCheckoutSlice.reducer;
export const { resetServiceCheckout, setServiceDetails, setDynamicFieldValue } = serviceCheckoutSlice.actions;
