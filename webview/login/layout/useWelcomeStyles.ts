import { fadeColor, mediaQueries } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';

interface Look {
  overlay: Record<string, string>;
  picture: string | undefined;
}

const { md, xl } = mediaQueries;

/** On phones the picture fills the page behind the form; from tablets on it stands beside it. */
export const useWelcomeStyles = makeStyles((theme, { overlay, picture }: Look) => {
  const backgroundColor = overlay.backgroundColor ?? theme.palette.primary.main;
  const textColor = overlay.textColor ?? theme.palette.primary.contrastText;
  const image = picture && `url("${encodeURI(picture)}")`;
  // The picture sinks into its colour where the form begins, so that words are readable on any picture.
  const veil = `linear-gradient(${fadeColor(backgroundColor, 0)} 40%, ${backgroundColor})`;
  return {
    page: { position: 'relative', [md.max]: { color: textColor, backgroundColor } },
    picture: {
      position: 'absolute',
      inset: 0,
      background: `${backgroundColor} ${image ?? ''} center / cover no-repeat`,
      [md.max]: {
        'height': '70vh',
        '&::after': { content: '""', position: 'absolute', inset: 0, backgroundImage: veil },
      },
      [md.min]: { position: 'fixed', right: `${(7 / 12) * 100}%` },
    },
    column: {
      position: 'relative',
      display: 'flex',
      flex: '1 0 auto',
      justifyContent: 'center',
      [md.min]: { marginLeft: `${(5 / 12) * 100}%`, backgroundColor: theme.palette.common.white },
    },
    box: {
      display: 'flex',
      flexDirection: 'column',
      justifyContent: 'flex-end',
      width: '100%',
      maxWidth: theme.pxToRem(480),
      padding: 16,
      // Large letters need more than their share of the column.
      [md.min]: { justifyContent: 'center', width: '65%', minWidth: 'min(100%, 18rem)' },
      [xl.min]: { width: '50%' },
      [md.max]: {
        '& .help-link-container a, & .field-error, & .field-error *': { color: `${textColor} !important` },
        '& .circular-progress': { color: textColor },
        '& .submit-btn:not(:disabled)': { backgroundColor: textColor, borderColor: textColor, color: backgroundColor },
      },
    },
  };
});
