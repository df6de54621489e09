import { MxWidgetApi } from '@/api/mx-widget';
import { translate } from '@/core/l10n';
import { createApiClient } from '@/core/rest';
import { useLocation } from '@/core/router';
import { getParsedUserAttribute } from '@/core/session';
import { CardStatus } from '@/core/settings';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Container } from '@/ui-kit/layout/Container';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { IFrame } from '@/ui-kit/overlays/IFrame';
import { AggregationLoading } from '@/ui-kit/pages/AggregationLoading';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { wellnessText } from '../financialWellnessTexts';
import { WellnessTexts } from '../WellnessTexts';

const api = createApiClient(MxWidgetApi);

const HEIGHT = 700;

const money = { widget: 'MASTER_WIDGET', header: financialWellnessL10n.mx.moneyMapTitle, title: 'mxMoneyMapTitle' } as const;
const pulse = { widget: 'PULSE_WIDGET', header: financialWellnessL10n.mx.pulseTitle, title: 'mxPulseTitle' } as const;

function MxWidget({ widget, header, title: titleName }: typeof money | typeof pulse) {
  const [url, { isLoading }, reload] = useAsync(async () => (await api.requestWidget(widget)).data.url);
  const isEnrolled = getParsedUserAttribute('mxEnrollmentStatus') === CardStatus.Active;
  const title = wellnessText(titleName);
  usePageTitle(title);
  if (isLoading) return <AggregationLoading />;
  return (
    <div className="financial-wellness-mx">
      <PageHeader desktop={false} title={header} titleTag="h1" />
      <Container className="pt-4 pt-md-0 pb-4">
        <PageHeading text={title} leftPadding={0} rightPadding={0} />
        {!isEnrolled && <MessagePanel text={financialWellnessL10n.mx.notEnrolled} />}
        {isEnrolled && !url && (
          <LoadFailure
            isWholePage
            title={translate('common.errorBoundary.title')}
            text={wellnessText('mxWidgetError', { widgetName: title })}
            onRetry={reload}
          />
        )}
        {isEnrolled && url && (
          <div className="mx-iframe" style={{ height: HEIGHT }}>
            <IFrame id="mx-frame" url={url} title={title} height={HEIGHT} width="100%" scrolling disableContainerScroll />
          </div>
        )}
      </Container>
    </div>
  );
}

/** The money map and the pulse, which another service draws. */
export default function MxWidgetPage() {
  const { pathname } = useLocation();
  const page = pathname.split('/')[2]?.includes('money-map') ? money : pulse;
  return (
    <WellnessTexts>
      <MxWidget key={page.widget} {...page} />
    </WellnessTexts>
  );
}
