import { lazy } from 'react';
import type { FeatureModule } from '@/core/featureModule';

const GalleryPage = lazy(() => import('./GalleryPage'));

/** The page that shows every control of the kit. Production builds leave it out. */
const galleryFeature: FeatureModule = {
  getRouteConfig: () => [{ path: '/gallery', permission: 'anonymous', component: GalleryPage }],
};

export default galleryFeature;
