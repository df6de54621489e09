import { useComponentTheme } from '@/ui-kit/style';

/** Colours of a table's cells by what the bank calls them: "Header", "Row1" for odd rows, "Row2", "Footer". */
export function useTableColors(element: Parameters<typeof useComponentTheme>[0]) {
  const styles = useComponentTheme(element);
  const paint = (row: string, table = 'table') => ({
    backgroundColor: styles[`${table}${row}Background`] as string | undefined,
    color: styles[`${table}${row}Text`] as string | undefined,
  });
  return { paint, paintRow: (index: number, table?: string) => paint(index % 2 ? 'Row2' : 'Row1', table) };
}
