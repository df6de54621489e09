/*
 * Loads the cheque images of a transaction and shows one of them, with controls to move on when
 * there are several. Loading, failure and retry come from useAsync, which depends on both ids; the
 * place in the list is the only state held here.
 */
import { useState } from 'react';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { styleClass } from '@/ui-kit/style';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import type { AccountId } from '../../state/accountRequests';
import { loadCheckImages } from '../../state/checkImageRequests';
import type { TransactionId } from '../../state/transactionRequests';
import { transactionDetailTexts } from '../../transactionTexts';
import { CarouselControls } from './CarouselControls';

const pictureClass = styleClass({ display: 'block', width: '100%', height: 'auto' });

/** The sides of a cheque, one at a time. */
export function CheckImages({ accountId, transactionId }: { accountId: AccountId; transactionId: TransactionId }) {
  // Counts from zero, while the alternative text counts from one: index 0 of two images reads 1/2.
  const [index, setIndex] = useState(0);
  const { checkImage, checkNum } = transactionDetailTexts;
  // The empty default lets the code below index the list before there is a result.
  const [images = [], { isLoading, error }, reload] = useAsync(() => loadCheckImages(accountId, transactionId), [accountId, transactionId]);
  if (isLoading) return <CircularProgress />;
  // Undefined for an empty list. That case, like an image without a source, shows the failure with
  // its retry, also when the request itself raised no error.
  const source = images[index]?.src;
  return (
    <>
      {typeof source === 'string' ? (
        <img className={pictureClass} src={source} alt={`${checkNum} ${index + 1}/${images.length}`} />
      ) : (
        <LoadFailure text={checkImage.error} error={error} onRetry={reload} />
      )}
      {images.length > 1 && (
        <CarouselControls
          items={images}
          activeIndex={index}
          previous={() => setIndex(index - 1)}
          next={() => setIndex(index + 1)}
          previousText={checkImage.previous}
          nextText={checkImage.next}
        />
      )}
    </>
  );
}
