import { Divider } from '@/ui-kit/layout/Divider';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';

const skeleton = (
  <div className="address-loading">
    <ContentLoader width={260} height={20} />
    <Divider my={3} />
    <div className="address">
      <ContentLoader width={75} height={15} />
      <ContentLoader width={460} height={25} />
      <ContentLoader width={460} height={25} />
    </div>
    <div className="city-state-zip d-flex">
      <ContentLoader width={154} height={25} />
      <ContentLoader width={154} height={25} />
      <ContentLoader width={154} height={25} />
    </div>
  </div>
);

/** Stands in while an address loads. */
export function AddressSkeleton() {
  return skeleton;
}
