/*
 * Lets the customer check and adjust how a total is split before the requests go out. The shares
 * live in this component and are passed to usePaymentReview on each render. Selecting a share
 * starts an edit, during which the step's buttons adjust or cancel instead of sending, and a
 * keypad replaces the memo. Typing changes the shares at once, and divideRest works out the rest,
 * which is applied only on adjusting.
 */
import { useEffect, useState } from 'react';
import { ButtonBase } from '@/ui-kit/buttons/ButtonBase';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { formatCurrency } from '@/ui-kit/format';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { AmountKeypad } from '../amount/AmountKeypad';
import { pressKey, readKeyboard } from '../amount/pressKey';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { getFormattedRecipientToken, getZelleRecipientName, isRecipientZelleEnrolled } from '../model/recipient';
import { ZellePaths } from '../paths';
import { ReviewFrame } from '../payment/ReviewFrame';
import { createShares, divideRest, isOwnShare, typeShare } from '../payment/shares';
import { usePaymentReview } from '../payment/usePaymentReview';
import { useWorksheet } from '../payment/useWorksheet';
import { withMemo } from '../payment/worksheet';
import { RecipientItemDetails } from '../recipients/RecipientItem';
import type { ZelleShare } from '../state/records';
import { useZelleConfig } from '../state/zelleConfig';
import { splitReviewTexts as texts } from '../texts/splitTexts';
import { say } from '../texts/zelleText';
import { AccountLine } from './AccountLine';
import { ZelleMemo } from './ZelleMemo';

const useStyles = makeStyles((theme) => ({
  list: { margin: 0, padding: 0, listStyle: 'none' },
  row: {
    padding: theme.spacing(2, 0),
    borderBottom: `1px solid ${theme.palette.grey.light}`,
    // The page's header stays in place above.
    scrollMarginTop: 'var(--covered-top, 4.5rem)',
  },
  // The keys below stay where they are while somebody types.
  remark: { minHeight: theme.pxToRem(24), marginBottom: theme.spacing(2) },
  share: { 'padding': theme.spacing(1, 2), 'boxShadow': 'none', 'borderColor': theme.palette.grey.main, '&.edited': { borderWidth: 2 } },
}));

/** An edit under way: whose share, what was typed into it, and all shares as they were before the first one. */
interface Edit {
  /**
   * The recipient's id, which is also the DOM id of the row that gets scrolled to.
   */
  id: string;
  /**
   * Kept as text, since the row shows it just as typed, with a dollar sign in front, and pressKey
   * continues from it.
   */
  typed: string;
  /**
   * What cancelling restores.
   */
  before: ZelleShare[];
}

