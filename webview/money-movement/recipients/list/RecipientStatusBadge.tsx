/*
 * Shows a short label for a recipient whose status needs attention, coloured by how serious it is.
 * A base style applies to each label, and the status adds its own overrides on top.
 */
import { Info } from 'lucide-react';
import { EndpointStatus } from '@/api/money-movement-values';
import type { AppTheme } from '@/core/theme';
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';
import { getProviderStatusLabel } from '../../model/recipient';

/**
 * Returns only what differs from the base style. A pending approval adds bold type and keeps the
 * grey, while a rejected one replaces the grey with the error colour.
 */
function statusLook(status: EndpointStatus | undefined, { palette, typography }: AppTheme) {
  const fontWeight = typography.fontWeightBold;
  switch (status) {
    case EndpointStatus.PendingVerification:
      return { fontWeight, color: palette.callToAction.main };
    case EndpointStatus.Invalid:
    case EndpointStatus.Rejected:
      return { fontWeight, color: palette.error.main };
    case EndpointStatus.PendingApproval:
      return { fontWeight };
    default:
      return {};
  }
}

/** Says what keeps money from reaching a recipient; nothing when all is well. */
export function RecipientStatusBadge({ providerStatus }: { providerStatus?: EndpointStatus }) {
  const theme = useAppTheme();
  const label = getProviderStatusLabel(providerStatus);
  // An active status shows nothing even if it has a label, and a status without a label leaves no
  // empty element.
  if (!label || providerStatus === EndpointStatus.Active) return null;
  // The overrides must be spread last, or the grey set here would win over their colour.
  const look = styleClass({
    display: 'block',
    color: theme.palette.grey.dark,
    fontSize: theme.pxToRem(12),
    textTransform: 'uppercase',
    ...statusLook(providerStatus, theme),
  });
  return (
    <span className={cx('recipient-status', look)}>
      {providerStatus === EndpointStatus.PendingVerification && <Info size="1em" className="mr-1" aria-hidden />}
      {label}
    </span>
  );
}
