import { useRef, useState } from 'react';
import type { Institution } from '@/api/aggregation';
import { Button } from '@/ui-kit/buttons/Button';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { SearchBar } from '@/ui-kit/forms/SearchBar';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ResultCount } from '@/ui-kit/widgets/ResultCount';
import { institutionSearchL10n as texts } from './aggregationL10n';
import { SectionTitle } from './SectionTitle';
import { useInstitutionSearch } from './useInstitutionSearch';

const FIRST_RESULTS = 10;

const useStyles = makeStyles((theme) => ({
  list: { listStyle: 'none', margin: theme.spacing(2, 0), padding: 0, '&.scrollable': { maxHeight: 340, overflowY: 'auto' } },
  institution: {
    width: '100%',
    // The last row in view is cut in half, which shows that the list goes on.
    minHeight: 45,
    padding: theme.spacing(1),
    justifyContent: 'flex-start',
    textAlign: 'left',
    textDecoration: 'underline',
  },
  more: { display: 'flex', alignItems: 'center', justifyContent: 'flex-end', flexWrap: 'wrap', gap: theme.spacing(2) },
}));

interface InstitutionSearchProps {
  onSelect(id: Institution['id']): void;
  /** Gets what was searched for. */
  onRequest(text: string): void;
  /** Begins with the whole list. */
  scrollable?: boolean;
}

/** Finds the institution whose accounts are to be linked. */
export function InstitutionSearch({ onSelect, onRequest, scrollable = false }: InstitutionSearchProps) {
  const [text, setText] = useState('');
  const [isExpanded, setExpanded] = useState(scrollable);
  const [results, search] = useInstitutionSearch();
  const list = useRef<HTMLUListElement>(null);
  const classes = useStyles();
  const isCut = !isExpanded && results !== undefined && results.length > FIRST_RESULTS;

  const change = (typed: string) => {
    setText(typed);
    setExpanded(false);
    search(typed);
  };
  const showAll = () => {
    setExpanded(true);
    // The button goes; whoever pressed it by keyboard goes on in the list.
    list.current?.focus();
  };

  return (
    <div className="institution-search">
      <SectionTitle title={texts.title} subtitle={texts.subtitle} />
      <SearchBar
        block
        type="search"
        autoComplete="off"
        placeholder={texts.searchPlaceholder}
        value={text}
        onChange={(event) => change(event.target.value)}
      />
      {results && (
        <div className="search-results">
          <div className="search-results-content">
            <ul ref={list} tabIndex={-1} className={cx(classes.list, isExpanded && 'scrollable')}>
              {(isCut ? results.slice(0, FIRST_RESULTS) : results).map(({ id, name }) => (
                <li key={id} className="search-result">
                  <TextButton className={cx('institution', classes.institution)} onClick={() => onSelect(id)}>
                    {name}
                  </TextButton>
                </li>
              ))}
            </ul>
            {isCut && (
              <>
                <ResultCount total={results.length} />
                <div className={classes.more}>
                  <Text className="search-results-text">{texts.searchResults(results.length, FIRST_RESULTS)}</Text>
                  <Button className="show-all" color="callToAction" onClick={showAll}>
                    {texts.showAllBtn}
                  </Button>
                </div>
              </>
            )}
            {results.length === 0 && (
              <div className="text-center">
                <Button className="request-institution-btn" color="callToAction" onClick={() => onRequest(text)}>
                  {texts.requestBtn}
                </Button>
              </div>
            )}
          </div>
        </div>
      )}
    </div>
  );
}
