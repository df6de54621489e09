/*
 * Offers two inputs for the company search, both bound to the same form field: a plain one, and
 * one that suggests names while the customer types. Suggestions wait for a pause in typing, and
 * replies for text that has since changed are dropped. Picking a suggestion fills the field and
 * submits the surrounding form.
 */
import { useEffect, useRef, useState } from 'react';
import { Autocomplete } from '@/ui-kit/forms/Autocomplete';
import { FieldFrame } from '@/ui-kit/forms/FieldFrame';
import { useFormField, useFormState } from '@/ui-kit/forms/formState';
import { SearchBar } from '@/ui-kit/forms/SearchBar';
import { notifyError } from '@/ui-kit/notifications';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { styleClass } from '@/ui-kit/style';
import { findMerchants } from '../../services/payeeServices';
import { payeeSearchL10n as texts } from '../../texts/payeeSearchTexts';

/**
 * Has to match the key in the initial values and schema of the form around it.
 */
const name = 'companyTerm';
/**
 * Milliseconds without a keystroke before a request goes out.
 */
const PAUSE = 200;
/**
 * Limit of names in the list, counted after duplicates are removed.
 */
const MOST = 10;

const frame = styleClass({ position: 'relative' });
const corner = styleClass({ position: 'absolute', top: 12, right: 12 });

export function PayeeSearchInput() {
  const field = useFormField<string>(name);
  return (
    <FieldFrame name={name} field={field}>
      <SearchBar id={name} name={name} block placeholder={texts.placeholder} value={field.value} onChange={field.change} />
    </FieldFrame>
  );
}

/** The names of companies that begin to match, while the customer is typing. */
function useSuggestions() {
  const [suggestions, setSuggestions] = useState<readonly string[]>([]);
  const [isLoading, setLoading] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The trimmed text as it stands now. A ref, so that a request begun in an earlier render can
  // compare its own term with it.
  const latest = useRef('');
  // Stops a waiting request when the input is removed.
  useEffect(() => () => clearTimeout(timer.current), []);

  const load = async (term: string) => {
    setLoading(true);
    try {
      // Merchants can share a name, and the list shows names only. Twelve merchants with eleven
      // different names leave ten entries after the cut.
      const names = new Set((await findMerchants(term)).map((merchant) => merchant.name));
      // A late reply for "acm" is ignored once the text is "acme". An empty result becomes a
      // single entry that says so.
      if (latest.current === term) setSuggestions(names.size ? [...names].slice(0, MOST) : [texts.noResults]);
    } catch (error) {
      if (latest.current === term) notifyError({ message: error });
    }
    // An outdated request leaves the spinner on for the newer one.
    if (latest.current === term) setLoading(false);
  };

  const suggestFor = (text: string) => {
    const term = text.trim();
    // Set before the pause begins, so replies still under way are outdated at once.
    latest.current = term;
    clearTimeout(timer.current);
    // Counted after trimming: "ab " has two characters, so it clears the list and sends nothing.
    if (term.length >= 3) {
      timer.current = setTimeout(() => void load(term), PAUSE);
    } else {
      setSuggestions([]);
      setLoading(false);
    }
  };
  return { suggestions, isLoading, suggestFor };
}

export function PayeeSearchAutocomplete() {
  const field = useFormField<string>(name);
  const { setFieldValue, submitForm } = useFormState();
  const { suggestions, isLoading, suggestFor } = useSuggestions();

  const pick = async (item: string) => {
    // This entry is a message in the list, not a company.
    if (item === texts.noResults) return;
    // Awaited so that the submit that follows finds the picked name and not the typed beginning.
    await setFieldValue(name, item);
    await submitForm();
  };

  return (
    <FieldFrame name={name} field={field}>
      <div className={frame}>
        <Autocomplete
          items={suggestions}
          value={field.value}
          placeholder={texts.placeholder}
          inputProps={{ name }}
          onChange={(event, text) => {
            field.change(event);
            suggestFor(text);
          }}
          onSelect={(_text, item) => void pick(item)}
        />
        {isLoading && (
          <span className={corner}>
            <CircularProgress size={16} />
          </span>
        )}
      </div>
    </FieldFrame>
  );
}
