import { translateTextTable } from '@/core/l10n';

/** What a partner offers under the bank's roof. */
export const externalTransferL10n = translateTextTable({
  p2p: {
    launch: 'transfers.external.p2p.launch',
    redirectTitle: 'transfers.external.p2p.redirect.title',
    redirectText: 'transfers.external.p2p.redirect.text',
    close: 'transfers.external.p2p.close',
  },
  a2a: {
    launch: 'transfers.external.a2a.launch',
    redirectTitle: 'transfers.external.a2a.redirect.title',
    redirectText: 'transfers.external.a2a.redirect.text',
    close: 'transfers.external.a2a.close',
  },
  unavailable: 'transfers.external.unavailable',
  companies: {
    title: 'transfers.external.p2p.multiCharter.modal.title',
    text: 'transfers.external.p2p.multiCharter.modal.text',
    label: 'transfers.external.p2p.multiCharter.modal.selectLabel',
    placeholder: 'transfers.external.p2p.multiCharter.modal.selectPlaceholder',
    cancelText: 'transfers.external.p2p.multiCharter.modal.cancelText',
    confirmText: 'transfers.external.p2p.multiCharter.modal.confirmText',
  },
});
