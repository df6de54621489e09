import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

const useStyles = makeStyles(({ spacing }) => ({
  buttons: { display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', gap: spacing(3) },
}));

interface Props {
  question: string;
  confirmText: string;
  cancelText: string;
  onConfirm: () => Promise<unknown>;
  onCancel: () => void;
}

/** One question, two buttons. */
export function MfaQuestion({ question, confirmText, cancelText, onConfirm, onCancel }: Props) {
  const classes = useStyles();
  return (
    <>
      <AutoFocusElement>
        <Text tag="p" mb={4} className="text-break">
          {question}
        </Text>
      </AutoFocusElement>
      <div className={classes.buttons}>
        <AsyncButton outlined className="cancel-btn" onClick={onCancel}>
          {cancelText}
        </AsyncButton>
        <AsyncButton color="callToAction" className="confirm-btn" onClick={onConfirm}>
          {confirmText}
        </AsyncButton>
      </div>
    </>
  );
}
