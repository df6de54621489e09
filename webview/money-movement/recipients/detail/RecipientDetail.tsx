import { history } from '@/core/router';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { RecipientDetailCard, type RecipientDetailProps } from './RecipientDetailCard';
import { RecipientWidgets } from './RecipientWidgets';

export function RecipientDetail(props: RecipientDetailProps) {
  const { name = '', nickname } = props.recipient;
  const title = nickname ? `${name} - (${nickname})` : name;
  return (
    <div className="recipient-detail">
      <PageHeader title={title} titleTag="h1" onBack={history.goBack} />
      <PageHeading text={title} />
      <SplitLayout>
        <SplitLayout.LeftColumn white={false}>
          <RecipientDetailCard {...props} />
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          <RecipientWidgets {...props} />
        </SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}
