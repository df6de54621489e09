/*
 * Shows the answers to common questions in one of two ways. If the bank has set a URL for them,
 * that site opens by itself and the page only explains this and offers the link again. Otherwise
 * the page draws the bank's own text, with ways to reach support and, if set up, a demo. Both ways
 * hand their parts to `SelfServicePage` as functions, which loads the texts and decides when to
 * draw them.
 */
import { CirclePlay, Mail, Phone } from 'lucide-react';
import { useEffect } from 'react';
import { openExternalUrl, openLink, useSystemSetting } from '@/core/browser';
import { translate } from '@/core/l10n';
import { ExternalLink } from '@/ui-kit/buttons/ExternalLink';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Card } from '@/ui-kit/layout/Card';
import { SectionHeader } from '@/ui-kit/layout/SectionHeader';
import { SafeHtml } from '@/ui-kit/text/SafeHtml';
import { QuickActions } from '@/ui-kit/tools/QuickActions';
import { QuickActionsPage } from '@/ui-kit/tools/quickActionsTexts';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { FeatureRedirectRoute } from '../FeatureRedirectRoute';
import { SelfServicePage } from './SelfServicePage';
import { faqContent, faqTexts, faqWidgetTexts } from './selfServiceTexts';

const page = { title: 'nav.self-service.faq', className: 'self-service-faq' };

/** The bank keeps its answers on a site of its own, which opens beside the application. */
function OutsideFaq({ url }: { url: string }) {
  // Opens the site once the page is mounted, and again if the URL changes. `void` drops the
  // result, which React would otherwise take for a cleanup function. The link below remains for a
  // browser that blocks the window.
  useEffect(() => void openExternalUrl(url), [url]);
  return (
    <SelfServicePage
      {...page}
      content={() => (
        <>
          <p>{faqTexts.external()}</p>
          <ExternalLink to={url} target="_blank">
            {translate(page.title)}
          </ExternalLink>
        </>
      )}
    />
  );
}

/**
 * A component of its own, so that its hooks run only when the bank has no outside site.
 */
function OwnFaq() {
  const isMobile = useIsMobile();
  const phone = useSystemSetting('self-service.support.contact.phoneNumber');
  const email = useSystemSetting('self-service.support.contact.email');
  const isTourEnabled = useSystemSetting<unknown>('self-service.feature.tour.enabled');
  const tutorial = useSystemSetting('self-service.feature.tour.tutorial.url');
  // Decides about everything that concerns the demo: the tiles, their heading and the redirect
  // route. The tour must be enabled and have a URL; if either is missing, none of them is drawn,
  // and no tile leads to a redirect that isn't there.
  const demoUrl = isTourEnabled ? tutorial : undefined;

  // Drawn among the tools and again in the side column. It leads to a path within the application,
  // not straight to the demo, so that the redirect can announce itself first.
  const demoTile = () => (
    <ActionTile
      color="callToAction"
      icon={<CirclePlay aria-hidden />}
      title={faqWidgetTexts.demo()}
      to="/self-service/faq/redirect/demo"
    />
  );
  const tools = () => (
    <QuickActions page={QuickActionsPage.Faq} className="mx-0 mt-0">
      {demoUrl && demoTile()}
      {phone && (
        <ActionTile icon={<Phone aria-hidden />} title={faqWidgetTexts.call()} onClick={() => openLink(`tel:${phone}`, '_self')} />
      )}
      {email && (
        <ActionTile icon={<Mail aria-hidden />} title={faqWidgetTexts.email()} onClick={() => openLink(`mailto:${email}`, '_self')} />
      )}
    </QuickActions>
  );
  // The margin above the support heading is needed only when the demo stands over it.
  const side = () => (
    <>
      {demoUrl && (
        <>
          <SectionHeader tag="h2">{faqWidgetTexts.header()}</SectionHeader>
          {demoTile()}
        </>
      )}
      <SectionHeader tag="h2" className={demoUrl && 'mt-4'}>
        {faqTexts.customerSupport()}
      </SectionHeader>
      <Card>
        {phone && (
          <ExternalLink to={`tel:${phone}`} className="phone-number-link d-block py-2">
            {phone}
          </ExternalLink>
        )}
        {email && (
          <ExternalLink to={`mailto:${email}`} className="email-address-link d-block py-2">
            {faqTexts.email()}
          </ExternalLink>
        )}
      </Card>
    </>
  );

  // The redirect route stands beside the page, not in its content, so it does not wait for the
  // texts. The side column needs a wide screen and a phone number or an address: a demo alone does
  // not open it, as the tools already offer that.
  return (
    <>
      {demoUrl && (
        <FeatureRedirectRoute
          feature="demo"
          fetchRedirect={() => Promise.resolve(demoUrl)}
          title={faqTexts.demoRedirectTitle()}
          text={faqTexts.demoRedirectText()}
          trapFocus={false}
        />
      )}
      <SelfServicePage
        {...page}
        tools={tools}
        side={!isMobile && (phone || email) ? side : undefined}
        content={() => <SafeHtml tag="div" html={faqContent()} />}
      />
    </>
  );
}

/** Answers to what customers often ask. */
export default function SelfServiceFaqPage() {
  const url = useSystemSetting('self-service.url');
  return url ? <OutsideFaq url={url} /> : <OwnFaq />;
}
