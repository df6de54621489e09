/*
 * Shows one slide at a time and moves on by a timer, wrapping round at both ends. The arrows, the
 * dots and the timer all write the same index, and a change of it starts the waiting time anew.
 * Pointer and focus events on the outer element share one flag, which stops the timer while it is
 * set.
 */
import { ChevronLeft, ChevronRight } from 'lucide-react';
import { useEffect, useState, type ReactNode } from 'react';
import { translate } from '@/core/l10n';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { makeStyles } from '@/ui-kit/style';

interface InterstitialCarouselProps {
  slides: ReactNode[];
  /** Milliseconds; pictures without any stay until somebody turns to the next. */
  interval?: number;
  /**
   * Neither the arrows nor the dots are drawn for fewer than two slides, whatever these two flags
   * say.
   */
  showArrowIndicators?: boolean;
  showIndicators?: boolean;
}

/** Nobody sees anything in pictures that change faster, and some people are harmed by them. */
const SHORTEST = 1000;

const useStyles = makeStyles(({ palette, pxToRem }) => ({
  item: { position: 'relative', textAlign: 'center', '& img': { maxWidth: '100%', height: 'auto' } },
  controls: { display: 'flex', alignItems: 'center', justifyContent: 'center' },
  indicator: {
    minWidth: pxToRem(44),
    minHeight: pxToRem(44),
    border: 0,
    background: 'none',
    cursor: 'pointer',
    '&::after': {
      content: '""',
      display: 'block',
      width: pxToRem(10),
      height: pxToRem(10),
      margin: 'auto',
      border: `1px solid ${palette.callToAction.main}`,
      borderRadius: '50%',
    },
    '&[aria-current="true"]::after': { backgroundColor: palette.callToAction.main },
  },
}));

/** Pictures that change by themselves, but not under a pointer or the keyboard's focus. */
export function InterstitialCarousel(props: InterstitialCarouselProps) {
  const { slides, interval = 5000, showArrowIndicators = true, showIndicators = true } = props;
  const classes = useStyles();
  const [active, setActive] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const count = slides.length;
  // Adding count keeps a step back from the first slide out of the negative: with 4 slides, (0 - 1
  // + 4) % 4 is 3, where -1 % 4 would stay -1. From the last one, (3 + 1 + 4) % 4 is 0.
  const go = (step: number) => setActive((last) => (last + step + count) % count);

  // The effect never reads active, yet depends on it: each change of slide clears the timer and
  // sets a fresh one, so that a slide chosen by hand stays for a whole interval.
  useEffect(() => {
    // Written as a negation so that NaN stops the timer just as zero and negative values do.
    if (isHeld || count < 2 || !(interval > 0)) return undefined;
    // An interval of 200 is raised to 1000, while 5000 stays as it is.
    const timer = setInterval(() => setActive((last) => (last + 1) % count), Math.max(interval, SHORTEST));
    return () => clearInterval(timer);
  }, [isHeld, interval, count, active]);

  return (
    // oxlint-disable-next-line jsx-a11y/no-static-element-interactions -- only notes where the attention is
    <div
      className="interstitial-body-multi-image"
      onMouseEnter={() => setHeld(true)}
      onMouseLeave={() => setHeld(false)}
      onFocus={() => setHeld(true)}
      onBlur={() => setHeld(false)}
    >
      <div className={`interstitial-carousel-item ${classes.item}`}>{slides[active]}</div>
      {count > 1 && (
        <div className={classes.controls}>
          {showArrowIndicators && (
            <IconButton text aria-label={translate('ui-insight:interstitial.previous')} onClick={() => go(-1)}>
              <ChevronLeft size="1.5rem" aria-hidden />
            </IconButton>
          )}
          {showIndicators &&
            slides.map((_slide, index) => (
              <button
                key={index}
                type="button"
                className={`interstitial-carousel-indicator ${classes.indicator}`}
                aria-label={translate('ui-insight:interstitial.slide', { number: index + 1 })}
                aria-current={index === active}
                onClick={() => setActive(index)}
              />
            ))}
          {showArrowIndicators && (
            <IconButton text aria-label={translate('ui-insight:interstitial.next')} onClick={() => go(1)}>
              <ChevronRight size="1.5rem" aria-hidden />
            </IconButton>
          )}
        </div>
      )}
    </div>
  );
}
