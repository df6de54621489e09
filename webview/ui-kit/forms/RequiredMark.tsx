import { translateWithDefault } from '@/core/l10n';

/** A native input announces itself as required; `isCustomField` is for controls that cannot. */
export function RequiredMark({ isCustomField = false }: { isCustomField?: boolean }) {
  const announcement = isCustomField
    ? { role: 'note', 'aria-label': translateWithDefault('common.required', 'Required') }
    : { 'aria-hidden': true };
  return (
    <span className="required" {...announcement}>
      {' *'}
    </span>
  );
}
