/*
 * Loads the quiet time and shows it as a tile, a collapsible card or a drawer, depending on
 * whether it is set up and on the screen size. The widget holds the value: the fetched one, until
 * the switch or the form passes a newer one to `setQuietTime`. The switch changes it by following
 * a link that came with the value, and the answer brings the links for the next change. The form
 * and the settings each have their own drawer state, so one can close while the other opens.
 */
import { useState } from 'react';
import { Moon } from 'lucide-react';
import type { QuietTime } from '@/api/alerts';
import { translate } from '@/core/l10n';
import { followLink, mayHaveActed, writeFailureMessage } from '@/core/rest';
import { Button } from '@/ui-kit/buttons/Button';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { CollapsibleWidget } from '@/ui-kit/widgets/CollapsibleWidget';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { fetchQuietTime } from '../../state/alertSettingRequests';
import { alertManagementL10n } from '../alertManagementL10n';
import { QuietTimeFormDrawer } from './QuietTimeForm';
import { ToolDrawer } from './ToolDrawer';
import { useNestedDrawer } from './useNestedDrawer';

const texts = alertManagementL10n.quietTime;

const row = styleClass({ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: '1rem' });
const label = styleClass({ display: 'flex', alignItems: 'center', gap: '0.5rem' });

interface QuietTimeSettingsProps {
  quietTime: QuietTime;
  /**
   * Replaces the whole value held by the widget, links included.
   */
  setQuietTime(quietTime: QuietTime): void;
  /**
   * Offered only while the quiet time is enabled.
   */
  onEdit(): void;
}

/** The times that are set, and whether they hold. */
function QuietTimeSettings({ quietTime, setQuietTime, onEdit }: QuietTimeSettingsProps) {
  const [isSending, runOnce] = useSingleRun();
  const { startTime, endTime, timeZone, enabled, links } = quietTime;
  const { enable, disable } = links;
  const toggle = async () => {
    try {
      // Follows `disable` while enabled and `enable` otherwise. The assertions hold because the
      // switch is disabled unless both links are there. Nothing is changed ahead of the answer, so
      // after a failure the switch still shows the old state.
      setQuietTime(await followLink<QuietTime>(enabled ? disable! : enable!));
      notifySuccess(translate(texts.success));
    } catch (error) {
      notifyError({ message: writeFailureMessage(error, translate(texts.widgetTitle)) });
      // Where the failed request may still have taken effect, the value is read again so that the
      // switch shows what holds now. If that fails too, the old value stays and no second message
      // appears.
      if (mayHaveActed(error)) await fetchQuietTime().then(setQuietTime, () => {});
    }
  };
  return (
    <div className="quiet-time-settings">
      <div className={row}>
        <div>
          <Text as="p">{translate(texts.time, { startTime, endTime })}</Text>
          <SecondaryText as="p">{timeZone}</SecondaryText>
        </div>
        <label htmlFor="quietTimeToggle" className={`quiet-time-toggle ${label}`}>
          <span aria-hidden>{translate(enabled ? texts.enabled : texts.disabled)}</span>
          <Toggle
            id="quietTimeToggle"
            aria-label={translate(texts.descriptiveTime, { startTime, endTime, timeZone })}
            checked={enabled}
            disabled={!enable || !disable || isSending}
            onChange={() => runOnce(toggle)}
          />
        </label>
      </div>
      {enabled && (
        <Button text color="callToAction" className="quiet-time-edit-btn" aria-label={translate(texts.editBtnLabel)} onClick={onEdit}>
          {translate(texts.editBtn)}
        </Button>
      )}
    </div>
  );
}

/** When alerts should not disturb: shown in place once it is set up, on phones in a drawer. */
export function QuietTimeWidget() {
  const isMobile = useIsMobile();
  const [fetched, { error, isLoading }, reload] = useAsync(fetchQuietTime);
  // Stays undefined until something is switched or saved; from then on it hides the fetched value.
  const [changed, setQuietTime] = useState<QuietTime>();
  const [isExpanded, setExpanded] = useState(true);
  const form = useNestedDrawer();
  const settings = useNestedDrawer();

  const quietTime = changed ?? fetched;
  // A loaded value without a start time counts as not set up, which sends the tile to the form
  // instead of the settings.
  const isSetUp = Boolean(quietTime?.startTime);
  const tile = { icon: <Moon aria-hidden />, title: translate(texts.widgetTitle) };
  if (!quietTime) {
    // Without knowing what is set, nobody is invited to set it up anew.
    const hasFailed = Boolean(error) && !isLoading;
    // While loading, the tile is disabled under its usual title. After a failure it says so, and a
    // click loads again.
    return (
      <ActionTile
        {...tile}
        className="quiet-time-widget"
        title={hasFailed ? translate(texts.unknown) : tile.title}
        disabled={!hasFailed}
        onClick={() => reload()}
      />
    );
  }

  // Shown in the card or in the drawer; both work on the same value.
  const details = <QuietTimeSettings {...{ quietTime, setQuietTime }} onEdit={form.open} />;
  return (
    <>
      {isSetUp && !isMobile ? (
        <CollapsibleWidget
          {...tile}
          className="quiet-time-widget quiet-time-expandable-widget-card"
          expanded={isExpanded}
          onExpand={() => setExpanded(!isExpanded)}
        >
          {details}
        </CollapsibleWidget>
      ) : (
        <ActionTile {...tile} className="quiet-time-widget quiet-time-widget-card" onClick={isSetUp ? settings.open : form.open} />
      )}
      <ToolDrawer
        {...tile}
        className="quiet-time-widget-drawer"
        tool="quiet-time"
        contentClassName="quiet-time-mobile-widget"
        isOpen={settings.isOpen}
        onClose={settings.close}
      >
        {isSetUp && details}
      </ToolDrawer>
      <QuietTimeFormDrawer
        {...{ quietTime, setQuietTime }}
        isOpen={form.isOpen}
        done={form.close}
        // Phones show what was set, and its switch, in a drawer only.
        onSaved={isMobile ? settings.open : undefined}
      />
    </>
  );
}
