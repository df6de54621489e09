/*
 * Works out which service buttons an account gets and in which order. The built-in entries come
 * from a table of capabilities, and the extensions' entries are added by hooks that receive a
 * cleaned copy of the account. Both lists are then joined, filtered by isEnabled and sorted by
 * position. An extension that throws loses only its own entries.
 */
import {
  Ban,
  CandlestickChart,
  CreditCard,
  HeartPulse,
  KeyRound,
  ReceiptText,
  RefreshCw,
  ShieldCheck,
  type LucideIcon,
} from 'lucide-react';
import type { ReactNode } from 'react';
import {
  Account,
  AccountKind,
  AccountSource,
  AccountStatus,
  AccountSyncStatus,
  BalanceType,
  DeliveryPreference,
} from '@/api/accounts';
import { openDrawerThrottled } from '@/core/drawer';
import { extensionRegistry } from '@/core/extensions';
import { hasPermission, ProfileType } from '@/core/settings';
import { Icon } from '@/ui-kit/icons/Icon';
import { accountDetailsTexts } from '../../accountTexts';
import { AdvancedCardControlsDrawer } from '../cards/AdvancedCardControlsDrawer';

/** One entry of the manage page's row of services; the bank's extensions add their own. */
export interface AccountAction {
  /**
   * Sorts the entries in ascending order. The built-in ones hold 1 to 9, so an extension's entry
   * with 2.5 lands between the second and the third.
   */
  position: number;
  title: string;
  href: string;
  /** Runs before the navigation. */
  onClick?(): void;
  icon?: ReactNode;
  /** An entry without this member always shows. */
  isEnabled?: boolean;
  className?: string;
}

/**
 * The fields whose values are checked for extensions, each with the enum that lists the known
 * ones. A field that isn't named here is passed on unchanged.
 */
const valueSets = {
  noticePreference: DeliveryPreference,
  statementPreference: DeliveryPreference,
  accountSyncStatus: AccountSyncStatus,
  balanceType: BalanceType,
  balance2Type: BalanceType,
  balance3Type: BalanceType,
  profileType: ProfileType,
  source: AccountSource,
  status: AccountStatus,
  type: AccountKind,
};

/** Extensions get an account in which every named value is one that they know. */
function toExtensionAccount(account: Account): Account {
  // A value outside its enum becomes undefined, so an extension meets a gap instead of a word it
  // can't handle. The checked fields are spread last to replace the originals, and the new Account
  // leaves the given one untouched.
  const known = Object.entries(valueSets).map(([field, values]) => {
    const value = account[field as keyof Account];
    return [field, (Object.values(values) as unknown[]).includes(value) ? value : undefined];
  });
  return new Account({ ...account, ...Object.fromEntries(known) });
}

const icon = (glyph: LucideIcon) => <Icon icon={glyph} />;

const CARD_CONTROLS = 'card-controls';

/**
 * Without capabilities the empty default makes each lookup undefined, which switches all the
 * built-in entries off.
 */
function builtInActions({ id, capabilities = {}, overdraft }: Account): AccountAction[] {
  const { actions } = accountDetailsTexts;
  const page = `/accounts/${id}`;
  const portal = `${page}/manage/redirect`;
  // With this permission the card entry links to the manage page itself and its click opens a
  // drawer there; without it the entry leads to the cards page and has no handler.
  const hasAllCardControls = hasPermission('accounts.cardControls.advanced.read');
  const openCardControls = () =>
    openDrawerThrottled(({ done }) => <AdvancedCardControlsDrawer accountId={String(id)} done={done} />);
  // The order of the rows sets the positions, so a row put in the middle moves the later ones
  // against the extensions' entries.
  const rows: [title: string, href: string, isEnabled: boolean | undefined, className: string, glyph: LucideIcon][] = [
    [actions.cardControls(), hasAllCardControls ? `${page}/manage` : `${page}/cards`, capabilities.eligibleForCards, CARD_CONTROLS, CreditCard],
    [actions.orderChecks.buttonLabel(), `${portal}/check-order`, capabilities.allowCheckOrders, 'order-checks', ReceiptText],
    [
      overdraft ? actions.overdraftUnenroll() : actions.overdraftProtection(),
      `${page}/overdraft-protection`,
      capabilities.overdraftProtection,
      'overdraft-protection',
      ShieldCheck,
    ],
    [actions.stopPayment(), `${page}/stop-payment`, capabilities.stopPayment, 'stop-payment', Ban],
    [
      actions.brokerageAccess.buttonLabel(),
      `${portal}/brokerage`,
      capabilities.allowBrokerageAccess,
      'brokerage-access',
      CandlestickChart,
    ],
    [actions.refreshAccount(), `${page}/refresh`, capabilities.allowRefresh, 'refresh-account', RefreshCw],
    [actions.changeCredentials(), `${page}/change-credentials`, capabilities.allowRefresh, 'change-credentials', KeyRound],
    [actions.hsa(), `${portal}/hsa`, capabilities.allowHsaAccess, 'hsa', HeartPulse],
    [actions.creditCard(), `${portal}/creditcard`, capabilities.allowCreditCardAccess, 'creditcard', CreditCard],
  ];
  // The false default matters: a missing capability left undefined would pass the filter in
  // accountActions, which shows entries without the flag. Positions are given before that filter,
  // so stop payment stays at 4 even when the rows above it are off.
  return rows.map(([title, href, isEnabled = false, className, glyph], index) => ({
    position: index + 1,
    title,
    href,
    isEnabled,
    className,
    icon: icon(glyph),
    onClick: className === CARD_CONTROLS && hasAllCardControls ? openCardControls : undefined,
  }));
}

/** One failing extension takes none of the others' entries along. */
function extensionActions(account: Account): AccountAction[] {
  const record = toExtensionAccount(account);
  return extensionRegistry.hooks.accounts.addActions.flatMap((addActions) => {
    try {
      // A hook may return nothing, which counts as no entries.
      return (addActions(record) ?? []) as AccountAction[];
    } catch (error) {
      console.warn('An extension could not add its account actions:', error);
      return [];
    }
  });
}

/**
 * The sort is stable and the built-in entries come first, so at equal positions they stay ahead:
 * an extension's entry at 4 follows stop payment.
 */
export const accountActions = (account: Account): AccountAction[] =>
  [...builtInActions(account), ...extensionActions(account)]
    .filter(({ isEnabled = true }) => isEnabled)
    .toSorted((a, b) => a.position - b.position);
