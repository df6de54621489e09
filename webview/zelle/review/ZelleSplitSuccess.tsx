/*
 * Lists the outcome of a split request, one row for each item stored in the worksheet. Every item
 * is matched to its recipient by id; a refused one shows the reason in place of the token. There
 * is no way back from here: the button leads up to the Zelle start page.
 */
import { useHistory } from '@/core/router';
import { formatCurrency } from '@/ui-kit/format';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { getFormattedRecipientToken, getZelleRecipientName, isRecipientZelleEnrolled } from '../model/recipient';
import { ZellePaths } from '../paths';
import { isRefused } from '../payment/submitPayment';
import { useWorksheet } from '../payment/useWorksheet';
import { RecipientItemDetails } from '../recipients/RecipientItem';
import { splitSuccessTexts as texts } from '../texts/splitTexts';
import { say } from '../texts/zelleText';

const useStyles = makeStyles((theme) => ({
  list: { margin: 0, padding: 0, listStyle: 'none' },
  row: { padding: theme.spacing(2, 0), borderBottom: `1px solid ${theme.palette.grey.light}` },
}));

/** Who was asked for how much, and who wasn't. */
export default function ZelleSplitSuccess() {
  const classes = useStyles();
  const history = useHistory();
  const { worksheet } = useWorksheet();
  // Without items the list is simply empty.
  const { items = [], recipients } = worksheet;
  return (
    <ZelleStepContainer
      className="zelle-split-success"
      title={texts.title}
      showBack={false}
      submitTitle={say(texts.submitBtn)}
      submitAllowed
      onSubmit={() => history.goUpTo(ZellePaths.Zelle)}
    >
      <Text tag="h2" size="h2" weight="bold">
        {say(texts.heading)}
      </Text>
      <ul className={classes.list}>
        {items.map((item) => {
          // May find nobody. The name then comes from the item's own source, while the enrolment
          // and the token are asked for with undefined.
          const recipient = recipients.find(({ id }) => id === item.source?.id);
          // An empty status text counts as missing too, hence || rather than ??. The reason is
          // shown only if isRefused holds for the item.
          const reason = item.statusText || say(texts.noReason);
          return (
            <li key={item.source?.id} className={classes.row}>
              <RecipientItemDetails
                name={getZelleRecipientName(recipient ?? item.source)}
                isEnrolled={isRecipientZelleEnrolled(recipient)}
                details={isRefused(item) ? say(texts.notAsked, { reason }) : getFormattedRecipientToken(recipient)}
              >
                <Text weight="bold">{formatCurrency(item.amount)}</Text>
              </RecipientItemDetails>
            </li>
          );
        })}
      </ul>
    </ZelleStepContainer>
  );
}
