/*
 * Gets the saved questions and the lists of choices together and then hands both to the form;
 * until then a placeholder or a failure with a retry stands there.
 */
import type { SecurityQuestion } from '@/api/profile';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { fetchSecurityQuestionChoices, fetchSecurityQuestions } from './securityQuestions';
import { SecurityQuestionsForm } from './SecurityQuestionsForm';

export interface SecurityQuestionsProps {
  done: () => void;
  /** What the page could not read, or not yet, is read here. */
  securityQuestions?: SecurityQuestion[];
  securityChoices?: string[][];
}

export function SecurityQuestions({ done, securityQuestions, securityChoices }: SecurityQuestionsProps) {
  // An empty array counts as given, since ?? sends a request only for null or undefined. If one of
  // two requests fails, the pair fails.
  const [lists, { error }, reload] = useAsync(() =>
    Promise.all([securityQuestions ?? fetchSecurityQuestions(), securityChoices ?? fetchSecurityQuestionChoices()]),
  );
  if (lists) return <SecurityQuestionsForm done={done} securityQuestions={lists[0]} securityChoices={lists[1]} />;
  return error ? <LoadFailure inCard error={error} onRetry={reload} /> : <ListPlaceholder />;
}
