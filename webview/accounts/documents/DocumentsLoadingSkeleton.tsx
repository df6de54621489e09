import { AccordionGroup } from '@/ui-kit/layout/AccordionGroup';
import { AccordionGroupItem } from '@/ui-kit/layout/AccordionGroupItem';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';

export const DocumentsLoadingSkeleton = () => (
  <AccordionGroup>
    {['loader-1', 'loader-2'].map((id) => (
      <AccordionGroupItem key={id} id={id} title={<ContentLoader height={20} width="65%" />} />
    ))}
  </AccordionGroup>
);
