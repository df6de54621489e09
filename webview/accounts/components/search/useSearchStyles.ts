import { mediaQueries } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';

export const useSearchStyles = makeStyles((theme) => ({
  container: { display: 'flex', flexDirection: 'column', gap: theme.spacing(2), padding: theme.spacing(2, 0) },
  form: { flex: '1 1 auto' },
  row: {
    display: 'flex',
    flexDirection: 'column',
    gap: theme.spacing(2),
    [mediaQueries.md.min]: { flexDirection: 'row', alignItems: 'center' },
  },
  input: { flex: '1 1 auto' },
  button: { flexShrink: 0, whiteSpace: 'nowrap', [mediaQueries.md.min]: { width: 'auto' } },
}));
