import type { ReactElement } from 'react';
import { ToolWidgetId } from '@/ui-kit/tools/toolWidgets';

/** Phones keep this tool in view, and the others behind a tile. */
export const isDueBills = ({ key }: ReactElement): boolean => key === ToolWidgetId.AllEbills;
