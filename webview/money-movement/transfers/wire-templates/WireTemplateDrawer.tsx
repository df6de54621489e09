/*
 * Makes or changes a wire template in a drawer with two steps, a form and a review. A template
 * with an id is first read again from the bank, while a new one goes straight to the form. The
 * wizard holds the values between the steps: the form hands them over, the review gets them for
 * saving, and going back gives them to the form again.
 */
import { FileText } from 'lucide-react';
import { useState } from 'react';
import type { WireTemplate } from '@/api/money-movement';
import { hasTranslations, useL10nBundle, L10nBundle } from '@/core/l10n';
import { HorizontalStepper } from '@/ui-kit/flows/HorizontalStepper';
import { WizardStepFrame } from '@/ui-kit/flows/WizardStepFrame';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { LoadingFailed } from '@/ui-kit/overlays/LoadingFailed';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { findById } from '../../model/recipient';
import { fetchWireTemplates } from '../../services/wireTemplateServices';
import { wireTemplateTexts as texts } from '../../texts/wireTemplateTexts';
import { emptyWireTemplate } from './wireTemplate';
import { WireTemplateForm } from './WireTemplateForm';
import { WireTemplateReview } from './WireTemplateReview';

/**
 * The order of the entries is the order of the steps: `Object.values` feeds the stepper, and
 * `indexOf` makes the form step 0 and the review step 1.
 */
const WireTemplateStep = {
  DetailsForm: 'wire-template-details-from',
  Review: 'wire-template-details-review',
} as const;
type WireTemplateStep = (typeof WireTemplateStep)[keyof typeof WireTemplateStep];

interface WireTemplateWizardProps {
  /** Without an id it is created. */
  template?: WireTemplate;
  /** The template is saved; `isHere` is false for who has closed the drawer meanwhile. */
  done(isHere: boolean): void;
  onClose(): void;
}

function WireTemplateWizard({ template, done, onClose }: WireTemplateWizardProps) {
  // Built once and kept, because `isTyped` compares `payload` with it by reference. An object made
  // anew on each render would count as typed from the second render on. The given template is laid
  // over the empty one, so fields it lacks still have a value.
  const [start] = useState(() => ({ ...emptyWireTemplate, ...template }));
  const [payload, setPayload] = useState(start);
  const [step, setStep] = useState<WireTemplateStep>(WireTemplateStep.DetailsForm);
  // Lives here and not in the review, which unmounts when the customer goes back to the form and
  // would forget it.
  const [unanswered, setUnanswered] = useState<WireTemplate>();
  const isReview = step === WireTemplateStep.Review;
  const showDetails = () => setStep(WireTemplateStep.DetailsForm);
  return (
    <>
      <DrawerHeader
        title={template?.id ? texts.editTitle() : texts.newTitle()}
        icon={FileText}
        goBack={isReview ? showDetails : undefined}
      />
      <DrawerContent>
        <HorizontalStepper
          className="mb-4"
          steps={Object.values(WireTemplateStep)}
          activeStep={step}
          goToStep={showDetails}
          activeStepLabel={isReview ? texts.reviewStep() : texts.detailsStep()}
          activeStepAriaLabel={isReview ? texts.reviewStepLabel() : texts.detailsStepLabel()}
        />
        <WizardStepFrame
          currentStep={Object.values(WireTemplateStep).indexOf(step)}
          label={isReview ? texts.reviewStep() : texts.detailsStep()}
          className="wire-template-step"
        >
          {isReview ? (
            <WireTemplateReview template={payload} unanswered={unanswered} onUnanswered={setUnanswered} onSaved={done} onCancel={onClose} />
          ) : (
            <WireTemplateForm
              template={payload}
              isTyped={payload !== start}
              onCancel={onClose}
              onComplete={(values) => {
                setPayload(values);
                setStep(WireTemplateStep.Review);
              }}
            />
          )}
        </WizardStepFrame>
      </DrawerContent>
    </>
  );
}

/** Begins with the template as the bank has it now: a colleague may have changed it since the list was read. */
function LatestWireTemplate({ id, ...props }: Omit<WireTemplateWizardProps, 'template'> & Pick<WireTemplate, 'id'>) {
  // The whole list is read and searched by id, so a template that has been deleted shows up as a
  // list without it.
  const [templates, { error }, reload] = useAsync(async () => (await fetchWireTemplates()).wireTemplates);
  const template = findById(templates, id);
  // The wizard copies its template only when it mounts, so it must not be rendered before the
  // template is there.
  if (template) return <WireTemplateWizard {...props} template={template} />;
  // Three cases are left: the read failed, the list came without this id, or the answer is still
  // awaited.
  return (
    <>
      <DrawerHeader title={texts.editTitle()} icon={FileText} />
      <DrawerContent>
        {error !== undefined && <LoadFailure error={error} onRetry={reload} />}
        {templates && <MessagePanel text={texts.gone()} />}
        {error === undefined && !templates && <ListPlaceholder />}
      </DrawerContent>
    </>
  );
}

/** Makes or changes a wire template. Each opening begins anew. */
export function WireTemplateDrawer({ isOpen, template, ...props }: WireTemplateWizardProps & { isOpen: boolean }) {
  const isReady = useL10nBundle(L10nBundle.WireTemplates);
  // It is the id that decides, not the template: one without an id, as may come from a wire just
  // sent, fills the form of a new template, and there is nothing to read again.
  const content = template?.id ? <LatestWireTemplate {...props} id={template.id} /> : <WireTemplateWizard {...props} template={template} />;
  return (
    <Drawer isOpen={isOpen} onClose={props.onClose} className="wire-template-drawer">
      {isReady && (hasTranslations(L10nBundle.WireTemplates) ? content : <LoadingFailed />)}
    </Drawer>
  );
}
