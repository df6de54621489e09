import { useState, type ReactElement } from 'react';
import type { P2PCompany } from '@/api/external-redirect';
import { isMobileApp, requestNative } from '@/core/bridge';
import { useHistory } from '@/core/router';
import { getCompanyAttribute, hasPermission } from '@/core/settings';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { notifyError } from '@/ui-kit/notifications';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { cx } from '@/ui-kit/style';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { ChoiceModal } from '@/ui-kit/widgets/ChoiceModal';
import {
  ExternalTransferType,
  fetchP2PCompanies,
  requestCharterRedirect,
  requestExternalRedirect,
} from '../services/partnerTransfers';
import { launchPartner } from './launchPartner';
import { externalTransferL10n } from './externalTransferTexts';

interface ExternalTransferTileProps {
  type: ExternalTransferType;
  icon: ReactElement;
  /** Where the bank's own pages for payments to people lead back to. */
  goBack?: string;
  className?: string;
}

const openNativeModal = (href: string) => void requestNative('openZelleModal', { href });

interface MultiCharterModalProps {
  closeModal(): void;
  options: P2PCompany[];
  onChoose(company: P2PCompany, isWanted: () => boolean): Promise<boolean>;
}

const MultiCharterModal = ({ closeModal, options, onChoose }: MultiCharterModalProps) => (
  <ChoiceModal<P2PCompany>
    {...externalTransferL10n.companies}
    isOpen={options.length > 0}
    onClose={closeModal}
    options={options}
    optionLabel="name"
    onChoose={onChoose}
  />
);

export function ExternalTransferTile({ type, icon, goBack = '', className }: ExternalTransferTileProps) {
  const history = useHistory();
  const [isLoading, run] = useSingleRun();
  const isShown = useIsShown();
  const [companies, setCompanies] = useState<P2PCompany[]>([]);

  const close = () => {
    if (isMobileApp()) void requestNative('closeZelleModal');
    setCompanies([]);
  };
  const launch = { type, icon, isWanted: isShown, onClosed: close };
  const launchCharterRedirect = ({ companyId }: P2PCompany, isWanted = isShown) =>
    launchPartner({ ...launch, isWanted: () => isShown() && isWanted() }, () => requestCharterRedirect(companyId));

  const payPeople = async () => {
    if (hasPermission('money-movement.zelle.create')) {
      if (isMobileApp()) openNativeModal('zelle');
      else history.push(`/zelle?goBack=${goBack}`);
      return undefined;
    }
    if (isMobileApp() && hasPermission('money-movement.zelle-sso-mobile.create')) {
      const { redirectUrl } = await requestExternalRedirect(type);
      if (isShown()) openNativeModal(typeof redirectUrl === 'string' ? redirectUrl : redirectUrl.url);
      return undefined;
    }
    if (getCompanyAttribute('moneyMovement.p2p.adapter.selected') === 'fisSsoZelleAdapter') {
      const options = await fetchP2PCompanies();
      if (options.length > 1) return setCompanies(options);
      if (options[0]) return launchCharterRedirect(options[0]);
    }
    return launchPartner(launch);
  };

  const start = async () => {
    try {
      await (type === ExternalTransferType.P2P ? payPeople() : launchPartner(launch));
    } catch (error) {
      notifyError({ message: error });
    }
  };

  return (
    <>
      <ActionTile
        className={cx(`${type}-transfer-widget`, className)}
        title={externalTransferL10n[type].launch}
        disabled={isLoading}
        icon={isLoading ? <CircularProgress size={28} className="external-transfer-widget-loading-icon" /> : icon}
        onClick={() => run(start)}
      />
      <MultiCharterModal closeModal={close} options={companies} onChoose={launchCharterRedirect} />
    </>
  );
}
