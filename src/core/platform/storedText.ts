import { hideSecrets } from './hideSecrets';
import { keyValue } from './keyValue';
import { secureValue } from './secureValue';

/** Where `storage` keeps its texts. */
export const storedText = hideSecrets(keyValue, secureValue);
