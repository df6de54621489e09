import type { AppTheme } from '@/core/theme/types';
import { createClassMap, type ClassMap, type StyleRecord } from './styles';
import { useAppTheme } from './theme';

type StyleRecords = Record<string, StyleRecord>;

/**
 * A hook that turns named style records into classes:
 * `const useStyles = makeStyles((theme, props: { open: boolean }) => ({ root: { … } }))`.
 */
export function makeStyles<Styles extends StyleRecords, Props = void>(
  source: Styles | ((theme: AppTheme, props: Props) => Styles),
): (props: Props) => ClassMap<Styles> {
  // Working out the classes costs more than drawing with them: without props they are the same for a theme.
  const made = new WeakMap<AppTheme, ClassMap<Styles>>();
  return function useStyles(props) {
    const theme = useAppTheme();
    const present = props === undefined ? made.get(theme) : undefined;
    if (present) return present;
    const classes = createClassMap(typeof source === 'function' ? source(theme, props) : source);
    if (props === undefined) made.set(theme, classes);
    return classes;
  };
}

/** The same with theme and props in one record; the empty call lets the props be named: `makePropsStyles<Props>()(…)`. */
export function makePropsStyles<Props extends object = object>() {
  return <Styles extends StyleRecords>(
    source: Styles | ((input: Props & { theme: AppTheme }) => Styles),
  ): ((props: Props) => ClassMap<Styles>) =>
    makeStyles<Styles, Props>(typeof source === 'function' ? (theme, props) => source({ ...props, theme }) : source);
}
