/*
 * Draws the drawer in which a recipient's e-bills are activated, and picks the content by the
 * links of that recipient. Three links stand for three kinds of form: steps, a framed page, or a
 * list of fields. The form gets the drawer's props unchanged and does its own loading, sending and
 * closing.
 */
import { MailCheck } from 'lucide-react';
import { Card } from '@/ui-kit/layout/Card';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { ebillActivationL10n as texts } from '../../texts/ebillActivationTexts';
import type { RecipientDrawerProps } from '../recipientTool';
import { EbillEnrollForm } from './EbillEnrollForm';
import { FramedEbillActivation } from './FramedEbillActivation';
import { SteppedEbillActivation } from './SteppedEbillActivation';

/** Each biller wants to be asked in its own way; the links of the payee tell in which. */
export default function EbillActivationDrawer(props: RecipientDrawerProps) {
  const { ebillActivation, ebillActivationForm, ebillEnrollment } = props.recipient.links ?? {};
  // The links are tested one by one and not as alternatives: a recipient with two of them sees two
  // forms, one under the other.
  const hasWay = ebillActivation || ebillActivationForm || ebillEnrollment;
  return (
    <>
      <DrawerHeader title={texts.pageHeader} icon={<MailCheck aria-hidden />} />
      <DrawerContent>
        {ebillActivation && <SteppedEbillActivation {...props} />}
        {ebillActivationForm && (
          <Card className="mb-3">
            <FramedEbillActivation {...props} />
          </Card>
        )}
        {ebillEnrollment && (
          <Card>
            <EbillEnrollForm {...props} />
          </Card>
        )}
        {!hasWay && <MessagePanel text={texts.adapterNotFound} />}
      </DrawerContent>
    </>
  );
}
