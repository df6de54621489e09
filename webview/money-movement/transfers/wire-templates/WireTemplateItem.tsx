/*
 * Shows one saved template as an accordion with a summary and details, a button that starts a wire
 * from it, and the drawer and dialog for changing or deleting it. The parent owns the list and
 * decides which template is selected; the item keeps only which of the two overlays is open.
 * Beginning, editing and deleting do not alter the template passed in, but ask the parent to load
 * the list again through refetchWireTemplates.
 */
import { useState } from 'react';
import type { WireTemplate } from '@/api/money-movement';
import { rememberPlace } from '@/core/drawer';
import { isMissing, mayHaveActed, writeFailureMessage } from '@/core/rest';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Button } from '@/ui-kit/buttons/Button';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { Accordion } from '@/ui-kit/layout/Accordion';
import { Card } from '@/ui-kit/layout/Card';
import { CardBody } from '@/ui-kit/layout/CardBody';
import { destroyNotifications, notifyError, notifySuccess } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { TransferType } from '../../model/enumerations';
import { findById } from '../../model/recipient';
import { deleteWireTemplate, fetchWireTemplates } from '../../services/wireTemplateServices';
import { wireTemplateTexts as texts } from '../../texts/wireTemplateTexts';
import { openTransferDrawer } from '../openTransferWizard';
import { wireTemplateToFormValues } from '../wizard/rules/wireTemplateValues';
import { describeMaxAmount, MEMO_FIELDS } from './wireTemplate';
import { WireTemplateDrawer } from './WireTemplateDrawer';

interface WireTemplateItemProps {
  template: WireTemplate;
  /**
   * Besides expanding the accordion, this decides whether the edit drawer and the delete dialog
   * are mounted at all.
   */
  isTemplateSelected: boolean;
  onTemplateSelect(id: WireTemplate['id']): void;
  refetchWireTemplates(): Promise<unknown>;
  className?: string;
}

/**
 * Spare width goes to the parties and the amount two to one, from bases of 12rem and 8rem. Where
 * those 20rem and the gap do not fit, the amount wraps beneath. The zero minimum width lets long
 * names shrink and break instead of pushing the row wider.
 */
