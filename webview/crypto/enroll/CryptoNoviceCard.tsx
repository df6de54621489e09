/*
 * Draws a card whose button opens the drawer for updating tax information. The card owns the open
 * state: the button sets it, and the drawer clears it through onClose.
 */
import { useState } from 'react';
import { flushWords } from '@/ui-kit/buttons/flushWords';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Card } from '@/ui-kit/layout/Card';
import { cryptoText } from '../cryptoText';
import { CryptoTaxUpdateDrawer } from './CryptoTaxUpdateDrawer';

export function CryptoNoviceCard({ className }: { className?: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Card className={className}>
      <TextButton color="callToAction" className={flushWords} onClick={() => setOpen(true)}>
        {cryptoText('taxUpdateLink')}
      </TextButton>
      <CryptoTaxUpdateDrawer isOpen={isOpen} onClose={() => setOpen(false)} />
    </Card>
  );
}
