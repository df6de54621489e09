/*
 * Draws documents grouped by year, each year under its own heading with a grid of cards. The
 * groups keep the order in which they are given, and an empty list still yields one group, so the
 * page says that there are no documents.
 */
import type { EdocDocument } from '@/api/edocs';
import { mediaQueries } from '@/core/theme';
import { styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import type { DocumentsByYear } from '../../services/documentServices';
import { documentsL10n } from '../documentTexts';
import { getDocumentRouteSegment } from '../documentTypes';
import { DocumentItem, type DocumentItemProps } from './DocumentItem';
import { getBankToday } from '@/core/session';

export interface DocumentLayout extends Omit<DocumentItemProps, 'document'> {
  /** Phones show one below the other. */
  itemsPerRow: number;
}

/**
 * In rem. The grid's gap and the width worked out for a card both use it and must agree, or the
 * wanted number would no longer fit in a row.
 */
const GAP = 0.75;

function DocumentYearGroup({ year, documents, itemsPerRow, ...item }: DocumentLayout & { year: number; documents: EdocDocument[] }) {
  // Year 0 stands for documents without a date and gets a text instead of a number.
  const title = year || documentsL10n.view.undated();
  // For three in a row the two gaps take 1.5rem, so a card gets a third of the rest, less one
  // pixel so that rounding can't push the third card down.
  const share = `calc((100% - ${(itemsPerRow - 1) * GAP}rem) / ${itemsPerRow} - 1px)`;
  const rows = styleClass({
    display: 'grid',
    gap: `${GAP}rem`,
    gridTemplateColumns: 'minmax(0, 1fr)',
    // Fewer stand side by side where their buttons would find no room.
    [mediaQueries.md.min]: { gridTemplateColumns: `repeat(auto-fill, minmax(max(15.75rem, ${share}), 1fr))` },
  });
  return (
    <section className="document-year mt-4">
      <Heading size="h3" mb={3} aria-label={documentsL10n.view.statementsPerYear(title, documents.length)}>
        {title}
      </Heading>
      {documents.length === 0 && <Text as="p">{documentsL10n[getDocumentRouteSegment(item.type)].view.noneText()}</Text>}
      <div className={rows}>
        {documents.map((document) => (
          <DocumentItem key={document.endpoints.file ?? document.endpoints.html} document={document} {...item} />
        ))}
      </div>
    </section>
  );
}

export function DocumentYearList({ years, ...layout }: DocumentLayout & { years: DocumentsByYear }) {
  // Without documents, the bank's current year stands alone with an empty list, which makes the
  // group show its text for none.
  const shown: DocumentsByYear = years.length > 0 ? years : [[Number(getBankToday().slice(0, 4)), []]];
  return shown.map(([year, documents]) => <DocumentYearGroup key={year} year={year} documents={documents} {...layout} />);
}