const useStyles = makeStyles((theme) => ({
  summary: { display: 'flex', flexWrap: 'wrap', gap: theme.spacing(2, 4), overflowWrap: 'anywhere' },
  parties: { flex: '2 1 12rem', minWidth: 0 },
  amount: { flex: '1 1 8rem' },
  actions: { display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', gap: theme.spacing(3), marginTop: theme.spacing(3) },
}));

/**
 * The limit goes through describeMaxAmount, so a missing amount and 0 both read as no limit.
 */
function WireTemplateSummary({ template }: { template: WireTemplate }) {
  const classes = useStyles();
  return (
    <div className={classes.summary}>
      <div className={classes.parties}>
        <Text as="p" size="lg" weight="bold">
          {template.name}
        </Text>
        <AttributeValue noGutters name={texts.toLabel()} value={template.endpoint?.displayName} />
        <AttributeValue noGutters name={texts.fromLabel()} value={template.sourceAccount?.displayName} />
      </div>
      <div className={classes.amount}>
        <Text as="p" size="lg" weight="bold">
          {describeMaxAmount(template.maxAmount)}
        </Text>
        <Text size="sm">{texts.maxAmount()}</Text>
      </div>
    </div>
  );
}

interface WireTemplateDetailsProps {
  template: WireTemplate;
  onEdit(): void;
  onDelete(): void;
}

/**
 * The links that come with the template decide what may be done with it: each button needs its own
 * link, and without either the whole row is left out. A template without links is treated as one
 * with an empty set.
 */
export function WireTemplateDetails({ template, onEdit, onDelete }: WireTemplateDetailsProps) {
  const classes = useStyles();
  const { links = {}, note } = template;
  return (
    <CardBody className="wire-template-details">
      <AttributeValue name={texts.noteLabel()} value={note} />
      {MEMO_FIELDS.map((field, index) => (
        <AttributeValue key={field} name={texts.memoLabel(index + 1)} value={template[field]} />
      ))}
      {(links.update || links.delete) && (
        <div className={classes.actions}>
          {links.delete && (
            <DangerButton text onClick={onDelete}>
              {texts.delete()}
            </DangerButton>
          )}
          {links.update && (
            <Button color="callToAction" onClick={onEdit}>
              {texts.edit()}
            </Button>
          )}
        </div>
      )}
    </CardBody>
  );
}

/** One template: what it pays, and a button that begins a wire with it. */
export function WireTemplateItem(props: WireTemplateItemProps) {
  const { template, isTemplateSelected, onTemplateSelect, refetchWireTemplates, className } = props;
  // One state for both overlays, so the drawer and the dialog can't be open together; undefined
  // means neither.
  const [open, setOpen] = useState<'edit' | 'delete'>();
  const close = () => setOpen(undefined);
  const { id, name = '', links } = template;

  /** With the template as the bank has it now: changed elsewhere since the list was read, it may pay somebody else. */
  const begin = async () => {
    // Taken before the request, since the customer may have moved on by the time it is answered.
    // The same check is handed to openTransferDrawer for the wait that follows.
    const isWanted = rememberPlace();
    // The refusal of the last try would stand beside the form.
    destroyNotifications('error');
    try {
      // Searched by id in a fresh list; undefined means the template is no longer there.
      const latest = findById((await fetchWireTemplates()).wireTemplates, id);
      if (!isWanted()) return;
      // Not awaited, so the wizard need not wait for the list. A template that is gone also
      // differs from the one shown, so the list is reloaded in that case too, beside the message
      // below.
      if (!sameValue(latest, template)) void refetchWireTemplates();
      if (latest) await openTransferDrawer({ type: TransferType.Wire, values: wireTemplateToFormValues(latest) }, isWanted);
      else notifyError({ message: texts.gone() });
    } catch (error) {
      notifyError({ message: error });
    }
  };

  // Success does not reset `open`: once the reloaded list lacks the template, the item goes and
  // takes its dialog along.
  const remove = async () => {
    if (!links?.delete) return;
    try {
      await deleteWireTemplate(links.delete);
    } catch (error) {
      // The question may have been closed meanwhile, and the template be open for a change.
      setOpen((shown) => (shown === 'delete' ? undefined : shown));
      notifyError({ message: writeFailureMessage(error, texts.saveLost()) });
      // The list is read again only if it may now be wrong: the deletion may have gone through
      // although its answer failed, or the template was already gone. After other failures the
      // list stays as it is.
      if (mayHaveActed(error) || isMissing(error)) await refetchWireTemplates();
      return;
    }
    // Told before the reload, so the message does not wait for the list.
    notifySuccess({ message: texts.deleted(name) });
    await refetchWireTemplates();
  };

  return (
    <div className={className}>
      <Accordion
        title={<WireTemplateSummary template={template} />}
        expanded={isTemplateSelected}
        onChange={() => onTemplateSelect(id)}
        unmountOnClose
        connected
      >
        <WireTemplateDetails template={template} onEdit={() => setOpen('edit')} onDelete={() => setOpen('delete')} />
      </Accordion>
      <Card>
        <AsyncButton block outlined color="callToAction" aria-label={texts.beginLabel(name)} onClick={begin}>
          {texts.begin()}
        </AsyncButton>
      </Card>
      {isTemplateSelected && (
        <>
          <WireTemplateDrawer
            template={template}
            isOpen={open === 'edit'}
            onClose={() => {
              close();
              // The drawer may have found the template changed, or gone.
              void refetchWireTemplates();
            }}
            done={(isHere) => {
              // When the drawer reports that it is no longer in view, `open` is left alone, since
              // it may by now belong to something else. The list is reloaded either way, because
              // the save has happened.
              if (isHere) close();
              void refetchWireTemplates();
            }}
          />
          <ConfirmModal
            size="xl"
            isOpen={open === 'delete'}
            title={texts.deleteTitle()}
            text={texts.deleteText(name)}
            confirmText={texts.deleteConfirm()}
            cancelText={texts.deleteCancel()}
            onConfirm={remove}
            onClose={close}
          />
        </>
      )}
    </div>
  );
}
