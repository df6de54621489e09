/*
 * Leads the customer to the site for opening an account, from a tile or from a card with a button.
 * Both call `open`, which fetches the target and then branches on its type: a plain address is
 * opened directly, while an object is kept in `form` and drawn as a redirect modal. Clearing
 * `form` removes the modal.
 */
import { CirclePlus } from 'lucide-react';
import { useState } from 'react';
import { redirectTexts } from '@/core/l10n';
import type { RedirectTarget } from '@/core/rest';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { Card } from '@/ui-kit/layout/Card';
import { openAfterWait } from '@/ui-kit/overlays/offerBlockedPage';
import { RedirectModal } from '@/ui-kit/overlays/RedirectModal';
import { styleClass, useAppTheme } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { WidgetCard } from '@/ui-kit/widgets/WidgetCard';
import { fetchOpenAccountRedirect } from '../../state/redirectRequests';
import { accountWidgetTexts } from './widgetTexts';

const row = styleClass({ display: 'flex', alignItems: 'center', gap: '1rem' });

/** Leads to the site where accounts are opened: a tile, or with `inline` a text with a button. */
export function OpenNewAccountWidget({ inline = false }: { inline?: boolean }) {
  const { images } = useAppTheme();
  // Holds the object kind of target only; the type leaves out strings, which never get here. While
  // it is undefined there is no modal.
  const [form, setForm] = useState<Exclude<RedirectTarget, string>>();
  const [, run] = useSingleRun();
  const isShown = useIsShown();
  const forget = () => setForm(undefined);
  const { widgetTitle, mobileDescriptionText } = accountWidgetTexts.openAccount;

  // The tile wraps this in `run`, while the inline button hands it to `AsyncButton` as it is. A
  // failed fetch isn't caught here, so the rejection passes on to whichever of them called.
  const open = async () => {
    const target = await fetchOpenAccountRedirect();
    if (typeof target !== 'string') return setForm(target);
    // Asked after the fetch, so that no page opens for a customer who has left this one meanwhile.
    if (isShown()) openAfterWait(target);
    return undefined;
  };

  // Without a badge in the theme this is falsy: the tile then falls back to the plus icon, and the
  // inline card shows no picture. The empty `alt` marks it as decoration for screen readers.
  const badge = images.newAccountBadge && (
    <img className="new-account-image" src={images.newAccountBadge} alt="" width={inline ? 56 : 28} height={inline ? 56 : 28} />
  );
  return (
    <>
      {inline ? (
        <Card className="open-account-inline-widget" contentClass={row}>
          <div className="open-account-inline-widget-content flex-grow-1">
            <Text as="p" mb={2} className="open-account-inline-widget-text">
              {mobileDescriptionText}
            </Text>
            <AsyncButton block color="callToAction" className="open-account-inline-widget-btn" onClick={open}>
              {widgetTitle}
            </AsyncButton>
          </div>
          {badge}
        </Card>
      ) : (
        <WidgetCard
          className="open-account-widget"
          icon={badge || <CirclePlus size="1em" className="plus-icon" aria-hidden />}
          title={widgetTitle}
          hoverable
          onClick={() => run(open)}
        />
      )}
      {form && (
        <RedirectModal
          redirectUrl={form}
          title={redirectTexts.title()}
          text={redirectTexts.text()}
          errorTitle={redirectTexts.errorTitle()}
          errorText={redirectTexts.errorText({ externalLink: form.url })}
          confirmText={redirectTexts.confirm()}
          cancelText={redirectTexts.close()}
          onClose={forget}
          // The next press has to count down again, also to the same form.
          onBlocked={forget}
        />
      )}
    </>
  );
}
