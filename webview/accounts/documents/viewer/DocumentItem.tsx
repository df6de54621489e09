/*
 * Draws one document as a card with its date, its name unless hidden, and a button for each form
 * in which it can be had. The formatted date also goes into the labels of the card and its
 * buttons, which tells apart buttons that otherwise read the same in every card.
 */
import type { EdocDocument } from '@/api/edocs';
import { formatApiUrl } from '@/core/rest';
import { mediaQueries } from '@/core/theme';
import { DownloadButton } from '@/ui-kit/buttons/DownloadButton';
import { formatDisplayDate } from '@/ui-kit/format';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Card } from '@/ui-kit/layout/Card';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { documentsL10n } from '../documentTexts';
import { getDocumentRouteSegment, type DocumentType } from '../documentTypes';
import { ExternalLinkButton } from './ExternalLinkButton';

export interface DocumentItemProps {
  document: EdocDocument;
  type: DocumentType;
  /** Statements are told apart by their dates alone. */
  hideTitle?: boolean;
}

/**
 * A flex item doesn't shrink below its content by default; `minWidth: 0` allows it, and without it
 * a long name on a phone would push the card wider instead of ending in an ellipsis.
 */
const useStyles = makeStyles((theme) => ({
  item: {
    display: 'flex',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: theme.spacing(2, 0),
  },
  // Where the buttons find no room beside it, they stand below.
  about: {
    flex: '1 1 12rem',
    minWidth: 0,
    paddingLeft: theme.spacing(3),
    [mediaQueries.md.max]: { flexBasis: '6rem' },
  },
  name: { [mediaQueries.md.max]: { overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap' } },
  actions: { display: 'flex', alignItems: 'center' },
}));

export function DocumentItem({ document, type, hideTitle = false }: DocumentItemProps) {
  const classes = useStyles();
  const isMobile = useIsMobile();
  const texts = documentsL10n[getDocumentRouteSegment(type)].view;
  const date = formatDisplayDate(document.documentDate);
  // Either address may be missing, and its button is then left out.
  const { file, html } = document.endpoints;

  // An entry without an address stays in the array as a falsy value, which React skips. The keys
  // are needed because the buttons are drawn from an array.
  const buttons = [
    file && (
      <DownloadButton key="file" url={file} extension="pdf" aria-label={texts.downloadBtnLabel(date)}>
        {texts.downloadBtn()}
      </DownloadButton>
    ),
    html && (
      <ExternalLinkButton key="html" url={formatApiUrl(html, false)} aria-label={texts.viewBtnLabel(date)}>
        {texts.viewBtn()}
      </ExternalLinkButton>
    ),
  ];
  // With both buttons, wide screens show download and then view, and phones the reverse.
  // `toReversed` gives a copy and leaves `buttons` as it is.
  return (
    <Card noGutters role="group" aria-label={texts.cardLabel(date)} className={classes.item}>
      <div className={classes.about}>
        <Text display="block">{date}</Text>
        {!hideTitle && (
          <Text display="block" weight="bold" className={classes.name}>
            {document.documentName}
          </Text>
        )}
      </div>
      <div className={classes.actions}>{isMobile ? buttons.toReversed() : buttons}</div>
    </Card>
  );
}
