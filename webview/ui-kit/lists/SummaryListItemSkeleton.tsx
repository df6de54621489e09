/*
 * Shows grey shapes in the columns of a summary row, using the real row so that the layout
 * matches.
 */
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { SummaryListItem } from './SummaryListItem';

/**
 * Built once and shared: React can skip an element that is identical to the last one.
 */
const skeleton = (
  <SummaryListItem
    className="list-item-content-loader"
    leftText={<ContentLoader height={20} width={50} align="center" />}
    centerText={<ContentLoader height={15} width={80} />}
    centerSubtext={<ContentLoader height={10} width={140} />}
    rightText={<ContentLoader height={15} width={60} align="right" />}
    rightSubtext={<ContentLoader height={10} width={80} align="right" />}
  />
);

/** Stands for a row that is still loading. */
export const SummaryListItemSkeleton = () => skeleton;
