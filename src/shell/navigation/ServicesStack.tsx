import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { pageStack } from '@/core/ui/pageStack';
import { ServiceBottomTabNavigator } from './ServiceBottomTabNavigator';
import { type ServicesStackRoutes, serviceScreens } from './servicesRoutes';

const Stack = createNativeStackNavigator<ServicesStackRoutes>();

type Subject = { id?: number; item?: { id: number }; providerId?: number; receiverId?: number };
type PageName = Exclude<keyof ServicesStackRoutes, 'Services'>;

/**
 * All pages above the tabs, with the id of what they show, if any. Another service, provider, chat or booking
 * gets a page of its own, also on top of one of its kind.
 */
const pages: Record<PageName, ((subject: Subject) => number | undefined) | null> = {
  CategoryDetails: ({ id }) => id,
  ServiceDetails: ({ id }) => id,
  PreCheckout: null,
  ServiceCheckout: null,
  DynamicPreCheckout: null,
  DynamicServiceStatus: null,
  ServicePickAddress: null,
  BookingDetails: ({ item }) => item?.id,
  ProviderRating: null,
  Report: null,
  ServiceChat: ({ receiverId }) => receiverId,
  ReportConfirmation: null,
  ServicesSearch: null,
  AllServices: null,
  ServiceAllReviews: null,
  ServiceStore: ({ providerId }) => providerId,
  ZavitoServices: null,
  ZavitoServiceDetails: ({ id }) => id,
};

/** The services area: its tabs, and above them the pages of three features. */
export function ServicesStack() {
  return (
    <Stack.Navigator {...pageStack} initialRouteName="Services">
      <Stack.Screen name="Services" component={ServiceBottomTabNavigator} />
      {(Object.keys(pages) as PageName[]).map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          getId={({ params }: { params?: object }) => pages[name]?.(params ?? {})?.toString()}
          component={serviceScreens[name]}
        />
      ))}
    </Stack.Navigator>
  );
}
