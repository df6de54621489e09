/*
 * Shows the memo as a button and lets the customer edit it in a dialog. ZelleMemo copies the saved
 * memo into a draft on opening, MemoText checks and changes that draft with each input, and only
 * confirming hands it to the caller's setMemo. Closing the dialog drops the draft.
 */
import { ChevronRight } from 'lucide-react';
import { useState } from 'react';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { useInputLook } from '@/ui-kit/forms/inputLook';
import { Icon } from '@/ui-kit/icons/Icon';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { matches } from '@/ui-kit/validation/compilePattern';
import { getTextFieldPattern } from '@/ui-kit/validation/textFieldRule';
import { memoTexts as texts } from '../texts/reviewTexts';
import { say } from '../texts/zelleText';

/**
 * Both the limit of the textarea and the start of the countdown.
 */
const LONGEST = 200;
const FEW_LEFT = 20;

const useStyles = makeStyles((theme) => ({
  open: { justifyContent: 'space-between', padding: theme.spacing(2, 0) },
  memo: { flex: '1 1 0', minWidth: 0, overflow: 'hidden', textAlign: 'right', textOverflow: 'ellipsis', whiteSpace: 'nowrap' },
}));

function MemoText({ memo, setMemo }: { memo: string; setMemo: (memo: string) => void }) {
  const look = useInputLook({ block: true });
  const [isRefused, setRefused] = useState(false);
  // With 185 characters 15 are left, which is within FEW_LEFT and turns the line to the error
  // colour. At 200 the result is 0, and the text for the reached limit replaces the count.
  const left = LONGEST - memo.length;

  const type = (next: string) => {
    // Empty text skips the pattern, so the memo can always be cleared. Refused text never reaches
    // setMemo: the textarea keeps its former value and the alert shows until the next accepted
    // input.
    const isAllowed = next === '' || matches(next, getTextFieldPattern(false));
    setRefused(!isAllowed);
    if (isAllowed) setMemo(next);
  };
  return (
    <>
      <Text tag="p" size="sm" role="status" color={left <= FEW_LEFT ? 'error.main' : undefined}>
        {left ? say(texts.remaining, { count: left }) : say(texts.limitReached)}
      </Text>
      <textarea
        name="memo"
        rows={4}
        maxLength={LONGEST}
        className={look}
        placeholder={say(texts.placeholder)}
        aria-label={say(texts.placeholder)}
        value={memo}
        onChange={(event) => type(event.currentTarget.value)}
      />
      {isRefused && (
        <Text tag="p" size="sm" role="alert" color="error.main">
          {say(texts.pattern)}
        </Text>
      )}
    </>
  );
}

/** A memo that is written in a dialog. */
export function ZelleMemo({ memo, setMemo }: { memo: string; setMemo: (memo: string) => void }) {
  const classes = useStyles();
  /** What is being written; the saved memo stays until it is saved as well. */
  const [draft, setDraft] = useState<string>();
  // Undefined means closed, whereas '' is an open dialog with an empty memo; a test for truthiness
  // would shut the dialog as soon as the text is cleared.
  const close = () => setDraft(undefined);
  return (
    <>
      <TextButton block className={cx('zelle-memo', classes.open)} onClick={() => setDraft(memo)}>
        {say(memo ? texts.editLabel : texts.addLabel)}
        {memo && <Text className={classes.memo}>{memo}</Text>}
        <Icon icon={ChevronRight} />
      </TextButton>
      <ConfirmModal
        isOpen={draft !== undefined}
        title={say(texts.addLabel)}
        confirmText={say(texts.submit)}
        onConfirm={() => {
          // An emptied draft is saved as '', which removes the memo.
          setMemo(draft ?? '');
          close();
        }}
        onClose={close}
      >
        <MemoText memo={draft ?? ''} setMemo={setDraft} />
      </ConfirmModal>
    </>
  );
}
