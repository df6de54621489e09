import type { ReactElement } from 'react';
import { ExternalLaunchMode, type ExternalLaunchCheck } from '@/api/external-redirect';
import { isMobileApp } from '@/core/bridge';
import { redirectTexts } from '@/core/l10n';
import { Button } from '@/ui-kit/buttons/Button';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { ExternalRedirectFrame } from '@/ui-kit/overlays/ExternalRedirectFrame';
import { RedirectModal } from '@/ui-kit/overlays/RedirectModal';
import { cx, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import type { ExternalTransferType, ExternalTransferVisit } from '../services/partnerTransfers';
import { externalTransferL10n } from './externalTransferTexts';

interface ExternalTransferDrawerProps {
  done(): void;
  type: ExternalTransferType;
  icon: ReactElement;
  meta: ExternalLaunchCheck;
  externalRedirect: ExternalTransferVisit;
}

const column = styleClass({ display: 'flex', flexDirection: 'column', height: '100%' });
const frame = styleClass({ flex: '1 1 auto', minHeight: 0 });
const end = styleClass({ padding: '1rem', textAlign: 'center' });

/** The partner's own pages: in a frame where there is room, otherwise in a window of their own. */
export function ExternalTransferDrawer({ done, type, icon, meta, externalRedirect }: ExternalTransferDrawerProps) {
  const isMobile = useIsMobile();
  const { redirect, redirectUrl } = externalRedirect;
  const texts = externalTransferL10n[type];
  const isFramed = meta.target === ExternalLaunchMode.Iframe && !isMobile && !isMobileApp();
  // Opened by hand, a form's address knows nothing of the customer.
  const externalLink = typeof redirectUrl === 'string' ? redirectUrl : undefined;
  return (
    <div className={cx(`${type}-transfer-drawer`, column)}>
      <DrawerHeader className={`${type}-transfer-drawer-header`} icon={icon} title={texts.launch} />
      {meta.errorMessage && <Text className={cx('error-message', end)}>{meta.errorMessage}</Text>}
      {!meta.errorMessage && isFramed && (
        <div className={frame}>
          <ExternalRedirectFrame
            title={texts.launch}
            redirect={redirect}
            height="100%"
            width="100%"
            scrolling
            disableContainerScroll
          />
        </div>
      )}
      {!meta.errorMessage && !isFramed && (
        <RedirectModal
          redirectUrl={typeof redirectUrl === 'string' ? redirectUrl : { ...redirectUrl, timer: redirect.timer }}
          timerInSeconds={redirect.timer}
          title={texts.redirectTitle}
          text={texts.redirectText}
          errorTitle={redirectTexts.errorTitle()}
          errorText={redirectTexts.errorText({ externalLink })}
          confirmText={redirectTexts.confirm()}
          cancelText={redirectTexts.close()}
          onClose={done}
        />
      )}
      <div className={end}>
        <Button color="primary" className="done-btn" onClick={done}>
          {texts.close}
        </Button>
      </div>
    </div>
  );
}
