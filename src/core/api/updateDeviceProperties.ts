import { platformVariant } from '@/core/config/platformVariant';
import { appVersion, buildNumber, getDeviceId } from '@/core/platform/device';
import { print } from '@/core/utils/print';
import { post } from './requests';

type DeviceProperties = { appVersion: string; buildVersion: string; phone: string; uuid: string };

/** The backend expects version and build swapped for iPhones. */
export function devicePropertiesFor(
  device: { version: string; build: string; uuid: string },
  variant = platformVariant,
): DeviceProperties {
  const { version, build, uuid } = device;
  return variant === 'ios'
    ? { appVersion: build, buildVersion: version, phone: 'Iphone', uuid }
    : { appVersion: version, buildVersion: build, phone: 'Android', uuid };
}

/** Tells the backend the user's device and app version, and where to send push messages. */
export async function updateDeviceProperties(id: number, deviceToken?: string): Promise<void> {
  try {
    const uuid = await getDeviceId();
    const properties = devicePropertiesFor({ version: appVersion, build: buildNumber, uuid });
    const body = { id, appVersion: JSON.stringify(properties), ...(deviceToken && { deviceToken }) };
    const reply = await post('/customer/update', body, { anyStatus: true });
    print('App device properties updated ', reply);
  } catch (error) {
    print('An error occured while updating device properties.', (error as Error).message);
    throw error;
  }
}
