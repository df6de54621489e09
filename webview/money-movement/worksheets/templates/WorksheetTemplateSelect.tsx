/*
 * Lets the customer switch between the templates and the batches of all payees of a kind. A choice
 * goes to the slice as `templateSelected`, for which the workers load the details. If the batch
 * has unsaved changes, the choice is first held in `wanted` while a dialog asks, and it is
 * dispatched only on confirmation.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { WorksheetTemplate } from '@/api/money-movement';
import { dispatch } from '@/core/global';
import { commonTexts } from '@/core/l10n/catalogs';
import { sameId } from '@/ui-kit/forms/sameId';
import { Select } from '@/ui-kit/forms/Select';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { worksheetLineL10n } from '../../texts/worksheetLineTexts';
import { getTemplateGroup, getTemplateName } from '../model/worksheetKinds';
import type { WorksheetView } from '../model/worksheetView';
import { WorksheetActions, WorksheetSelectors } from '../state/worksheetsSlice';

/**
 * Batches of a whole kind have no id, so their transfer method and destination type serve as the
 * key. A template with id 12 gets "12", whether the id is a number or a string.
 */
const keyOf = ({ id, transferMethod, destinationType }: WorksheetTemplate) => String(id ?? `${transferMethod} ${destinationType}`);

/**
 * For a batch without an id the template must lack one too. Otherwise a saved template of the same
 * kind could be shown as the current one.
 */
const isOf = ({ id, provider, destinationType }: WorksheetView) => (template: WorksheetTemplate): boolean =>
  id === undefined
    ? template.id === undefined && template.transferMethod === provider?.transferMethod && template.destinationType === destinationType
    : sameId(template.id, id);

interface WorksheetTemplateSelectProps {
  templates: readonly WorksheetTemplate[];
  worksheet: WorksheetView;
  /** Chosen, and not there yet. */
  awaited?: WorksheetTemplate;
}

/** Whom to pay: all payees of a kind, or those of a template. What has been entered isn't dropped without asking. */
export function WorksheetTemplateSelect({ templates, worksheet, awaited }: WorksheetTemplateSelectProps) {
  const hasChanged = useSelector(WorksheetSelectors.hasWorksheetChanged);
  const [wanted, setWanted] = useState<WorksheetTemplate>();
  // The awaited template goes first, because `worksheet` is still the former batch until the new
  // one has arrived.
  const current = awaited ?? templates.find(isOf(worksheet));
  const select = (template: WorksheetTemplate) => {
    setWanted(undefined);
    dispatch(WorksheetActions.templateSelected(template));
  };
  return (
    <>
      <Select<WorksheetTemplate>
        id="worksheetTemplate"
        label={worksheetLineL10n.templateLabel}
        options={templates}
        fieldValue={keyOf}
        optionLabel={getTemplateName}
        optionDisabled={({ status }) => status === 'APPROVAL'}
        groupBy={getTemplateGroup}
        value={current ?? null}
        onChange={(template) => {
          // Choosing the current entry again must not load the batch anew, which would drop what
          // was typed.
          if (!template || template === current) return;
          // While a chosen template is on its way, leaving the former batch is already settled, so
          // another choice replaces it without a question.
          if (hasChanged && !awaited) setWanted(template);
          else select(template);
        }}
      />
      <ConfirmModal
        isOpen={Boolean(wanted)}
        comesFirst
        {...payMultipleL10n.prompt}
        confirmText={commonTexts.navPromptContinue()}
        cancelText={commonTexts.navPromptCancel()}
        onConfirm={() => wanted && select(wanted)}
        onClose={() => setWanted(undefined)}
      />
    </>
  );
}
