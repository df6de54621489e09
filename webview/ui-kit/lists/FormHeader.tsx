import type { ReactNode } from 'react';
import { translate } from '@/core/l10n';
import { Divider } from '@/ui-kit/layout/Divider';
import { cx } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { L10n } from '@/ui-kit/text/L10n';
import { Text } from '@/ui-kit/text/Text';

export interface FormHeaderProps {
  /** Text key or text. */
  title: string;
  titleClassName?: string;
  /** Text key or text; read as Markdown unless it is said to be HTML. */
  subTitle?: string;
  subTitleContentType?: 'html' | 'md';
  /** HTML. */
  subText?: string;
  /** For the field below, which may take the focus before the text is heard. */
  subTextId?: string;
  className?: string;
  children?: ReactNode;
}

export function FormHeader(props: FormHeaderProps) {
  const { title, titleClassName, subTitle, subTitleContentType, subText, subTextId, className, children } = props;
  const subTitleProps = { size: 'h3', weight: 'bold', className: 'sub-title' } as const;
  return (
    <div className={cx('form-header', className)}>
      <Heading tag="h1" weight="regular" className={cx('title mb-3', titleClassName)}>
        {translate(title)}
      </Heading>
      {subTitle &&
        (subTitleContentType === 'html' ? (
          <Text {...subTitleProps} tag="h2">
            <HtmlL10n l10n={subTitle} translate />
          </Text>
        ) : (
          <L10n {...subTitleProps} tag="h2" name={subTitle} />
        ))}
      {subText && (
        <Text tag="p" id={subTextId} size="lg" className="sub-text">
          <HtmlL10n l10n={subText} />
        </Text>
      )}
      {children}
      {(subTitle || subText || children) && <Divider my={4} />}
    </div>
  );
}
