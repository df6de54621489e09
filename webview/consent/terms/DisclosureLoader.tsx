import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';

const lineWidths = [300, 275, 300, 300, 275, 275, 300, 300];

export function DisclosureLoader() {
  return (
    <div className="disclosure-loader">
      <ContentLoader height={25} width={250} className="mb-3" />
      {lineWidths.map((width, line) => (
        <ContentLoader key={line} height={12} width={width} />
      ))}
    </div>
  );
}
