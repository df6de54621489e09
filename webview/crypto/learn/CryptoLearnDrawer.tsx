/*
 * Lists questions and answers in a drawer, one accordion for each, with a disclosure below. The
 * drawer walks through the number words and builds the text keys from them, while the position in
 * that list picks the icon. Each accordion keeps its own open state, so opening one leaves the
 * others as they are.
 */
import {
  ChartLine,
  CircleDollarSign,
  Landmark,
  PiggyBank,
  Receipt,
  ShieldAlert,
  ShoppingCart,
  Vault,
} from 'lucide-react';
import { useState, type ReactNode } from 'react';
import { Accordion } from '@/ui-kit/layout/Accordion';
import { Card } from '@/ui-kit/layout/Card';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { styleClass, useAppTheme } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { CryptoDisclosure } from '../CryptoDisclosure';
import { CryptoIcon } from '../CryptoIcon';
import { CryptoDisclosureType } from '../cryptoLinks';
import { cryptoText } from '../cryptoText';
import { cryptoColumn } from '../cryptoStyles';

/** Two people, one of them not what he seems. */
function ScamPicture() {
  // The colours come from the theme, so the picture follows the palette as the other icons can't
  // do for two colours at once.
  const { palette } = useAppTheme();
  return (
    <svg width="24" height="20" viewBox="0 0 24 20" aria-hidden>
      <path d="M8 10a4 4 0 1 0 0-8 4 4 0 0 0 0 8Zm-7 8c0-4 3-6 7-6s7 2 7 6Z" fill={palette.callToAction.main} />
      <path d="M18 2h3v9h-3zm0 12h3v3h-3z" fill={palette.error.main} />
    </svg>
  );
}

/**
 * Matched to the questions by position, so the order here must follow the order of the texts.
 * There are eight icons for nine numbers: the last, at index 8, finds none and gets ScamPicture.
 */
const icons = [Landmark, ChartLine, PiggyBank, CircleDollarSign, ShoppingCart, ShieldAlert, Vault, Receipt];
/**
 * These words are parts of text keys: 'One' leads to drawerLearnAccordionOneTitle. The const
 * assertion keeps them literal, so that the keys built from them can be checked by type.
 */
const numbers = ['One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven', 'Eight', 'Nine'] as const;

const title = styleClass({ display: 'flex', alignItems: 'center', gap: '0.75rem', textAlign: 'left' });
const iconBox = styleClass({ display: 'inline-flex', flexShrink: 0 });

interface CryptoLearnAccordionProps {
  icon?: ReactNode;
  title: string;
  /** Its paragraphs. */
  text: string[];
}

/**
 * The title prop is renamed to heading because title already names the style class above. Each
 * paragraph serves as its own React key, so the paragraphs of one answer must differ from each
 * other.
 */
export function CryptoLearnAccordion({ icon, title: heading, text }: CryptoLearnAccordionProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Accordion
      expanded={isOpen}
      onChange={() => setOpen(!isOpen)}
      unmountOnClose
      title={
        <span className={title}>
          {icon && <span className={iconBox}>{icon}</span>}
          <Heading tag="h2" size="h3">
            {heading}
          </Heading>
        </span>
      }
    >
      <Card>
        {text.map((paragraph) => (
          <Text key={paragraph} as="p" mb={2}>
            {paragraph}
          </Text>
        ))}
      </Card>
    </Accordion>
  );
}

/** Answers what people ask before they invest. */
export const CryptoLearnDrawer = ({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) => (
  <Drawer isOpen={isOpen} onClose={onClose} className="crypto-learn-drawer">
    <DrawerHeader title={cryptoText('drawerLearnTitle')} icon={<CryptoIcon />} />
    <DrawerContent>
      <div className={cryptoColumn}>
        {numbers.map((number, index) => {
          const Icon = icons[index];
          // An empty heading leaves out the whole entry. The icons of the others don't shift,
          // since the index counts the numbers and not the entries shown.
          const heading = cryptoText(`drawerLearnAccordion${number}Title`);
          return (
            heading && (
              <CryptoLearnAccordion
                key={number}
                icon={Icon ? <Icon aria-hidden /> : <ScamPicture />}
                title={heading}
                text={[
                  cryptoText(`drawerLearnAccordion${number}Text`),
                  cryptoText(`drawerLearnAccordion${number}TextContinued`),
                ]}
              />
            )
          );
        })}
        <CryptoDisclosure type={CryptoDisclosureType.DrawerLearnInfo} mt={4} />
      </div>
    </DrawerContent>
  </Drawer>
);