/** Who is asked for how much of a total. */
export default function ZelleSplitReview() {
  const classes = useStyles();
  const { currentUser } = useZelleConfig();
  const { worksheet: prepared, change } = useWorksheet();
  // Computed once on mount: a later change of the worksheet, such as a new memo, doesn't overwrite
  // shares that were adjusted.
  const [shares, setShares] = useState(() => createShares(prepared));
  const [edit, setEdit] = useState<Edit>();
  const { payment, sending, frame } = usePaymentReview({ memo: prepared.memo ?? '', shares });
  const { worksheet } = payment;
  const total = Number(worksheet.amount);
  const amount = formatCurrency(total);
  // One of three things: undefined without an edit, a string that says why the shares can't be
  // divided so, or the complete new list. The string is shown above the keypad and blocks the
  // submit button.
  const divided = edit && divideRest(shares, total, worksheet.limits.minimum, edit.id);
  const objection = typeof divided === 'string' ? divided : undefined;

  const type = (typed: string) => {
    // Without an edit there is no share to type into.
    if (!edit) return;
    setEdit({ ...edit, typed });
    setShares(typeShare(shares, edit.id, typed));
  };
  const startEdit = (id: string) => {
    // Clicking the share that is being edited keeps what was typed. Moving to another one starts
    // again at 0 but carries the first snapshot along: after edits to A and then B, cancelling
    // undoes both.
    if (id !== edit?.id) setEdit({ id, typed: '0', before: edit?.before ?? shares });
  };
  // Adjusting, cancelling and resetting all end here, each with its own list: the divided one, the
  // snapshot, or freshly created shares.
  const endEdit = (next: ZelleShare[]) => {
    setShares(next);
    setEdit(undefined);
  };
  // The keys stand below all shares: with the edited one on top, both are in view.
  useEffect(() => {
    // The effect depends on the id alone, so it scrolls when another share is chosen and not with
    // every key.
    if (edit) document.getElementById(edit.id)?.scrollIntoView({ behavior: 'smooth', block: 'start' });
    // oxlint-disable-next-line react/exhaustive-deps
  }, [edit?.id]);

  // During an edit sending isn't spread into the step, so its submit button applies the division
  // rather than submitting the payment. The array check keeps an objection from being stored as
  // shares.
  const actions = edit
    ? { submitTitle: say(texts.editAdjust), onSubmit: () => Array.isArray(divided) && endEdit(divided), cancelTitle: say(texts.editCancel), onCancel: () => endEdit(edit.before) }
    : { submitTitle: say(texts.submitBtn, { amount }), ...sending };
  return (
    <ReviewFrame {...frame}>
      <ZelleStepContainer
        className="zelle-split-review"
        title={texts.title}
        backUrl={ZellePaths.EnterAmount}
        showRightNavButton
        submitAllowed={!objection}
        cancelAllowed
        sideBySide={Boolean(edit)}
        {...actions}
      >
        <Text tag="h2" size="h2" weight="bold" textAlign="center">
          {say(texts.heading, { amount })}
        </Text>
        <AccountLine {...payment} />
        <ul className={classes.list}>
          {shares.map((share) => {
            // The customer's own share gets its name, avatar and details from the texts and the
            // current user, not from the worksheet's recipients.
            const isOwn = isOwnShare(share);
            // Looked up by id because a share is matched to the worksheet's full record; undefined
            // where no recipient has that id.
            const recipient = worksheet.recipients.find(({ id }) => id === share.recipient.id);
            const name = isOwn ? say(texts.defaultUser) : getZelleRecipientName(recipient);
            const isEdited = share.recipient.id === edit?.id;
            // The edited share shows the raw input, the others their amount as currency.
            const shown = isEdited ? `$${edit.typed}` : formatCurrency(share.amount.amount);
            return (
              <li key={share.recipient.id} id={share.recipient.id} className={classes.row}>
                <RecipientItemDetails
                  name={name}
                  avatarName={isOwn ? (currentUser?.loginId ?? '') : name}
                  isEnrolled={isOwn || isRecipientZelleEnrolled(recipient)}
                  details={isOwn ? say(texts.noCharge) : getFormattedRecipientToken(recipient)}
                >
                  <ButtonBase
                    className={`${classes.share} ${isEdited || share.amount.userAdjusted ? 'edited' : ''}`}
                    aria-label={say(texts.editShare, { name, amount: shown })}
                    onClick={() => startEdit(share.recipient.id)}
                    onKeyDown={(event) => {
                      // Combinations with Ctrl or the Meta key stay with the browser, so its
                      // shortcuts go on working.
                      const key = event.ctrlKey || event.metaKey ? undefined : readKeyboard(event.key);
                      // Keys that readKeyboard doesn't know keep their usual effect, as do all
                      // keys before an edit has begun.
                      if (!edit || !key) return;
                      // The key was taken as input for the amount, so it must not also trigger the
                      // browser's own action on the focused button.
                      event.preventDefault();
                      // Follows the edit under way, as type writes to the share with edit.id.
                      type(pressKey(edit.typed, key));
                    }}
                  >
                    {shown}
                  </ButtonBase>
                </RecipientItemDetails>
              </li>
            );
          })}
        </ul>
        {shares.some((share) => share.amount.userAdjusted) && (
          <TextButton onClick={() => endEdit(createShares(worksheet))}>{say(texts.editReset)}</TextButton>
        )}
        {edit ? (
          <div>
            <div role="status" className={classes.remark}>
              {objection && (
                <Text tag="p" color="error.main">
                  {objection}
                </Text>
              )}
            </div>
            <AmountKeypad amount={edit.typed} setAmount={type} />
          </div>
        ) : (
          <>
            <ZelleMemo memo={payment.memo} setMemo={(memo) => change((now) => withMemo(now, memo))} />
            <Text tag="p" size="sm">
              {say(texts.prompt)} {say(texts.available)}
            </Text>
          </>
        )}
      </ZelleStepContainer>
    </ReviewFrame>
  );
}
