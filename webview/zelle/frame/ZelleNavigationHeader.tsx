/*
 * Renders the title bar of a screen: a back button, the title, and on request a button at the
 * right. Both buttons can be left out, and an empty element then keeps their column. The way back
 * is decided at the moment of the press, from the props given and the history.
 */
import { ChevronLeft } from 'lucide-react';
import type { ReactNode } from 'react';
import type { L10nText } from '@/core/l10n';
import { goBackOr, useHistory } from '@/core/router';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { makeStyles } from '@/ui-kit/style';
import { useL10n } from '@/ui-kit/text/L10nProvider';
import { Text } from '@/ui-kit/text/Text';
import { ZellePaths } from '../paths';
import { navigationTexts, say } from '../texts/zelleText';
import { goTo } from './leave';

/**
 * `ariaLabel` is needed since `icon` may be a mere picture. With `isText` the word itself goes
 * into `icon`.
 */
export interface RightNavigationConfig {
  className?: string;
  ariaLabel: string;
  onClick: () => void;
  icon: ReactNode;
  /** The content is a word, not a picture. */
  isText?: boolean;
}

export interface ZelleNavigationHeaderProps {
  title: L10nText;
  showBack?: boolean;
  onBack?: () => void;
  /** Where the back button leads; without it and `onBack`, one step back, or to the area's start. */
  backUrl?: string;
  /**
   * Both this and `rightNavigationConfig` are needed for the button to appear.
   */
  showRightNavButton?: boolean;
  rightNavigationConfig?: RightNavigationConfig;
}

/**
 * The outer columns share a minimum width, which helps to keep the title in the middle. The header
 * is the container that the query in `title` measures. In a narrow one the title moves to a second
 * row across all three columns, and the rule for the last child then holds the right button in
 * column 3, where it would otherwise slide into the gap.
 */
const useStyles = makeStyles((theme) => ({
  header: { containerType: 'inline-size', borderBottom: `1px solid ${theme.palette.grey.light}` },
  bar: {
    'display': 'grid',
    'gridTemplateColumns': 'minmax(2.75rem, auto) 1fr minmax(2.75rem, auto)',
    'alignItems': 'center',
    'gap': theme.spacing(1),
    'minHeight': theme.pxToRem(56),
    '& > :last-child': { gridColumn: 3 },
  },
  title: {
    'minWidth': 0,
    'lineHeight': 1.25,
    'overflowWrap': 'break-word',
    'textAlign': 'center',
    'textWrap': 'balance',
    // Large text would leave three letters of it between the buttons.
    '@container (max-width: 16em)': { gridArea: '2 / 1 / 3 / 4', paddingBottom: theme.spacing(2) },
  },
  word: { padding: theme.spacing(1, 2) },
}));

export function ZelleNavigationHeader({
  title,
  showBack = true,
  onBack,
  backUrl,
  showRightNavButton = false,
  rightNavigationConfig: right,
}: ZelleNavigationHeaderProps) {
  const classes = useStyles();
  const { t } = useL10n();
  const history = useHistory();

  // `onBack` comes first and does all the work alone: with it, `backUrl` is ignored. `goTo` also
  // understands the marker for closing the native window, so `backUrl` needn't be a path.
  const goBack = () => {
    if (onBack) onBack();
    else if (backUrl) goTo(history, backUrl);
    else goBackOr(ZellePaths.Zelle, history);
  };

  // The two kinds of button take different props: `text` is passed to the icon button alone, and
  // the padding of `word` to the text button alone.
  const RightButton = right?.isText ? TextButton : IconButton;
  return (
    <header className={classes.header}>
      <div className={classes.bar}>
        {showBack ? (
          <IconButton text aria-label={say(navigationTexts.back)} onClick={goBack}>
            <Icon icon={ChevronLeft} size="lg" />
          </IconButton>
        ) : (
          <span />
        )}
        <Text tag="h1" size="lg" weight="bold" className={classes.title}>
          {t(title)}
        </Text>
        {showRightNavButton && right ? (
          <RightButton
            {...(!right.isText && { text: true })}
            aria-label={right.ariaLabel}
            onClick={right.onClick}
            className={`${right.className ?? ''} ${right.isText ? classes.word : ''}`}
          >
            {right.icon}
          </RightButton>
        ) : (
          <span />
        )}
      </div>
    </header>
  );
}
