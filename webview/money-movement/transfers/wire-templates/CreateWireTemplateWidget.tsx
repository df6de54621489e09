import { FilePlus2 } from 'lucide-react';
import { useState } from 'react';
import { Button } from '@/ui-kit/buttons/Button';
import { useDrawerContext } from '@/ui-kit/overlays/DrawerContext';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { wireTemplateTexts as texts } from '../../texts/wireTemplateTexts';
import { WireTemplateDrawer } from './WireTemplateDrawer';

interface CreateWireTemplateWidgetProps {
  /** The list may have another template: also when the answer to a save got lost. */
  onChanged(): void;
  className?: string;
  /** Below the sentence that there are none. */
  asButton?: boolean;
}

export function CreateWireTemplateWidget({ onChanged, className, asButton = false }: CreateWireTemplateWidgetProps) {
  const [isOpen, setOpen] = useState(false);
  // On phones the tile stands in a sheet, which lets the focus go to the drawer above it.
  const { setFocusTrapDisable, close } = useDrawerContext();
  const show = (next: boolean) => {
    setFocusTrapDisable(next);
    setOpen(next);
  };
  return (
    <>
      {asButton ? (
        <Button color="callToAction" onClick={() => show(true)}>
          {texts.createTile()}
        </Button>
      ) : (
        <ActionTile
          className={className}
          icon={<FilePlus2 aria-hidden />}
          title={texts.createTile()}
          onClick={() => show(true)}
        />
      )}
      <WireTemplateDrawer
        isOpen={isOpen}
        onClose={() => {
          show(false);
          onChanged();
        }}
        done={(isHere) => {
          if (isHere) {
            show(false);
            // The new template stands on the page below the sheet.
            close();
          }
          onChanged();
        }}
      />
    </>
  );
}
