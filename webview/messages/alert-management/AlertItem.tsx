/*
 * Draws one alert as a card: a row with its name, class, description and what it watches, a switch
 * unless the alert is mandatory, and a button that folds out the details. The list decides which
 * card is open, through isOpen and onToggleOpen, while the state of the switch lives here. A press
 * changes the switch first, then sends the request, and at the end has the whole list fetched
 * again. The details get the alert with the switch's present state.
 */
import { useState } from 'react';
import { AlertClass, type AlertSetting } from '@/api/alerts';
import { translate } from '@/core/l10n';
import { writeFailureMessage } from '@/core/rest';
import { mediaQueries } from '@/core/theme';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { OpenIndicator } from '@/ui-kit/forms/OpenIndicator';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { Card } from '@/ui-kit/layout/Card';
import { Collapse } from '@/ui-kit/layout/Collapse';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { toggleAlert } from '../state/alertSettingRequests';
import { alertTypeText } from '../state/alertTypeText';
import { AlertDetailsPanel } from './AlertDetailsPanel';
import { alertManagementL10n as texts } from './alertManagementL10n';
import { useAlertManagement } from './AlertManagementContext';
import { alertKey, describeWatched } from './findAlerts';

const useStyles = makeStyles(({ spacing }) => ({
  // With large text the switch stands below the words.
  row: {
    display: 'flex',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing(2),
    padding: spacing(3),
  },
  facts: {
    display: 'grid',
    gap: spacing(1, 3),
    flex: '1 1 8rem',
    minWidth: 0,
    overflowWrap: 'anywhere',
    [mediaQueries.md.min]: { gridTemplateColumns: '35fr 65fr' },
  },
}));

interface AlertItemProps {
  alert: AlertSetting;
  /** The details show. */
  isOpen: boolean;
  onToggleOpen(): void;
}

/** Shows a press of the switch at once; the bank's next list says how it really stands. */
function useAlertSwitch(alert: AlertSetting) {
  const { triggerListRefetch } = useAlertManagement();
  // The state after a press is kept with the alert object it was made for. Once the parent hands
  // over another object, the comparison fails and the alert's own value counts again, with nothing
  // to reset.
  const [changed, setChanged] = useState<{ of: AlertSetting; enabled: boolean }>();
  const [, runOnce] = useSingleRun();
  // Until that list is there, a further press turns back what the last one did.
  const enabled = changed?.of === alert ? changed.enabled : alert.enabled;

  const toggle = async () => {
    const key = alertKey(alert);
    // Shown before the request is sent. For an alert that is on, enabled is true here, so the
    // switch shows false while the request below carries true, the state before the press.
    setChanged({ of: alert, enabled: !enabled });
    try {
      const answer = await toggleAlert({ ...alert, enabled });
      // The message goes by what the answer says, not by what the press was meant to do.
      const [state, message] = answer.enabled
        ? ['enabled', texts.toggleEnabledSuccess]
        : ['disabled', texts.toggleDisabledSuccess];
      notifySuccess({ id: `success-${state}-${key}`, message: translate(message) });
    } catch (error) {
      // This function still holds the value from before the press, so a switch that went from on
      // to off goes back to on.
      setChanged({ of: alert, enabled });
      notifyError({ id: `error-${key}`, message: writeFailureMessage(error, translate(texts.place)) });
    }
    // Runs after a failure too, so the list is read again whichever way the request ended.
    triggerListRefetch();
  };
  return { enabled, toggle: () => runOnce(toggle) };
}

/** One alert: what it is, whether it comes, and its details when they are asked for. */
export function AlertItem({ alert, isOpen, onToggleOpen }: AlertItemProps) {
  const styles = useStyles();
  // The switch and the details button have the same labels on every card; this id ties both to the
  // alert's name.
  const nameId = useUniqueId('alert');
  const { enabled, toggle } = useAlertSwitch(alert);
  // Empty when the alert has neither an account nor a category; the line below the description is
  // then left out.
  const watched = describeWatched(alert);
  return (
    <li className="alert-item">
      <Card noGutters className={cx(isOpen && 'open')}>
        <div className={styles.row}>
          <div className={styles.facts}>
            <div>
              <Text as="p" weight="bold" id={nameId}>
                {alertTypeText(alert.alertType)}
              </Text>
              <SecondaryText as="p">{translate(texts.alertClass(alert.alertClass))}</SecondaryText>
            </div>
            <div>
              <Text as="p">{alert.description}</Text>
              {watched && <SecondaryText as="p">{watched}</SecondaryText>}
            </div>
          </div>
          {alert.alertClass !== AlertClass.Mandatory && (
            <Toggle aria-label={translate(texts.toggleLabel)} aria-describedby={nameId} checked={enabled} onChange={toggle} />
          )}
          <TextButton
            className={cx('expand-alert-details-btn', isOpen && 'expanded')}
            aria-label={translate(texts.expandBtnLabel)}
            aria-describedby={nameId}
            aria-expanded={isOpen}
            onClick={onToggleOpen}
          >
            <OpenIndicator isOpen={isOpen} />
          </TextButton>
        </div>
        <Collapse isOpen={isOpen} unmountOnClose>
          <AlertDetailsPanel alert={{ ...alert, enabled }} />
        </Collapse>
      </Card>
    </li>
  );
}
