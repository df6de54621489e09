/*
 * Gathers the application's feature modules into one ordered list and loads two further ones on
 * request. The listed modules are imported statically, so they are there as soon as this code
 * runs. The tryout modules come through dynamic imports, which are reached only when the mode is
 * not production.
 */
import accounts from '@/accounts/module';
import consent from '@/consent/module';
import type { FeatureModule } from '@/core/featureModule';
import accountAggregation from '@/financial-wellness/account-aggregation/module';
import financialWellness from '@/financial-wellness/module';
import alertManagement from '@/messages/alert-management/module';
import messages from '@/messages/module';
import moneyMovement from '@/money-movement/module';
import profile from '@/profile/module';
import preferences from '@/profile/preferences/module';
import selfService from '@/self-service/module';
import transactionDisputes from '@/self-service/transaction-disputes/module';
import approvals from '@/user-management/approvals/module';
import userManagement from '@/user-management/module';
import zelle from '@/zelle/module';
import mobileFeatureDrawers from './mobile-feature-drawers/module';

/** Their order decides which of two matching routes shows, and how the menus are merged. */
export const featureModules: FeatureModule[] = [
  accountAggregation,
  accounts,
  alertManagement,
  transactionDisputes,
  moneyMovement,
  mobileFeatureDrawers,
  messages,
  financialWellness,
  selfService,
  consent,
  profile,
  preferences,
  userManagement,
  zelle,
  approvals,
];

/** Pages for trying things out, which no customer gets. */
export async function loadTryoutModules(): Promise<FeatureModule[]> {
  // Vite puts the mode in at build time, so a production build can drop the imports below as
  // unreachable.
  if (import.meta.env.MODE === 'production') return [];
  // Both are fetched in parallel; if either import fails, the whole call rejects.
  const modules = await Promise.all([import('@/ui-kit/gallery/module'), import('@/consent/codes/tryoutModule')]);
  return modules.map((module) => module.default);
}
