/*
 * Offers up to two actions on a payee's bill, each backed by a link: no link, no button, and with
 * neither link nothing is drawn. A click records which question is asked, and the matching dialog
 * is then loaded and shown. Its confirmation follows the link, with the filing as payload where a
 * bill is marked as settled.
 */
import { lazy, Suspense, useState } from 'react';
import { followLink, type LinkRecord } from '@/core/rest';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { formatDisplayDate } from '@/ui-kit/format';
import { makeStyles } from '@/ui-kit/style';
import { ebillPanelL10n } from '../texts/ebillTexts';

// Few who look at a payee open them.
const FileEbillModal = lazy(async () => ({ default: (await import('./FileEbillModal')).FileEbillModal }));
/**
 * React's lazy wants a module with a default export, so the named one is wrapped as such. The code
 * is fetched when the dialog is first drawn.
 */
const StopEbillsModal = lazy(async () => ({ default: (await import('./StopEbillsModal')).StopEbillsModal }));

/** What the bank lets the customer do about a bill, apart from paying it. */
export interface EbillLinks {
  fileEbill?: LinkRecord;
  cancelEbill?: LinkRecord;
}

const useStyles = makeStyles({ row: { display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end' } });

interface EbillActionsProps {
  links: EbillLinks;
  payeeName?: string;
  dueDate?: string;
}

/** Marks the open bill of a payee as settled elsewhere, or ends the payee's e-bills. */
export function EbillActions({ links: { fileEbill, cancelEbill }, payeeName = '', dueDate }: EbillActionsProps) {
  const classes = useStyles();
  // One value for both dialogs, so they can't be open together. It is set only by a button whose
  // link exists, which the non-null assertions below rely on; the links must therefore stay in the
  // props while a dialog is open.
  const [asked, setAsked] = useState<'file' | 'stop'>();
  const close = () => setAsked(undefined);
  // This return has to stay below useStyles and useState, since React needs the same hooks in the
  // same order on each render.
  if (!fileEbill && !cancelEbill) return null;
  const { actions } = ebillPanelL10n;
  const due = formatDisplayDate(dueDate);
  // Suspense stands inside the row but after the buttons and has no fallback: while a dialog's
  // code loads, the buttons stay in place and nothing else appears. Around the whole row it would
  // make the buttons vanish for that time.
  return (
    <div className={classes.row}>
      {cancelEbill && (
        <TextButton
          className="cancel-ebills-btn"
          aria-label={actions.cancelEbillsLabel(payeeName, due)}
          onClick={() => setAsked('stop')}
        >
          {actions.cancelEbills}
        </TextButton>
      )}
      {fileEbill && (
        <TextButton
          className="file-ebill-btn"
          aria-label={actions.fileLabel(payeeName, due)}
          onClick={() => setAsked('file')}
        >
          {actions.file}
        </TextButton>
      )}
      <Suspense>
        {asked === 'stop' && (
          <StopEbillsModal
            isOpen
            onClose={close}
            stopEbills={() => followLink(cancelEbill!)}
          />
        )}
        {asked === 'file' && (
          <FileEbillModal
            isOpen
            onClose={close}
            fileEbill={(filing) => followLink(fileEbill!, filing)}
          />
        )}
      </Suspense>
    </div>
  );
}
