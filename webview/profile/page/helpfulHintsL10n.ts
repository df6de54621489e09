import { l10nKeyExists, translate } from '@/core/l10n';

/** Banks leave out the hints that they have no use for. */
export const helpfulHintsL10n = {
  helpfulHints: {
    title: () => translate('settings.profile.hints.title'),
    hintKey: (position: number) => `settings.profile.hints.${position}`,
    hint: (position: number) => {
      const key = `settings.profile.hints.${position}`;
      return l10nKeyExists(key) ? translate(key) : '';
    },
  },
};
