/*
 * Holds a frame title, a notice of unavailability and an error title under a common key.
 */
import { translateTextTable } from '@/core/l10n';

export const mxConnectL10n = translateTextTable({
  mxAggregationTitle: 'accounts.add.mx.aggregation.iframe.title',
  unavailable: 'accounts.add.mx.aggregation.unavailable',
  errorTitle: 'common.errorBoundary.title',
});
