/*
 * Holds the fixed texts of the tile for wire transfers.
 */
import { translateTextTable } from '@/core/l10n';

export const wireTransferWidgetL10n = translateTextTable({
  title: 'transfers.create.wire.title',
  widget: 'transfers.create.wire.widget',
  info: 'transfers.create.wire.info',
});
