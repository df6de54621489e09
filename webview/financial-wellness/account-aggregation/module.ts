import type { FeatureModule } from '@/core/featureModule';

const accountAggregationModule: FeatureModule = {
  getRouteConfig: () => [],
};

export default accountAggregationModule;
