/*
 * Holds the place of a list of documents while it loads: a bar for the year's heading and three
 * cards in the columns that the list will use.
 */
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';

interface DocumentsContentLoaderProps {
  hideTitle?: boolean;
  itemsPerRow?: number;
}

export function DocumentsContentLoader({ hideTitle = false, itemsPerRow = 3 }: DocumentsContentLoaderProps) {
  const isMobile = useIsMobile();
  // On wide screens three per row gives 80 pixels in columns of 4, and two gives 120 in columns of
  // 6. `itemsPerRow` has to divide 12, or the column class doesn't exist.
  const height = isMobile ? (hideTitle ? 80 : 200) : 240 / itemsPerRow;
  return (
    <div aria-busy>
      <ContentLoader height={20} width={80} className="mt-4 mb-3" />
      <div className="row">
        {[1, 2, 3].map((card) => (
          <div key={card} className={`mb-3 col-12 col-md-${12 / itemsPerRow}`}>
            <ContentLoader height={height} />
          </div>
        ))}
      </div>
    </div>
  );
}
