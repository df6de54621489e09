import { Bitcoin } from 'lucide-react';
import { useComponentTheme } from '@/ui-kit/style';

/** The area's sign in its own colour; `size` is a multiple of the text around it. */
export function CryptoIcon({ size = 1 }: { size?: number }) {
  const { bitcoin } = useComponentTheme('crypto');
  return <Bitcoin size={`${size}em`} color={bitcoin} aria-hidden />;
}
