/*
 * Shows a teaser whose button opens the drawer with the answers. The card alone holds the open
 * state: the button sets it, and the drawer clears it by calling onClose. The drawer stays in the
 * tree while closed and learns of opening through isOpen.
 */
import { useState } from 'react';
import { flushWords } from '@/ui-kit/buttons/flushWords';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Card } from '@/ui-kit/layout/Card';
import { Text } from '@/ui-kit/text/Text';
import { cryptoText } from '../cryptoText';
import { CryptoLearnDrawer } from './CryptoLearnDrawer';

/** Leads to the answers for beginners. */
export function CryptoLearnCard({ className }: { className?: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Card className={className}>
      <Text as="h2" size="h3" weight="bold" mb={1}>
        {cryptoText('learnCardTitle')}
      </Text>
      <Text as="p" mb={2}>
        {cryptoText('learnCardText')}
      </Text>
      <TextButton color="callToAction" className={flushWords} onClick={() => setOpen(true)}>
        {cryptoText('learnCardButton')}
      </TextButton>
      <CryptoLearnDrawer isOpen={isOpen} onClose={() => setOpen(false)} />
    </Card>
  );
}
