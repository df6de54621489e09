/*
 * Offers to apply a rename or a new category to the transactions similar to the one just changed.
 * The page reads the offer from the store once, and goes back to the account if there is none or
 * it belongs to a transaction other than the one in the address. The user's choice of rows is then
 * posted to a link that came with the changed transaction. Leaving, by saving, cancelling or going
 * back, empties the list the offer came from.
 */
import { useState } from 'react';
import type { Account } from '@/api/accounts';
import { dispatch, getState } from '@/core/global';
import { escapeHtml } from '@/core/l10n';
import { Redirect, useHistory, useParams } from '@/core/router';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Checkbox } from '@/ui-kit/forms/Checkbox';
import { sameId } from '@/ui-kit/forms/sameId';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { notifyError } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { Text } from '@/ui-kit/text/Text';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { SummaryList } from '@/ui-kit/widgets/SummaryList';
import { accountsSelectors } from '../../state/selectors';
import type { TransactionRecord } from '../../state/transactionRecords';
import { postToUrl, type TransactionList } from '../../state/transactionRequests';
import { transactionsActions } from '../../state/transactionsSlice';
import { similarTransactionsTexts as texts, transactionListTexts } from '../../transactionTexts';
import { ServicePage } from '../ServicePage';
import { SimilarTransactionRow } from './SimilarTransactionRow';
import { useSimilarStyles } from './useSimilarStyles';
import { describeChoice, isChosen, useSimilarTransactions } from './useSimilarTransactions';

interface Offer {
  /** The changed one; only the answer to its change says where the others can be changed. */
  transaction: TransactionRecord;
  /**
   * Decides three things that must agree: the link that is posted to, the list that is emptied and
   * the texts.
   */
  isRename: boolean;
  found: TransactionList;
}

/** What the change of the transaction in view has brought up: first those of the same name. */
function readOffer(): Offer | undefined {
  const state = getState();
  const transaction = accountsSelectors.getTransaction(state) as TransactionRecord | undefined;
  const names = accountsSelectors.getSimilarNameTransactions(state);
  // One similar name is enough to make this a rename, even when the store also holds transactions
  // of a similar category.
  const isRename = (names?.total ?? 0) > 0;
  const found = isRename ? names : accountsSelectors.getSimilarCategoryTransactions(state);
  // The rows count here and not the total, so a list that reports hits but holds no results is no
  // offer.
  return transaction && found?.results.length ? { transaction, isRename, found } : undefined;
}

function SimilarTransactions({ account, transaction, isRename, found }: Offer & { account: Account }) {
  const classes = useSimilarStyles();
  const history = useHistory();
  const isShown = useIsShown();
  // While a save runs, the rows are inert, so the choice on screen stays the one that was sent.
  const [isSaving, run] = useSingleRun();
  // Starts from the results in the offer; the hook adds the remaining ones on request and keeps
  // the choice.
  const { transactions, choice, toggle, toggleAll, isLoading, fetchRemainingTransactions, hasButton } = useSimilarTransactions(found);

  const leave = () => {
    const update = isRename ? transactionsActions.updateSimilarNames : transactionsActions.updateSimilarCategories;
    // With no results and a total of 0, readOffer no longer takes this list for an offer. The list
    // of the other kind is left as it is.
    dispatch(update({ results: [], links: [], total: 0 }));
    history.goUpTo(`/accounts/${account.id}`);
  };

  const save = async () => {
    const chosen = describeChoice(choice);
    // Without a choice nothing is sent and the page stays open.
    if (!chosen) return notifyError({ message: texts.validate.selected });
    const rel = isRename ? 'renamingApply' : 'recategorizationApply';
    // The link is looked up by its relation, since renaming and recategorizing have separate
    // addresses.
    const address = transaction.links?.find((link) => link.rel === rel)?.href;
    if (address) {
      try {
        await postToUrl(address, chosen);
      } catch (error) {
        // Returns before leave, so after a failed request the page and the choice remain for
        // another try.
        return notifyFailedWrite(error, { title: texts.validate.errorSaving, place: transactionListTexts.place });
      }
    } else {
      notifyError({ message: texts.validate.errorSaving });
    }
    // By now the offer in the store may be another transaction's.
    return isShown() ? leave() : undefined;
  };

  // These texts are shown as HTML, so a name or category has to be escaped before it is put into
  // them.
  const change = isRename
    ? { msg1: texts.rename, msg2: escapeHtml(transaction.name ?? '') }
    : { msg1: texts.recategorize, msg2: escapeHtml(transaction.categories?.[0]?.name ?? '') };
  // The rows on screen start at the first hit, so the offset stays 1 and only pageHits grows: 20
  // rows out of 45 give 1, 20 and 45.
  const count = { pageOffset: 1, pageHits: transactions.length, totalHits: found.total };
  return (
    <ServicePage className="similar-transactions-list" title="transaction.main.title" onBack={leave}>
      <div className={classes.summary}>
        <Text as="h2" size="h3">
          <HtmlL10n l10n={texts.ruleSummary(change)} />
        </Text>
        <SecondaryText as="p" role="status">
          <HtmlL10n l10n={texts.pageSummary(count)} />
        </SecondaryText>
      </div>
      <div inert={isSaving}>
        <Checkbox
          id="similar-all"
          checked={choice.isAll}
          onChange={toggleAll}
          label={texts.selectAllSummary({ totalHits: found.total })}
        />
        <SummaryList className={classes.rows}>
          {transactions.map((one) => (
            <li key={one.id} className={isChosen(choice, one.id!) ? 'chosen' : undefined}>
              <SimilarTransactionRow
                transaction={one}
                isChosen={isChosen(choice, one.id!)}
                onToggle={() => toggle(one.id!)}
              />
            </li>
          ))}
        </SummaryList>
      </div>
      {hasButton && (
        <div className={classes.more}>
          <AsyncButton raised isLoading={isLoading} onClick={fetchRemainingTransactions}>
            {transactionListTexts.showMoreBtn}
          </AsyncButton>
        </div>
      )}
      <FormActions submitLabel={texts.save} onSubmit={() => run(save)} isSubmitting={isSaving} cancelLabel={texts.cancel} onCancel={leave} />
    </ServicePage>
  );
}

/** Changes all transactions like the one that was just renamed, or given another category. */
export default function SimilarTransactionsPage({ account }: { account: Account }) {
  const { transactionId } = useParams<{ transactionId: string }>();
  // Handing over the function itself makes it run on the first render only, so the offer stays the
  // same after leave has emptied the store.
  const [offer] = useState(readOffer);
  // Opened by its address there is nothing to show.
  if (!offer || !sameId(offer.transaction.id, transactionId)) return <Redirect to={`/accounts/${account.id}`} />;
  return <SimilarTransactions account={account} {...offer} />;
}
