/*
 * Forms the landing screen of the area. On arrival it starts a fresh worksheet, asks for pending
 * activity and, for a profile without tokens, reads the profile again. The profile from the store
 * decides what stands in the middle: the tiles that begin a payment, an invitation to add a token,
 * a failure with a retry, or a placeholder. A tile starts the worksheet again with its own type
 * and leads to the recipients, in the native app possibly by way of an introduction.
 */
import { ArrowLeftRight, HandCoins, QrCode, Send, Settings, type LucideIcon } from 'lucide-react';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { ZelleActivityTab } from '@/api/zelle';
import { isMobileApp, NativeModal } from '@/core/bridge';
import { useHistory } from '@/core/router';
import { Button } from '@/ui-kit/buttons/Button';
import { Link } from '@/ui-kit/buttons/Link';
import { TileButton } from '@/ui-kit/buttons/TileButton';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { Icon } from '@/ui-kit/icons/Icon';
import { notifyError } from '@/ui-kit/notifications';
import { makeStyles } from '@/ui-kit/style';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZellePaths } from '../paths';
import { useWorksheet } from '../payment/useWorksheet';
import { useRecipientScan } from '../qr/useRecipientScan';
import { fetchActivity } from '../services/activityServices';
import { isIntroSeen } from '../services/native';
import { ZelleWorksheetType } from '../state/records';
import { useZelleResources } from '../state/ZelleResources';
import { getZelleProfile } from '../state/zelleSlice';
import { landingTexts } from '../texts/landingTexts';
import { loadingTexts, say } from '../texts/zelleText';

const useStyles = makeStyles((theme) => ({
  tiles: { display: 'flex', flexDirection: 'column', gap: theme.spacing(3) },
  bar: {
    'display': 'flex',
    'alignItems': 'center',
    'justifyContent': 'center',
    'margin': theme.spacing(4, 0, 3),
    'borderRadius': theme.typography.input.borderRadius,
    'background': theme.palette.primary.main,
    'color': theme.palette.primary.contrastText,
    '& a, & a:hover': {
      display: 'inline-flex',
      alignItems: 'center',
      minHeight: theme.pxToRem(48),
      padding: theme.spacing(1, 3),
      color: 'inherit',
    },
  },
}));

/**
 * The order here is the order on the screen.
 */
const tiles: [type: ZelleWorksheetType, icon: LucideIcon][] = [
  [ZelleWorksheetType.Send, Send],
  [ZelleWorksheetType.Request, HandCoins],
  [ZelleWorksheetType.Split, ArrowLeftRight],
];

/**
 * Each name serves twice, as the key of the tile's text in `landingTexts` and as the end of its
 * class, such as `zelle-landing-send`. A new type needs an entry here as well as in `tiles`.
 */
const names = { SEND: 'send', REQUEST: 'request', SPLIT: 'split' } as const;

/** The native app explains once what it does with the phone's contacts. */
async function needsContactsIntro(areReadyContactsEnabled: boolean | undefined): Promise<boolean> {
  // Checked first, so that the native side is asked only where the answer matters. In a browser,
  // or without the feature in the profile, there is nothing to explain.
  if (!isMobileApp() || !areReadyContactsEnabled) return false;
  return !(await isIntroSeen(NativeModal.ZelleReadyContacts));
}

/**
 * Chooses between the tiles and the hint to add a token. It is rendered only once there is a
 * profile, yet reads it from the store itself and so follows later changes.
 */
