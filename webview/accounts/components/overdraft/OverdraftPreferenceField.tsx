/*
 * Shows one overdraft question as a pair of radio buttons, opting in first. The overdraft type is
 * the field's name, so the form keeps the answer under that key, where the schema and the success
 * message look for it.
 */
import { OverdraftOptInStatus, type OverdraftPreference } from '@/api/overdraft';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';

/** Extensions find the answers by the class and the ids. */
export function OverdraftPreferenceField({ preference }: { preference: OverdraftPreference }) {
  const { overdraftType, title, optInL10n, optOutL10n } = preference;
  // The type in front keeps the ids of several questions apart, as the status values repeat in
  // each.
  const answer = (value: OverdraftOptInStatus, label: string) => ({ id: `${overdraftType}_${value}`, value, label });
  return (
    <div className="overdraft-preference">
      <RadioGroupField
        name={overdraftType}
        label={title}
        items={[
          answer(OverdraftOptInStatus.OptedIn, optInL10n),
          answer(OverdraftOptInStatus.OptedOut, optOutL10n),
        ]}
      />
    </div>
  );
}
