import { cx, makeStyles } from '@/ui-kit/style';
import { useInputLook } from './inputLook';

interface ControlLook {
  color?: string;
  valid?: boolean;
  /** Leaves room for the clear button. */
  hasClear?: boolean;
}

const useClasses = makeStyles((theme, { hasClear }: ControlLook) => ({
  root: { position: 'relative' },
  container: { position: 'relative', display: 'block', width: '100%' },
  control: { paddingRight: theme.pxToRem(hasClear ? 72 : 40), textOverflow: 'ellipsis' },
  button: {
    appearance: 'none',
    overflow: 'hidden',
    textAlign: 'left',
    whiteSpace: 'nowrap',
    cursor: 'pointer',
    // The focus is in the list below, and the control still has to look like the one in use.
    '&[aria-expanded="true"]': { boxShadow: 'inset 0 0 0 1px currentColor' },
    '&.placeholder-shown:not(:disabled)': { color: theme.palette.grey.main },
  },
}));

/** A closed select or combobox, in the measures of a text input. */
export function useControlStyles({ color, valid = true, hasClear = false }: ControlLook) {
  const { root, container, control, button } = useClasses({ hasClear });
  const look = useInputLook({ color, valid, block: true, isSelectTheme: true });
  return { root, container, input: control, control: cx(look, control, button) };
}
