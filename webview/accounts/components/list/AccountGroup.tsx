import { ChevronDown } from 'lucide-react';
import { useState } from 'react';
import type { Account } from '@/api/accounts';
import { HtmlL10n } from '@/core/l10n';
import { mediaQueries } from '@/core/theme';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { Collapse } from '@/ui-kit/layout/Collapse';
import { List } from '@/ui-kit/layout/List';
import { cx, makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { accountsListTexts } from '../../accountTexts';
import { AccountCard } from './AccountCard';
import type { AccountGroupRecord } from './accountGroups';

interface AccountGroupProps extends AccountGroupRecord<Account> {
  isCollapsable?: boolean;
}

const useStyles = makeStyles(({ palette, pxToRem, spacing }) => ({
  group: {
    marginBottom: spacing(3),
    [mediaQueries.md.max]: { marginBottom: 0, padding: '0.5rem 0 0.75rem' },
  },
  header: {
    display: 'flex',
    alignItems: 'center',
    gap: spacing(2),
    minHeight: pxToRem(44),
    padding: spacing(0, 3),
  },
  heading: { flex: '1 1 0', minWidth: 0, lineHeight: 1.25 },
  toggle: {
    display: 'inline-flex',
    alignItems: 'center',
    gap: spacing(1),
    minHeight: pxToRem(44),
    padding: 0,
    border: 0,
    background: 'none',
    color: 'inherit',
    font: 'inherit',
    textAlign: 'left',
    cursor: 'pointer',
  },
  icon: {
    flexShrink: 0,
    color: palette.grey.main,
    transition: 'transform 200ms',
    '[aria-expanded="false"] > &': { transform: 'rotate(-90deg)' },
  },
  hidden: {
    margin: 0,
    padding: spacing(2, 3, 0),
    color: palette.grey.dark,
    fontSize: pxToRem(14),
  },
}));

/** "Savings &amp; CDs" is savings-cds: the name by which styles and extensions know the group. */
const toClassName = (markup: string) =>
  markup
    .replace(/<[^>]*>|&#?\w+;/g, ' ')
    .toLowerCase()
    .match(/[\p{L}\p{N}]+/gu)
    ?.join('-');

export function AccountGroup({ groupName, accounts, isCollapsable = true }: AccountGroupProps) {
  const classes = useStyles();
  const bodyId = useUniqueId('account-group');
  const [expanded, setExpanded] = useState(true);
  if (accounts.length === 0) return null;

  const shown = accounts.filter(({ removedFromAccounts }) => !removedFromAccounts);
  const hiddenCount = accounts.length - shown.length;
  const title = <HtmlL10n className="title" l10n={groupName} />;
  return (
    <section className={cx('account-group', toClassName(groupName), classes.group)}>
      <div className={classes.header}>
        <Heading tag="h2" size="h3" className={classes.heading}>
          {isCollapsable ? (
            <button
              type="button"
              className={classes.toggle}
              aria-expanded={expanded}
              aria-controls={bodyId}
              onClick={() => setExpanded(!expanded)}
            >
              {title}
              <ChevronDown size="1.125rem" className={classes.icon} aria-hidden />
            </button>
          ) : (
            title
          )}
        </Heading>
      </div>
      <Collapse id={bodyId} isOpen={expanded} duration={250} unmountOnClose>
        <List>
          {shown.map((account) => (
            <AccountCard key={account.id} account={account} />
          ))}
        </List>
      </Collapse>
      {expanded && hiddenCount > 0 && (
        <p className={cx('hidden-accounts-message', classes.hidden)}>{accountsListTexts.numOfAccounts(hiddenCount)}</p>
      )}
    </section>
  );
}
