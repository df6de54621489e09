/*
 * Shows an account number in masked form, with an eye button that fetches the whole one through a
 * link. The hook keeps the whole number only while it is shown, and drops it on hiding, on a timer
 * or on an error. Each show and hide raises a counter, by which late answers are recognized.
 */
import { Eye, EyeOff } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { followLink, type LinkRecord } from '@/core/rest';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { notifyError } from '@/ui-kit/notifications';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { cx, styleClass } from '@/ui-kit/style';
import { accountDetailsTexts } from '../../accountTexts';

interface MaskedAccountNumberProps {
  maskedAccountNumber: string;
  /** Gives the whole number; without it only the masked one shows. */
  link?: LinkRecord;
  className?: string;
}

interface UnmaskedNumber {
  accountNumber: string;
  /**
   * In seconds; when absent or 0, the number stays until the customer hides it.
   */
  autoHideSeconds?: number;
}

const rowClass = styleClass({
  display: 'flex',
  alignItems: 'center',
  minHeight: '2.75rem',
  '& .show-unmasked-number-btn': { width: '2.75rem', padding: 0, marginLeft: '-0.75rem' },
});

/** The whole number shows for a while only, and an answer that comes after hiding it is ignored. */
function useUnmaskedNumber(link: LinkRecord | undefined) {
  const [shown, setShown] = useState(false);
  const [number, setNumber] = useState<string>();
  // Showing sets this to 1 and hiding raises it to 2, so the answer to request 1 no longer matches
  // and is dropped.
  const request = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const hide = () => {
    request.current += 1;
    // Otherwise an old timer could hide a number that was shown again later.
    clearTimeout(timer.current);
    setShown(false);
    setNumber(undefined);
  };

  const show = async () => {
    if (!link) return;
    request.current += 1;
    const own = request.current;
    // Set before the answer arrives, so that the loader shows and a second click hides instead of
    // asking twice.
    setShown(true);
    try {
      const { accountNumber, autoHideSeconds } = await followLink<UnmaskedNumber>(link);
      if (own !== request.current) return;
      setNumber(accountNumber);
      if (autoHideSeconds) timer.current = setTimeout(hide, autoHideSeconds * 1000);
    } catch (error) {
      // A failure that nobody waits for any more is not reported either.
      if (own !== request.current) return;
      notifyError({ message: error });
      hide();
    }
  };

  // Leaving the page counts as hiding: a pending answer is ignored and no timer is left running.
  useEffect(
    () => () => {
      request.current += 1;
      clearTimeout(timer.current);
    },
    [],
  );

  return { shown, number, toggle: shown ? hide : () => void show() };
}

export function MaskedAccountNumber({ maskedAccountNumber, link, className }: MaskedAccountNumberProps) {
  const { shown, number, toggle } = useUnmaskedNumber(link);
  const title = shown ? accountDetailsTexts.hideUnmaskedNumber() : accountDetailsTexts.showUnmaskedNumber();
  return (
    <div className={cx('account-number', rowClass, className)}>
      {link && (
        <TextButton
          color="callToAction"
          className="show-unmasked-number-btn"
          title={title}
          aria-label={title}
          aria-expanded={shown}
          onClick={toggle}
        >
          <Icon icon={shown ? EyeOff : Eye} />
        </TextButton>
      )}
      {shown && !number ? (
        <ContentLoader width={128} height={16} />
      ) : (
        <span aria-live="polite">{number ?? maskedAccountNumber}</span>
      )}
    </div>
  );
}
