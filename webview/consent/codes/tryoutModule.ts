import { lazy } from 'react';
import type { FeatureModule } from '@/core/featureModule';

const OtpTryout = lazy(() => import('./OtpTryout'));

/** A guarded request to play with. Production builds leave it out. */
const otpTryoutFeature: FeatureModule = {
  getRouteConfig: () => [{ path: '/otp-tryout', permission: 'authenticated', component: OtpTryout }],
};

export default otpTryoutFeature;
