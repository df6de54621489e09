/*
 * Holds the wording of the date picker as functions, so each text is looked up when it is called
 * for and not when the module loads. Dates arrive as texts that are already formatted.
 */
import { translateWithDefault } from '@/core/l10n';

export const datePickerTexts = {
  // By the default texts, 'Birthday' gives 'Toggle date picker for Birthday'. Without a label the
  // suffix is passed as an empty text, and `trim` removes the space left before it.
  toggleBtn(label = ''): string {
    const suffixText = translateWithDefault('common.datepicker.toggleSuffix', label && 'for {{suffix}}', { suffix: label });
    return translateWithDefault('common.datepicker.toggle', 'Toggle date picker {{suffixText}}', {
      suffixText: label && suffixText,
    }).trim();
  },
  monthSelectionLabel: () => translateWithDefault('common.datepicker.month.label', 'Switch to month'),
  yearSelectionLabel: () => translateWithDefault('common.datepicker.year.label', 'Switch to year'),
  announcementDescription: () => translateWithDefault('common.datepicker.announcement', 'Date picker displayed'),
  daysToChoose: (first: string, last: string) =>
    translateWithDefault('common.datepicker.range', 'Choose a day from {{first}} to {{last}}.', { first, last }),
  /** `next` is the next day that can be chosen, if there is one. */
  blockedDay: (next: string) =>
    next
      ? translateWithDefault('common.datepicker.blocked', 'This day can’t be chosen. The next one is {{next}}.', { next })
      : translateWithDefault('common.datepicker.blockedLast', 'This day can’t be chosen. Choose an earlier one.'),
};
