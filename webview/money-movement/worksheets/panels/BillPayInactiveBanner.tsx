/*
 * Shows an error banner while bill pay is not available, worded by the user's bill pay status.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { isActiveProfileBusiness, isBillPayAvailable } from '@/core/session';
import { isEnabled } from '@/core/settings';
import { Alert } from '@/ui-kit/layout/Alert';
import { getUserAttribute } from '../../model/recipient';
import { payMultiplePanelL10n } from '../../texts/payMultiplePanelTexts';

/**
 * Widened to any string key, as the status is free text: an unknown or missing one finds nothing
 * and falls back to the INACTIVE text.
 */
const texts: Partial<Record<string, string>> = payMultiplePanelL10n.billPay;

/**
 * Business profiles see the banner only where the setting is on; for others it doesn't matter.
 */
const isMissing = (state: RootState) =>
  !isBillPayAvailable(state) && (!isActiveProfileBusiness(state) || isEnabled('moneyMovement.billPay.smb.enabled'));

/** Says why no bills can be paid at the moment. */
export function BillPayInactiveBanner() {
  const isShown = useSelector(isMissing);
  if (!isShown) return null;
  return (
    <Alert status="error" className="mb-3">
      {texts[getUserAttribute('billPayStatus') ?? ''] ?? payMultiplePanelL10n.billPay.INACTIVE}
    </Alert>
  );
}
