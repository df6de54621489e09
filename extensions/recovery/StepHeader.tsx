import { host } from '../host-contract';

interface StepHeaderProps {
  /** Text keys, as are the second line's. */
  title: string;
  subTitle?: string;
  subTitleParams?: Record<string, unknown>;
  className?: string;
}

/** Says what a step is about; the second line may be written in Markdown. */
export function StepHeader({ title, subTitle, subTitleParams, className }: StepHeaderProps) {
  const { L10n, cx, translate } = host;
  return (
    <div className={cx('form-header', className)}>
      <L10n name={title} tag="h1" size="h1" className="title" mb={2} />
      {subTitle && translate(subTitle) && (
        <L10n name={subTitle} params={subTitleParams} tag="p" size="lg" className="sub-title" mb={6} />
      )}
    </div>
  );
}
