import { translateWithDefault } from '@/core/l10n';

export const datePickerTexts = {
  toggleBtn(label = ''): string {
    const suffixText = translateWithDefault('common.datepicker.toggleSuffix', label && 'for {{suffix}}', { suffix: label });
    return translateWithDefault('common.datepicker.toggle', 'Toggle date picker {{suffixText}}', {
      suffixText: label && suffixText,
    }).trim();
  },
  monthSelectionLabel: () => translateWithDefault('common.datepicker.month.label', 'Switch to month'),
  yearSelectionLabel: () => translateWithDefault('common.datepicker.year.label', 'Switch to year'),
  announcementDescription: () => translateWithDefault('common.datepicker.announcement', 'Date picker displayed'),
};
