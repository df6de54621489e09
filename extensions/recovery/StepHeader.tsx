import { host } from '../host-contract';

interface StepHeaderProps {
  title: string;
  subTitle?: string;
  className?: string;
}

/** Says what a step is about; the second line may be written in Markdown. */
export function StepHeader({ title, subTitle, className }: StepHeaderProps) {
  const { L10n, cx } = host;
  return (
    <div className={cx('form-header', className)}>
      <L10n name={title} tag="h1" size="h1" className="title" mb={2} />
      {subTitle && <L10n name={subTitle} tag="p" size="lg" className="sub-title" mb={6} />}
    </div>
  );
}
