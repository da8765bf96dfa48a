import type { Screens } from '@/core/utils/routes';

type BillingChoice = { option?: string; type?: string; subType?: string } | undefined;
type ProviderParams = {
  providerName: string;
  info: unknown;
  convenienceFee: number;
  userNumber?: string | null;
};

export type BillsRoutes = {
  ServiceArea: BillingChoice;
  TopupType: { option?: string } | undefined;
  ChooseCountry: BillingChoice;
  ChooseProvider: BillingChoice;
  MobileCredit: ProviderParams & { phoneCode?: number };
  MobileData: ProviderParams & { phoneCode?: number };
  Bill: undefined;
  PhoneBillOrder: ProviderParams;
  UtilityBillOrder: ProviderParams;
  GameTopup: ProviderParams;
  BillingAndTopupHistory: undefined;
  BillingAndTopupHistoryDetails: { id: number };
};

export const billsScreens: Screens<BillsRoutes> = {};
