/*
 * Turns settings and a profile into a map from area to allowed operations. A table pairs each area
 * with its operations and a condition built from setting switches and tests on the profile; an
 * area whose condition fails stays in the map with an empty list. The server's grants are merged
 * in next, and the parent areas are summed up last, because they gather from the merged result.
 */
import { isBillPayCandidateProfile, isBillPayProfile, isTransferNowProfile } from './profileTests';
import { isSettingEnabled } from './systemSettings';
import type { Operation, PermissionMap, PermissionSource, SettingsMap } from './types';

const ALL: Operation[] = ['CREATE', 'READ', 'UPDATE', 'DELETE'];
const READ: Operation[] = ['READ'];
const READ_UPDATE: Operation[] = ['READ', 'UPDATE'];

const PARENT_AREAS = ['dashboard', 'messages', 'money-movement', 'self-service', 'settings'];

/**
 * Joins the lists without duplicates in order of first appearance, so READ joined with CREATE,
 * READ gives READ, CREATE. An undefined list counts as empty.
 */
const union = (...lists: (Operation[] | undefined)[]): Operation[] => [...new Set(lists.flatMap((list) => list ?? []))];

function computeAreas(
  settings: SettingsMap | undefined,
  profile: PermissionSource,
  isShadowAssist: boolean,
): [area: string, operations: Operation[], condition: boolean][] {
  // An absent key counts as off unless the call passes true, so areas such as messages and
  // transactions stay open when nothing is configured.
  const on = (key: string, defaultValue = false) => isSettingEnabled(settings, key, defaultValue);

  const moneyMovement = on('moneyMovement.enabled', true);
  const preferences = on('settings.enabled');
  const selfService = on('self-service.enabled');
  const messages = on('messages.enabled', true);
  // The main ACH switch is not enough: at least one of the three kinds must be on as well.
  const anyAch =
    on('moneyMovement.ach.enabled') &&
    (on('moneyMovement.ach.a2a.enabled') || on('moneyMovement.ach.ccd.enabled') || on('moneyMovement.ach.ppd.enabled'));
  // Looks at the grants the server sent with the profile, not at the table below, so no row
  // depends on another row.
  const billPay = isBillPayProfile(profile);
  const billPayOrCandidate = billPay || isBillPayCandidateProfile(profile);
  const canSchedule = on('moneyMovement.transfer.enabled') || on('moneyMovement.scheduledPay.enabled');
  // Bill pay and transfer-now need both their switch and a fitting profile; ACH, wire and on-us
  // transfers depend on switches alone, wire on two of them.
  const anyRecipients =
    (on('moneyMovement.billPay.enabled') && billPayOrCandidate) ||
    (on('moneyMovement.transferNow.enabled') && isTransferNowProfile(profile)) ||
    anyAch ||
    (on('moneyMovement.wire.enabled') && on('moneyMovement.fedwire.enabled')) ||
    on('moneyMovement.onUsTransfer.enabled');

  return [
    ['dashboard.manage', READ, on('dashboard.manage.enabled')],
    ['dashboard.plan', READ, on('dashboard.plan.enabled')],
    ['messages.notices', ['READ', 'DELETE'], messages],
    ['messages.secure', ALL, messages && on('messages.secureMessage.enabled', true) && !isShadowAssist],
    ['accounts', ALL, true],
    ['transactions', ALL, on('transactions.enabled', true)],
    ['money-movement.schedule', canSchedule ? ALL : READ, moneyMovement],
    ['money-movement.ach-upload', ALL, moneyMovement],
    ['money-movement.sso-p2p', ALL, moneyMovement && on('moneyMovement.p2p.enabled')],
    [
      'money-movement.multiple',
      ['CREATE', 'READ'],
      moneyMovement && on('moneyMovement.payMultiple.enabled') && (billPay || anyAch),
    ],
    ['money-movement.ebills', ALL, moneyMovement && on('moneyMovement.billPay.ebill.enabled') && billPayOrCandidate],
    ['money-movement.recipients', ALL, moneyMovement && anyRecipients],
    ['money-movement.enroll', READ, true],
    ['money-movement.external-a2a', READ, moneyMovement && on('moneyMovement.a2a.enabled')],
    ['self-service.faq', READ, selfService && on('self-service.faq.enabled')],
    ['self-service.request-forms', READ, selfService && on('self-service.request-forms.enabled')],
    ['settings.profile', ALL, preferences && on('settings.profile.enabled')],
    ['settings.business.profile', READ_UPDATE, preferences && on('settings.business.profile.enabled')],
    [
      'settings.profile.mfa',
      ALL,
      preferences && on('settings.profile.enabled') && on('settings.security.allow.mfa.change'),
    ],
    ['settings.accounts', READ_UPDATE, preferences && on('settings.accounts.enabled')],
    ['settings.dashboard', READ_UPDATE, preferences && on('settings.dashboard.enabled')],
    ['settings.alerts', ALL, preferences && on('settings.alerts.enabled')],
    ['settings.categories', ['READ', 'UPDATE', 'DELETE'], preferences && on('settings.categories.enabled')],
    ['settings.rules', ['READ', 'DELETE'], preferences && on('settings.rules.enabled')],
    ['settings.security', READ_UPDATE, preferences && on('settings.security.enabled')],
    ['settings.mobile', ['READ', 'UPDATE', 'DELETE'], preferences && on('settings.mobileNav.enabled')],
  ];
}

/**
 * What a profile may do, by area. Computed once, when the profile is built, so
 * that each later check is a look-up. The server can add operations, never take
 * computed ones away.
 */
export function calculatePermissions(
  settings: SettingsMap | undefined,
  profile: PermissionSource,
  isShadowAssist: boolean,
): PermissionMap {
  const permissions: PermissionMap = {};
  for (const [area, operations, condition] of computeAreas(settings, profile, isShadowAssist)) {
    // The copy keeps the shared constants such as ALL out of the result, where a change to one
    // area would reach the others.
    permissions[area] = { access: condition ? [...operations] : [] };
  }
  for (const [area, granted] of Object.entries(profile.servicePermissions ?? {})) {
    const computed = permissions[area];
    // A computed area ends up with a fresh record holding just the joined operations; an area the
    // table does not know keeps the server's record, further members included.
    permissions[area] = computed ? { access: union(granted?.access, computed.access) } : granted;
  }
  for (const parent of PARENT_AREAS) {
    // The prefix also matches the parent's own key, so operations the server granted to the parent
    // directly survive the assignment below.
    const family = Object.keys(permissions).filter((area) => area.startsWith(parent));
    permissions[parent] = { access: union(...family.map((area) => permissions[area]?.access)) };
  }
  return permissions;
}
