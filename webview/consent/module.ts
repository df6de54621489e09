/*
 * Registers the disclosure worker saga with the application and contributes no routes.
 */
import type { FeatureModule } from '@/core/featureModule';
import { disclosureWorker } from './terms/disclosureWorker';

const consentModule: FeatureModule = {
  getRouteConfig: () => [],
  getSagas: () => [disclosureWorker],
};

export default consentModule;
