/*
 * Shows the categorization rules and the renaming rules as two sections of one card. Each list has
 * its own `useAsync`, so one can fail and be retried without touching the other. The reload
 * function goes both to the rows, which refresh the list after a deletion, and to `WithoutRules`,
 * which fills the section when there are no rows to draw.
 */
import type { ReactNode } from 'react';
import { categoryDisplayName } from '@/accounts/public';
import { TransactionsApi } from '@/api/transactions';
import { createApiClient } from '@/core/rest';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifyError } from '@/ui-kit/notifications';
import { Heading } from '@/ui-kit/text/Heading';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { preferencesL10n } from '../preferencesL10n';
import { TransactionRuleRow } from './TransactionRuleRow';

const api = createApiClient(TransactionsApi);
const { category: categoryTexts, renaming: renamingTexts } = preferencesL10n.rules;

/**
 * Shared by both loads. The failure itself is the message, so a failed load is notified as well as
 * shown in the card when no list is there.
 */
const onError = (failure: unknown) => notifyError({ message: failure });

/** A parent goes by its bare name. */
const nameOf = ({ group, name }: { group: string; name: string }) =>
  group === name ? name : categoryDisplayName({ group, name });

interface WithoutRulesProps {
  /**
   * Undefined as long as no list is known; an empty array means that there are none.
   */
  rules?: readonly unknown[];
  error: unknown;
  onRetry: () => unknown;
  /** Said once it is known that there are none. */
  children: ReactNode;
}

/** What stands where no rules do. */
function WithoutRules({ rules, error, onRetry, children }: WithoutRulesProps) {
  // The list is judged before the error, so rules that are there are not replaced by a failure. An
  // empty array is truthy and gets as far as `children`; only undefined falls through to the next
  // line.
  if (rules) return rules.length ? null : children;
  // With neither a list nor an error the answer is still awaited, hence the placeholder.
  return error ? <LoadFailure inCard error={error} onRetry={onRetry} /> : <ListPlaceholder alone />;
}

export default function RulesManagement() {
  // Unwraps `data` here, so that the state holds the array itself and can be mapped and measured
  // directly.
  const [categoryRules, { error: categoryError }, reloadCategoryRules] = useAsync(
    async () => (await api.getUserCategorizationRules()).data,
    { onError },
  );
  const [renamingRules, { error: renamingError }, reloadRenamingRules] = useAsync(async () => (await api.getUserRenamingRules()).data, {
    onError,
  });
  // In both sections `?.map` draws nothing for an undefined or empty list, and `WithoutRules`
  // draws nothing for a filled one, so either the rows or their substitute shows.
  return (
    <Card className="rules-management">
      <Heading tag="h2" size="h3" className="category-rules-title">
        {categoryTexts.header()}
      </Heading>
      {categoryRules?.map(({ id, ruleName, category }) => (
        <TransactionRuleRow
          key={id}
          name={ruleName}
          rule={categoryTexts.rule(ruleName, nameOf(category))}
          deleteMessage={categoryTexts.deleteSuccess()}
          onDelete={() => api.deleteUserCategorizationRule(id)}
          refresh={reloadCategoryRules}
        />
      ))}
      <WithoutRules rules={categoryRules} error={categoryError} onRetry={reloadCategoryRules}>
        <div className="no-category-rules pt-1">{categoryTexts.none()}</div>
      </WithoutRules>
      <Divider my={3} />
      <Heading tag="h2" size="h3" className="renaming-rules-title">
        {renamingTexts.header()}
      </Heading>
      {renamingRules?.map(({ id, oldDescription, newDescription }) => (
        <TransactionRuleRow
          key={id}
          name={oldDescription}
          rule={renamingTexts.rule(oldDescription, newDescription)}
          deleteMessage={renamingTexts.deleteSuccess()}
          onDelete={() => api.deleteUserRenamingRule(id)}
          refresh={reloadRenamingRules}
        />
      ))}
      <WithoutRules rules={renamingRules} error={renamingError} onRetry={reloadRenamingRules}>
        <div className="no-renaming-rules pt-1">{renamingTexts.none()}</div>
      </WithoutRules>
    </Card>
  );
}
