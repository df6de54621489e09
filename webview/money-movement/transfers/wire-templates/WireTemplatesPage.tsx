/*
 * Lays out the page of saved wire templates, with the list on one side and the tools on the other.
 * A single load feeds both: its answer fills the list and also decides whether a template may be
 * created. The reload function goes to the wire and create widgets and down to the items, so that
 * what they change is read back from the bank. The page's texts are a bundle of their own, and
 * apart from a failure screen nothing is drawn without them.
 */
import { FileText } from 'lucide-react';
import { useEffect, useState, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { WireTemplate, WireTemplateList as WireTemplateAnswer } from '@/api/money-movement';
import type { RootState } from '@/core/global';
import { hasTranslations, L10nBundle, useL10nBundle } from '@/core/l10n';
import { hasPermission } from '@/core/settings';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { LoadingFailed } from '@/ui-kit/overlays/LoadingFailed';
import { setDocumentTitle } from '@/ui-kit/pages/documentTitle';
import { QuickActions } from '@/ui-kit/tools/QuickActions';
import { QuickActionsPage } from '@/ui-kit/tools/quickActionsTexts';
import { filterToolWidgets, ToolWidgetId, TransfersToolGroup } from '@/ui-kit/tools/toolWidgets';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { AddRecipientType } from '../../model/enumerations';
import { TransferPermission } from '../../model/transferDisplay';
import { AddRecipientWidget } from '../../recipients/add/AddRecipientWidget';
import { fetchWireTemplates } from '../../services/wireTemplateServices';
import { canAddRecipient } from '../../state/recipientOffers';
import { wireTemplateTexts as texts } from '../../texts/wireTemplateTexts';
import { ToolColumn } from '../tiles/ToolColumn';
import { WireTransferWidget } from '../tiles/WireTransferWidget';
import { CreateWireTemplateWidget } from './CreateWireTemplateWidget';
import { WireTemplateItem } from './WireTemplateItem';

interface WireTemplateListProps {
  /**
   * Undefined until the first answer has arrived.
   */
  templatesData?: WireTemplateAnswer;
  error: unknown;
  refetchWireTemplates(): Promise<unknown>;
  /** The way on while there are none. */
  emptyAction: ReactNode;
}

/**
 * A failure comes before everything else, even before templates from an earlier load. An empty
 * list then has two texts: one for customers who have wire recipients but no template, and one for
 * those without recipients, which also serves when the answer has no `meta`.
 */
function WireTemplateList({ templatesData, error, refetchWireTemplates, emptyAction }: WireTemplateListProps) {
  // Kept in the list rather than in the items, so at most one template is open at a time.
  const [selected, setSelected] = useState<WireTemplate['id']>();
  if (error !== undefined) return <LoadFailure error={error} onRetry={refetchWireTemplates} />;
  const { wireTemplates = [], meta } = templatesData ?? {};
  if (!wireTemplates.length) {
    return (
      <MessagePanel icon={FileText} text={meta?.hasWireRecipients ? texts.noTemplates() : texts.noRecipients()}>
        {emptyAction}
      </MessagePanel>
    );
  }
  // Choosing the open template closes it: with 5 selected, 5 leads to undefined, while 7 moves the
  // selection to 7.
  return wireTemplates.map((template) => (
    <WireTemplateItem
      key={template.id}
      className="wire-template mb-4"
      template={template}
      isTemplateSelected={template.id === selected}
      onTemplateSelect={(id) => setSelected(id === selected ? undefined : id)}
      refetchWireTemplates={refetchWireTemplates}
    />
  ));
}

/** Saved wires, and what one can do with them. */
export default function WireTemplatesPage() {
  const isReady = useL10nBundle(L10nBundle.WireTemplates);
  // Ready only means that the attempt to load the bundle is over. Ready without translations is a
  // failure and leads to LoadingFailed below.
  const hasTexts = isReady && hasTranslations(L10nBundle.WireTemplates);
  // Starts without waiting for the texts, so the two loads run side by side.
  const [templates, { isLoading, error }, reload] = useAsync(fetchWireTemplates);
  const canAddAccount = useSelector((state: RootState) => canAddRecipient(state, AddRecipientType.Transfers));
  const isMobile = useIsMobile();
  // The title is itself one of the texts, so it is set only after they have arrived.
  useEffect(() => {
    if (hasTexts) setDocumentTitle(texts.pageTitle());
  }, [hasTexts]);
  // These returns must stay below the hooks, which React needs to run in the same order on every
  // render.
  if (!isReady) return null;
  if (!hasTexts) return <LoadingFailed />;

  // Stays falsy until the templates have been read, so the create tool and the button in the empty
  // list appear only after that.
  const canCreate = hasPermission(TransferPermission.CreateWireTemplate) && templates?.meta?.hasWireRecipients;
  // A tool that the customer may not use stands in this array as a falsy value instead of an
  // element.
  const tools = filterToolWidgets(TransfersToolGroup.WireTransferTemplates, [
    canAddAccount && <AddRecipientWidget key={ToolWidgetId.AddTransferAccount} type={AddRecipientType.Transfers} />,
    hasPermission('money-movement.wire.create') && <WireTransferWidget key={ToolWidgetId.MakeWireTransfer} reloadTemplates={() => void reload()} />,
    canCreate && <CreateWireTemplateWidget key={ToolWidgetId.CreateWireTemplate} onChanged={() => void reload()} />,
  ]);
  // The placeholder is for the first load only. During a reload the list stays as long as a former
  // answer is held, which keeps the selected item and its open drawer mounted. On a phone the
  // right column is left out, and the tools remain reachable through QuickActions.
  return (
    <div className="wire-templates-page">
      <PageHeading text={texts.heading()} />
      <SplitLayout mobileTitle={texts.heading()}>
        <SplitLayout.LeftColumn>
          <QuickActions page={QuickActionsPage.WireTemplates}>{tools}</QuickActions>
          {isLoading && !templates ? (
            <ListPlaceholder />
          ) : (
            <WireTemplateList
              templatesData={templates}
              error={error}
              refetchWireTemplates={reload}
              emptyAction={canCreate && <CreateWireTemplateWidget asButton onChanged={() => void reload()} />}
            />
          )}
        </SplitLayout.LeftColumn>
        {!isMobile && (
          <SplitLayout.RightColumn>
            <ToolColumn title={texts.toolsHeading()}>{tools}</ToolColumn>
          </SplitLayout.RightColumn>
        )}
      </SplitLayout>
    </div>
  );
}
