/*
 * Renders one legal text as a region that can take the focus, or nothing when its record has no
 * content or is disabled. The markup passes through `SafeHtml`, and the service's name becomes a
 * class, so that a style or a test can single out one text.
 */
import { DisclosureUsageType } from '@/api/disclosures';
import { cx, makeStyles } from '@/ui-kit/style';
import { SafeHtml } from '@/ui-kit/text/SafeHtml';
import type { DisclosureService } from './DisclosureService';
import type { Disclosure } from './fetchDisclosure';

interface DisclosureTextProps {
  service: DisclosureService;
  disclosure: Disclosure;
  ariaLabel?: string;
  className?: string;
}

/** "RECIPIENT_A2A" becomes "recipient-a-2-a". */
const classOf = (service: DisclosureService) => service.toLowerCase().match(/[a-z]+|\d+/g)?.join('-');

/**
 * The elements inside come with the markup and have no classes of ours, so they are reached by tag
 * name. The first and last child lose their outer margins, or these would add to the space around
 * the region.
 */
const useStyles = makeStyles(({ palette, pxToRem }) => ({
  text: {
    overflowWrap: 'anywhere',
    // A list that scrolls would cut the ring off.
    outlineOffset: -2,
    '& p, & ul, & ol': { margin: '0 0 0.75em' },
    '& h1, & h2, & h3, & h4': { margin: '1.25em 0 0.5em', fontSize: pxToRem(16), fontWeight: 700, lineHeight: 1.3 },
    '& > :first-child': { marginTop: 0 },
    '& > :last-child': { marginBottom: 0 },
    '& table': { width: '100%', margin: '0 0 1em', borderCollapse: 'collapse' },
    '& th, & td': { padding: '0.5em 0.75em 0.5em 0', borderBottom: `1px solid ${palette.grey.light}`, textAlign: 'left' },
  },
}));

export function DisclosureText({ service, disclosure, ariaLabel, className }: DisclosureTextProps) {
  const classes = useStyles();
  const { content, usageType } = disclosure;
  // An empty record is a normal case: `FetchedDisclosure` passes `{}` where there is no such text.
  if (!content || usageType === DisclosureUsageType.Disabled) return null;
  return (
    <SafeHtml
      tag="div"
      role="region"
      // Long texts scroll, also for those who only have a keyboard.
      tabIndex={0}
      aria-label={ariaLabel}
      className={cx('disclosure', classOf(service), classes.text, className)}
      html={content}
      isLegal
    />
  );
}
