/*
 * Fills a drawer with an error header and one centred message: the one handed in, or else a
 * general text looked up by its key. The header takes the drawer's close function from context, so
 * the view can be closed without an `onClose`, which only adds a step before that.
 */
import { TriangleAlert } from 'lucide-react';
import type { ReactNode } from 'react';
import { cx, styleClass } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';
import { Text } from '@/ui-kit/text/Text';
import { DrawerHeader } from './DrawerHeader';

const centred = styleClass({ padding: '1rem', textAlign: 'center' });

/** What a drawer shows when its content fails. */
export function DrawerErrorView({ message, onClose }: { message?: ReactNode; onClose?: () => void }) {
  return (
    <>
      <DrawerHeader
        title="common.errorBoundary.title"
        titleDefaultValue="An Error Has Occurred"
        icon={TriangleAlert}
        onClose={onClose}
      />
      <div className={cx('error-message', centred)}>
        {message ? (
          <Text>{message}</Text>
        ) : (
          <L10n
            name="common.errorBoundary.description"
            defaultValue="Please try again or contact support if the error persists."
          />
        )}
      </div>
    </>
  );
}
