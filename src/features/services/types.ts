/** "Yes" is 1 in some replies and true in others. */
export type Flag = number | boolean;

export type ServiceCategory = { id: number; name: string; iconURL: string };

/** A service as lists show it. */
export type ServiceSummary = {
  id: number;
  name: string;
  /** The lowest price, in ringgit. */
  price: number;
  profileImage: string;
  /** Missing without reviews. */
  rating?: number | string | null;
  reviewCount?: number | null;
  categoryName: string;
  subCategoryName: string;
  providerId: number;
  providerName?: string | null;
  providerImage: string;
  isServiceCertified: Flag;
  isPremiumProvider: Flag;
};

/** The services of one sub-category. */
export type ServiceGroup = {
  subCategoryName: string;
  services: {
    id: number;
    name: string;
    description: string;
    price: number;
    profileImage: string;
    /** Null for services directly in the category. */
    subCategoryId: number | null;
  }[];
};

/** A service of one provider, with the provider's figures. */
export type ProviderService = {
  id: number;
  name: string;
  description: string;
  profileImage: string;
  providerId: number;
  providerName: string;
  providerProfileImage: string;
  /** 1 while the provider takes bookings. */
  isAvailableForWork: number;
  serviceRating: number | string;
  serviceRatingCount: number;
  positiveReviewPercent?: number | null;
  completedOrderCount: number | string;
  ongoingOrderCount?: number | string | null;
  isServiceCertified: Flag;
  isPremiumProvider: Flag;
  isFavourite: Flag;
  favouriteId: number | null;
};

export type PricePlan = { id: number; name: string; price: number; description: string };

export type ServiceFaq = { id: number; question?: string | null; answer?: string | null };

export type ServiceDetailsResponse = {
  service: ProviderService;
  pricePlans?: PricePlan[] | null;
  /** Pictures of the provider's earlier work. */
  previousServiceImagesProof?: { id: number; imageURL: string }[] | null;
  faqs?: ServiceFaq[] | null;
};

export type ServiceProvider = {
  name: string;
  profileImage: string;
  /** "premium" marks a verified provider. */
  subscriptionCode: string;
  profession: string;
  experienceYears: number;
  providerRating: number | string;
  totalRatingCount: number;
  totalCompletedOrders: number;
  ongoingOrders: number;
  isAvailableForWork: number;
  bio: string;
};

export type ProviderReview = { id: number; rating: number; review?: string | null };

export type ProviderCertification = { id: number; name: string; imageURL: string };