function ZelleLandingTiles() {
  const classes = useStyles();
  const profile = useSelector(getZelleProfile);
  const history = useHistory();
  const { start } = useWorksheet();

  const begin = async (type: ZelleWorksheetType) => {
    // True means that the explanation is still due. The path then leads to the introduction
    // instead of the recipients, and the type goes along in the query either way, so that the next
    // screen can tell what was begun.
    const isIntroduced = await needsContactsIntro(profile?.zelleReadyContactsEnabled);
    start({ type }, `${isIntroduced ? ZellePaths.ZelleReadyContactsIntro : ZellePaths.SelectRecipients}?type=${type}`);
  };

  // Without a token in the network the customer can neither send nor be found, so the tiles give
  // way to the settings where one is added. A missing list counts like an empty one.
  if (!profile?.tokens?.length) {
    return (
      <MessagePanel text={say(landingTexts.noTokens)}>
        <Button outlined onClick={() => history.push(ZellePaths.SettingsManageProfiles)}>
          {say(landingTexts.addToken)}
        </Button>
      </MessagePanel>
    );
  }
  return (
    <div className={classes.tiles}>
      {tiles.map(([type, icon]) => (
        <TileButton key={type} icon={icon} className={`zelle-landing-${names[type]}`} onClick={() => begin(type)}>
          {say(landingTexts[names[type]])}
        </TileButton>
      ))}
    </div>
  );
}

/** Where the area begins: what the customer can do, what waits, and the way to the settings. */
export default function ZelleLanding({ zelleEntryPointUrl = '/' }: { zelleEntryPointUrl?: string }) {
  const classes = useStyles();
  const profile = useSelector(getZelleProfile);
  const { isProfileUnavailable, reloadProfile } = useZelleResources();
  const history = useHistory();
  const { start } = useWorksheet();
  const scan = useRecipientScan();
  // Loaded apart from the profile: if it fails, the customer is notified, and the tiles and the
  // way to the settings remain.
  const [pending] = useMoneyAsync(() => fetchActivity(ZelleActivityTab.All, 'pending'), {
    onError: (error) => notifyError({ message: error, defaultText: say(loadingTexts.activity) }),
  });

  // Gives the worksheet a defined beginning with each arrival, so that nothing of an abandoned
  // payment is taken along. No path is passed, unlike in `begin`, as the customer stays here. The
  // effect event lets the effect use the current `start` without listing it as a dependency, which
  // could run it again in the middle of a visit.
  const beginAnew = useEffectEvent(() => start({ type: ZelleWorksheetType.Send }));
  useEffect(() => beginAnew(), []);
  // Whoever has joined just now can be found, also if that couldn't be read then.
  const readAgain = useEffectEvent(() => profile && !profile.tokens?.length && void reloadProfile());
  // Runs once, on arrival, and only for a profile that is there but has no tokens; one that is
  // still missing is left to whoever loads it. `void` keeps the effect from returning a value,
  // which React would take for a cleanup function.
  useEffect(() => void readAgain(), []);

  /** The native app explains QR codes once, before the camera opens for the first time. */
  const openCamera = async () => {
    // The first time leads to the introduction instead of the camera; `scan` isn't called from
    // here then.
    if (await isIntroSeen(NativeModal.QRCode)) await scan();
    else history.push(ZellePaths.QRFeatureIntroduction);
  };

  // While the answer is awaited this is 0, and the link shows no number; with 3 entries it ends in
  // "(3)".
  const count = pending?.activities?.length ?? 0;
  // A profile at hand comes before the failure flag: if a later reading fails, the tiles stay. The
  // placeholder is left for the time in which neither is known.
  return (
    <ZelleStepContainer
      className="zelle-landing"
      hideActions
      backUrl={zelleEntryPointUrl}
      showRightNavButton={isMobileApp() && Boolean(profile?.zelleQrCodeEnabled)}
      rightNavigationConfig={{
        className: 'zelle-qr-icon',
        ariaLabel: say(landingTexts.settings),
        icon: <Icon icon={QrCode} size="lg" />,
        // The handler's type expects no result, so the promise is dropped explicitly.
        onClick: () => void openCamera(),
      }}
    >
      {profile ? (
        <ZelleLandingTiles />
      ) : isProfileUnavailable ? (
        <LoadFailure text={say(loadingTexts.profile)} onRetry={reloadProfile} />
      ) : (
        <ListPlaceholder />
      )}
      <nav className={classes.bar}>
        <Link to={ZellePaths.Activity}>
          {say(landingTexts.activity)}
          {count > 0 && ` (${count})`}
        </Link>
        <span aria-hidden="true">|</span>
        <Link to={ZellePaths.Settings} aria-label={say(landingTexts.openSettings)}>
          <Icon icon={Settings} />
        </Link>
      </nav>
    </ZelleStepContainer>
  );
}
