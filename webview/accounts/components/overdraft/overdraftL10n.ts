/*
 * Holds the texts of the overdraft page and puts together the message shown after a save. That
 * message takes its title and closing text from one group, while each answer picks its own line by
 * status and overdraft type.
 */
import { OverdraftOptInStatus } from '@/api/overdraft';
import { translate, translateTextTable } from '@/core/l10n';
import type { OverdraftValues } from '../../state/overdraftRequests';

export const overdraftL10n = translateTextTable({
  title: 'overdraft.title',
  viewDisclosures: 'overdraft.terms',
  downloadDisclosureInstructions: 'overdraft.download.instructions',
  downloadDisclosureBtn: 'overdraft.download',
  saveBtn: 'overdraft.save',
  required: 'overdraft.required',
  failed: 'overdraft.failed',
  place: 'overdraft.place',
  code: {
    enterCodeText: 'overdraft.code',
    required: 'overdraft.code.required',
    errorText: 'overdraft.code.wrong',
    fetchFailed: { title: 'overdraft.code.failed.title', message: 'overdraft.code.failed.text' },
  },
  // A function, because the account's name is known only when the message is built.
  accountText: (account: string) => translate('overdraft.account', { account }),
  success: {
    enroll: {
      title: 'overdraft.enrolled.title',
      text: 'overdraft.enrolled.text',
      ATM_DEBIT_CARD_TRANSACTIONS: 'overdraft.enrolled.cards',
      CHECK_ELECTRONIC_TRANSACTIONS: 'overdraft.enrolled.checks',
    },
    unenroll: {
      title: 'overdraft.unenrolled.title',
      text: 'overdraft.unenrolled.text',
      ATM_DEBIT_CARD_TRANSACTIONS: 'overdraft.unenrolled.cards',
      CHECK_ELECTRONIC_TRANSACTIONS: 'overdraft.unenrolled.checks',
    },
  },
});

/** What was decided: one line for each answer. */
export function describeSavedOverdraft({ code: _code, ...choices }: OverdraftValues, account: string) {
  const { enroll, unenroll } = overdraftL10n.success;
  // The code was split off in the parameter list, so only answers are left here, and questions
  // without a choice get no line.
  const answers = Object.entries(choices).filter(([, status]) => status !== OverdraftOptInStatus.NoSelection);
  const isIn = (status: OverdraftOptInStatus | undefined) => status === OverdraftOptInStatus.OptedIn;
  // One opt-in is enough for the enroll title. With cards in and checks out, the message has the
  // enroll title, overdraft.enrolled.cards, overdraft.unenrolled.checks, the account's line and
  // the enroll text.
  const group = answers.some(([, status]) => isIn(status)) ? enroll : unenroll;
  // The type is used as a key of the table, so a new overdraft type needs a line in both groups;
  // without one its entry would be undefined.
  const lines = answers.map(([type, status]) => (isIn(status) ? enroll : unenroll)[type as keyof typeof enroll]);
  return { title: group.title, message: [...lines, overdraftL10n.accountText(account), group.text] };
}
