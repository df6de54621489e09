/*
 * Fetches the images of the customer's QR codes from the native app and shows one card at a time.
 * The profiles come from the store, go to the app in one request, and come back as the list that
 * the index walks through. Controls appear only when there is more than one code.
 */
import { ChevronLeft, ChevronRight } from 'lucide-react';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { requestNative } from '@/core/bridge';
import { translate } from '@/core/l10n';
import { Button } from '@/ui-kit/buttons/Button';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Icon } from '@/ui-kit/icons/Icon';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ZelleAvatar } from '../frame/ZelleAvatar';
import { formatZelleToken, isSameToken } from '../model/tokens';
import { getZelleProfile } from '../state/zelleSlice';
import { qrCodeTexts } from '../texts/qrTexts';
import { settingsTexts } from '../texts/settingsTexts';
import { say } from '../texts/zelleText';
import { readQrProfiles } from './qrCodes';

const useStyles = makeStyles((theme) => ({
  card: { display: 'flex', flexDirection: 'column', alignItems: 'center', gap: theme.spacing(1), overflowWrap: 'anywhere' },
  controls: { display: 'flex', alignItems: 'center', justifyContent: 'center', gap: theme.spacing(3), paddingTop: theme.spacing(2) },
}));

interface ZelleCarouselControlsProps {
  /**
   * Counted from zero; the label adds one, so index 0 of 3 reads "1/3".
   */
  activeIndex: number;
  length: number;
  /**
   * Gets the neighbouring index unchecked; the buttons disabled at both ends keep it within the
   * list.
   */
  goTo: (index: number) => void;
}

function ZelleCarouselControls({ activeIndex, length, goTo }: ZelleCarouselControlsProps) {
  const classes = useStyles();
  return (
    <div className={classes.controls}>
      <Button text disabled={activeIndex === 0} aria-label={say(settingsTexts.previous)} onClick={() => goTo(activeIndex - 1)}>
        <Icon icon={ChevronLeft} />
      </Button>
      <span aria-hidden="true">{`${activeIndex + 1}/${length}`}</span>
      <VisuallyHiddenText>
        {translate('common.carousel.slides', undefined, { stepIndex: activeIndex + 1, totalSteps: length })}
      </VisuallyHiddenText>
      <Button text disabled={activeIndex === length - 1} aria-label={say(settingsTexts.next)} onClick={() => goTo(activeIndex + 1)}>
        <Icon icon={ChevronRight} />
      </Button>
    </div>
  );
}

/**
 * The customer's QR codes, one at a time, from that of `firstToken` on. Without an answer of the native app there is
 * nothing to show.
 */
export function ZelleTokenCarousel({ firstToken }: { firstToken?: string }) {
  const classes = useStyles();
  // Undefined until a control is used, so that the first token can still decide the position when
  // the codes arrive later.
  const [chosen, setIndex] = useState<number>();
  const profile = useSelector(getZelleProfile);
  // The profiles are read from the store inside the callback, so the selected profile serves as
  // the dependency that loads them again after a change. No profiles means no native request, and
  // a failed request becomes null, which hides the carousel without an error message.
  const [profiles] = useAsync(async () => {
    const known = readQrProfiles();
    return known.length ? requestNative('getZelleProfileQRCodes', { profiles: known }).catch(() => null) : null;
  }, [profile]);
  // With three codes and the first token matching the second, this gives 1. No match gives -1,
  // which is raised to 0, and a list not yet loaded gives 0 as well.
  const index = chosen ?? Math.max(0, profiles?.findIndex(({ token }) => isSameToken(token, firstToken)) ?? 0);
  // A reloaded list may be shorter than the chosen index, for example index 2 in a list of two;
  // then nothing is rendered.
  const shown = profiles?.[index];
  if (!profiles || !shown) return null;
  return (
    <section className="zelle-token-carousel">
      <div className={classes.card}>
        <ZelleAvatar name={shown.name} />
        <Text weight="bold">{shown.name}</Text>
        <Text>{formatZelleToken(shown.token)}</Text>
        {shown.image && (
          <img
            className="QR-image"
            width={100}
            src={`data:image/png;base64,${shown.image}`}
            alt={say(qrCodeTexts.alt, { token: formatZelleToken(shown.token) })}
          />
        )}
      </div>
      {profiles.length > 1 && <ZelleCarouselControls activeIndex={index} length={profiles.length} goTo={setIndex} />}
    </section>
  );
}
