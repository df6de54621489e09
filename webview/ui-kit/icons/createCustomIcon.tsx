import type { SVGProps } from 'react';
import { cx } from '@/ui-kit/style';
import { iconSize, type IconSize } from './Icon';

/** A vector icon of the platform's own, as the icon set keeps it. */
export interface CustomIconDefinition {
  prefix: 'velto';
  iconName: string;
  icon: [width: number, height: number, ligatures: string[], code: string, path: string];
}

export interface CustomIconProps extends Omit<SVGProps<SVGSVGElement>, 'ref'> {
  size?: IconSize;
  title?: string;
}

/** A component that draws the definition as high as a stock icon and keeps its proportions. */
export function createCustomIcon(displayName: string, { prefix, iconName, icon }: CustomIconDefinition) {
  const [boxWidth, boxHeight, , , path] = icon;

  function CustomIcon({ size = 'md', title, width: _width, height, className = '', ...props }: CustomIconProps) {
    const spoken = title || props['aria-label'];
    return (
      <svg
        xmlns="http://www.w3.org/2000/svg"
        viewBox={`0 0 ${boxWidth} ${boxHeight}`}
        height={height ?? iconSize(size)}
        fill="currentColor"
        fillRule="evenodd"
        focusable="false"
        data-prefix={prefix}
        data-icon={iconName}
        {...(spoken ? { role: 'img', 'aria-label': spoken } : { 'aria-hidden': true })}
        {...props}
        className={cx('icon', className)}
      >
        <path d={path} />
      </svg>
    );
  }
  CustomIcon.displayName = displayName;
  return CustomIcon;
}
