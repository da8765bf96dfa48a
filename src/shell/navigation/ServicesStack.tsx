import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { pageStack } from '@/core/ui/pageStack';
import { SERVICE_TABS } from '@/core/utils/bookingsTab';
import { recordIdOf } from '@/core/utils/routes';
import { ServiceBottomTabNavigator } from './ServiceBottomTabNavigator';
import { type ServicesStackRoutes, serviceScreens } from './servicesRoutes';

const Stack = createNativeStackNavigator<ServicesStackRoutes>();

type PageName = Exclude<keyof ServicesStackRoutes, 'Services'>;

/** The search is a tab and a page. */
const isPage = (name: string): name is PageName =>
  name === 'ServicesSearch' || !SERVICE_TABS.some((tab) => tab === name);

const pageNames = Object.keys(serviceScreens).filter(isPage);

/** The services area: its tabs, and above them the pages of three features. */
export function ServicesStack() {
  return (
    <Stack.Navigator {...pageStack} initialRouteName="Services">
      <Stack.Screen name="Services" component={ServiceBottomTabNavigator} />
      {pageNames.map((name) => (
        <Stack.Screen key={name} name={name} getId={recordIdOf} component={serviceScreens[name]} />
      ))}
    </Stack.Navigator>
  );
}
