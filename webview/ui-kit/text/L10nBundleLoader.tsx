/*
 * Fetches one bundle and puts it into the store, without drawing its texts itself. The loading
 * sign stays until a parent that reads the store draws something else, or until the fetch fails
 * and the children take over.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { fetchL10nBundle } from '@/core/l10n/fetchL10nBundle';
import { addL10nBundles } from '@/core/l10n/slice';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';

interface L10nBundleLoaderProps {
  bundle: string;
  /** Shows when the bundle cannot be had. */
  children?: ReactNode;
}

/** Stands where a text will be until its bundle has arrived. */
export function L10nBundleLoader({ bundle, children }: L10nBundleLoaderProps) {
  const dispatch = useDispatch();
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    let gone = false;
    fetchL10nBundle(bundle).then(
      (resources) => dispatch(addL10nBundles({ [bundle]: resources })),
      (error: unknown) => {
        console.warn(`The texts "${bundle}" could not be loaded.`, error);
        // Only the local state depends on still being mounted; a bundle that arrives later is
        // stored all the same.
        if (!gone) setFailed(true);
      },
    );
    return () => {
      gone = true;
    };
  }, [bundle, dispatch]);

  return failed ? children : <ContentLoader />;
}
