import type { ReactNode } from 'react';
import { mediaQueries } from '@/core/theme';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { cx, makeStyles } from '@/ui-kit/style';

export interface LoginSplitLayoutProps {
  hideLeftColumnOnMobile?: boolean;
  LeftColumnComponent?: ReactNode;
  className?: string;
  children?: ReactNode;
}

const { md } = mediaQueries;

const useStyles = makeStyles((theme, { isSideShown, isSideEmpty }: { isSideShown: boolean; isSideEmpty: boolean }) => {
  const picture = isSideEmpty && theme.images.login ? `url("${encodeURI(theme.images.login)}")` : '';
  const line = `1px solid ${theme.palette.grey.light}`;
  const { white } = theme.palette.common;
  const filling = { display: 'flex', flexDirection: 'column', flex: '1 0 auto' };
  return {
    // The columns reach the bottom of the window.
    root: { ...filling, '& > *': filling, [md.max]: { backgroundColor: white } },
    grid: {
      flex: '1 0 auto',
      width: '100%',
      [md.max]: { gridTemplateRows: isSideShown ? 'auto 1fr' : '1fr' },
      [md.min]: { border: line, borderWidth: '0 1px' },
    },
    side: {
      [md.min]: {
        borderRight: line,
        padding: theme.spacing(4, 2),
        ...(picture && { background: `${theme.palette.primary.main} ${picture} center / cover no-repeat` }),
      },
    },
    main: {
      ...filling,
      'overflowWrap': 'anywhere',
      // The number that a code went to stays on one line where it fits.
      '& b': { display: 'inline-block' },
      // The buttons stay in reach at the bottom of a phone, however long the step is.
      [md.max]: {
        '& form, & .login-form-step': filling,
        '& .login-form-fields': { flex: '1 0 auto' },
        // A field that gets the focus comes up from behind the buttons.
        '& .login-form-fields :is(input, select, button)': { scrollMarginBottom: '14rem' },
        '& .fixed-sm-bottom': {
          // Large letters leave no room for buttons that always show.
          '@media (min-height: 30em)': { position: 'sticky', zIndex: 1, bottom: 0 },
          'margin': '1rem -1.5rem -1.5rem',
          'padding': '0 1.5rem 0.5rem',
          'backgroundColor': white,
          'borderTop': line,
        },
      },
      [md.min]: { paddingTop: theme.spacing(5), paddingBottom: theme.spacing(5) },
    },
  };
});

export function LoginSplitLayout({
  hideLeftColumnOnMobile = true,
  LeftColumnComponent,
  className,
  children,
}: LoginSplitLayoutProps) {
  const classes = useStyles({ isSideShown: !hideLeftColumnOnMobile, isSideEmpty: !LeftColumnComponent });
  return (
    <div className={cx('login-content', classes.root, className)}>
      <SplitLayout sidebar="left" sidebarSize={3} removeSpacing className={classes.grid}>
        <SplitLayout.LeftColumn
          className={cx('login-sidebar-content', classes.side, hideLeftColumnOnMobile && 'd-none d-md-block')}
        >
          {LeftColumnComponent}
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn white className={cx('login-form-content p-4', classes.main)}>
          <div className="row flex-grow-1">
            <div className="col-12 col-lg-10 offset-lg-1 d-flex flex-column">{children}</div>
          </div>
        </SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}
