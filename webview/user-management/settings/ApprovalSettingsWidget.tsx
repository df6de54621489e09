/*
 * An expandable card in which a company's approval requirements are switched on and off.
 * ApprovalSettingsWidget loads the settings, saves each change and passes one list down through
 * ApprovalSettingsList to the single toggles. The toggles hold no state; they move when a new list
 * arrives from a save or a reload. After a failed save the local result is dropped and the
 * settings are read again, so the card goes back to what the server reports.
 */
import { useId, useState } from 'react';
import type { ApprovalSetting } from '@/api/user-management';
import { mayHaveActed } from '@/core/rest';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { Divider } from '@/ui-kit/layout/Divider';
import { ExpandableCard } from '@/ui-kit/lists/ExpandableCard';
import { destroyNotifications, notifyError, ToastType } from '@/ui-kit/notifications';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { ExpandableCardBody } from '@/ui-kit/widgets/ExpandableCardBody';
import { ExpandableCardHeader } from '@/ui-kit/widgets/ExpandableCardHeader';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { userManagementL10n } from '../userTexts';
import { fetchApprovalSettings, groupSettings, requireApproval } from './approvalSettings';

const texts = userManagementL10n.widgets.userApprovals;

const row = styleClass({ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: '0.25rem', minHeight: '3rem', padding: '0.25rem 0' });

interface ApprovalSettingToggleProps {
  setting: ApprovalSetting;
  disabled: boolean;
  onChange(setting: ApprovalSetting, required: boolean): void;
}

function ApprovalSettingToggle({ setting, disabled, onChange }: ApprovalSettingToggleProps) {
  // While approvals of this type are pending, its toggle is locked and a note says so, whatever
  // the list's own disabled flag is.
  const { displayText, hasPendingApprovals = false, required } = setting;
  // Ties the toggle to the text beside it, which names it for screen readers, pending note
  // included. useId keeps the id unique for each row.
  const id = useId();
  return (
    <div className={`approval-setting-toggle ${row}`}>
      <div id={id} className="approval-type">
        <Text display="block" className="approval-type-name">
          {displayText}
        </Text>
        {hasPendingApprovals && (
          <Text display="block" size="sm" className="pending-approvals">
            {texts.pendingApprovals}
          </Text>
        )}
      </div>
      <Toggle
        className="toggle-setting"
        aria-labelledby={id}
        checked={required}
        disabled={disabled || hasPendingApprovals}
        onChange={(event) => onChange(setting, event.target.checked)}
      />
    </div>
  );
}

/**
 * Everything a toggle needs except its setting, which the list supplies, so that disabled and
 * onChange pass straight through.
 */
interface ApprovalSettingsListProps extends Omit<ApprovalSettingToggleProps, 'setting'> {
  settings: readonly ApprovalSetting[];
}

function ApprovalSettingsList({ settings, ...toggle }: ApprovalSettingsListProps) {
  if (!settings.length) {
    return (
      <Text as="p" className="no-approval-settings text-center">
        {texts.noApprovalSettings}
      </Text>
    );
  }
  // The divider stands between groups only: three groups get two of them.
  return groupSettings(settings).map(([type, members], index) => (
    <div key={type} className="approval-group">
      {index > 0 && <Divider my={2} />}
      <Heading tag="h3" size="h3">
        {texts.approvalSettingsGroup(type)}
      </Heading>
      {members.map((setting) => (
        <ApprovalSettingToggle key={setting.approvalTypeName} setting={setting} {...toggle} />
      ))}
    </div>
  ));
}

/** What has to wait for a second person at this company, to be switched on and off. */
export function ApprovalSettingsWidget() {
  const [isExpanded, setExpanded] = useState(false);
  const [loaded, { isLoading, error }, reload] = useAsync(fetchApprovalSettings);
  // The list returned by the last successful save, undefined before that and after a failure.
  const [saved, setSaved] = useState<ApprovalSetting[]>();
  // One run covers all the toggles, and isSaving disables the whole list, since each save returns
  // a complete list that replaces the one shown.
  const [isSaving, runOnce] = useSingleRun();
  // A saved list hides the loaded one for as long as it is set, so a reload has no visible effect
  // until saved is cleared.
  const settings = saved ?? loaded;

  const change = ({ approvalTypeName }: ApprovalSetting, required: boolean) =>
    runOnce(async () => {
      // Removes the error of an earlier attempt, so that it is not read as the outcome of this
      // one.
      destroyNotifications(ToastType.Error);
      try {
        // The toggle is not moved ahead of the answer: until this resolves, the old list stays on
        // screen with its switches disabled.
        setSaved(await requireApproval(approvalTypeName, required));
      } catch (failure) {
        // If the request may have reached the bank, the message says that the answer was lost,
        // because calling it a plain failure could be untrue. Otherwise the failure itself is
        // shown.
        notifyError({ message: mayHaveActed(failure) ? texts.lostAnswer : failure, failure });
        // The switches show what holds at the bank, whether it has acted or not.
        setSaved(undefined);
        // Comes after saved is cleared; otherwise the result of an earlier save would cover what
        // is read here.
        await reload();
      }
    });

  // A failed load hides the switches even when an older list is at hand, and offers a retry in
  // their place. The loader shows only while there is no list at all; during a later reload the
  // list stays visible but disabled.
  const hasFailed = error !== undefined;
  return (
    <div className="approval-settings-widget">
      <ExpandableCard
        className="approval-settings-expandable-widget-card"
        clickToToggle
        expanded={isExpanded}
        onExpand={() => setExpanded(!isExpanded)}
      >
        <ExpandableCardHeader>
          <Text weight="bold" className="approval-settings-widget-heading">
            {texts.approvalSettings}
          </Text>
        </ExpandableCardHeader>
        <ExpandableCardBody className="approval-settings-content">
          {!settings && isLoading && <ContentLoader />}
          {hasFailed && (
            <LoadFailure className="approval-settings-widget-error" text={texts.approvalSettingsError} onRetry={reload} />
          )}
          {!hasFailed && settings && (
            <ApprovalSettingsList settings={settings} disabled={isSaving || isLoading} onChange={change} />
          )}
        </ExpandableCardBody>
      </ExpandableCard>
    </div>
  );
}
