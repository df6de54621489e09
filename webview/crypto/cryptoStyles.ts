import { styleClass } from '@/ui-kit/style';

/** The content of a drawer: no wider than one reads with ease. */
export const cryptoColumn = styleClass({ maxWidth: 700, margin: '0 auto' });
