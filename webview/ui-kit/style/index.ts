export { splitBoxProps, type BoxProps } from './boxProps';
export { classNameBuilder } from './classNameBuilder';
export { makePropsStyles, makeStyles } from './makeStyles';
export { styled } from './styled';
export { createClassMap, cx, keyframes, quietFocus, styleClass, type ClassMap, type StyleRecord } from './styles';
export { useAppTheme, useComponentStyles, useComponentTheme } from './theme';
