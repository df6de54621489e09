import { useState } from 'react';
import type { PostalAddress, RoutingNumberInstitution } from '@/api/money-movement';
import { translate } from '@/core/l10n';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { formatZipCode } from '@/ui-kit/format';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Pagination } from '@/ui-kit/lists/Pagination';
import { notifyError } from '@/ui-kit/notifications';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { Modal } from '@/ui-kit/widgets/Modal';
import { fetchRoutingNumberAddresses } from '../../services/routingNumbers';
import { recipientFieldTexts } from '../../texts/recipientFieldTexts';
import { rtnAddressL10n as texts } from '../../texts/recipientFormTexts';

export interface RoutingAddressPickerProps {
  institution: RoutingNumberInstitution;
  /** Without an address when the branches could not be loaded. */
  onPicked: (address?: PostalAddress) => void;
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  scroller: { overflowX: 'auto' },
  table: {
    width: '100%',
    marginBottom: spacing(3),
    '& th, & td': { padding: spacing(1), textAlign: 'left' },
    '& tbody tr': { borderTop: `1px solid ${palette.grey.light}`, cursor: 'pointer' },
    '& tbody tr:hover': { backgroundColor: palette.default.dark },
  },
  street: { justifyContent: 'flex-start', minHeight: 44, padding: 0, textAlign: 'left' },
}));

/** Asks for the branch of a bank that has several. */
export function RoutingAddressPicker({ institution, onPicked }: RoutingAddressPickerProps) {
  const classes = useStyles();
  const { routingNumber, fiName } = institution;
  const [page, setPage] = useState(0);
  const [branches, { error }] = useAsync(() => fetchRoutingNumberAddresses(routingNumber, page), {
    watchers: [routingNumber, page],
    onError: (failure) => notifyError({ message: recipientFieldTexts.branchesFailed, failure }),
  });
  const bankName = translate(texts.bankName(), { bankName: fiName });
  return (
    <Modal isOpen allowClose={Boolean(error)} onClose={() => onPicked()} titleAriaLabel={bankName}>
      <Text tag="p">{texts.description}</Text>
      <Text tag="h2" size="lg" weight="bold" mb={3}>
        {bankName}
      </Text>
      {!branches && !error && <ContentLoader height={180} />}
      {branches && (
        <>
          <div className={classes.scroller}>
            <table className={classes.table}>
              <thead>
                <tr>
                  <th>{texts.street}</th>
                  <th>{texts.city}</th>
                  <th>{texts.state}</th>
                  <th>{texts.postalCode}</th>
                </tr>
              </thead>
              <tbody>
                {branches.content.map((address) => (
                  // For pointers the whole row can be pressed; the keyboard has the button.
                  <tr key={`${address.line1} ${address.postalCode}`} onClick={() => onPicked(address)}>
                    <td>
                      <TextButton className={classes.street}>{address.line1}</TextButton>
                    </td>
                    <td>{address.city}</td>
                    <td>{address.state}</td>
                    <td>{formatZipCode(address.postalCode ?? '')}</td>
                  </tr>
                ))}
              </tbody>
            </table>
          </div>
          <Pagination
            currentPage={branches.page.number}
            numberOfPages={branches.page.totalPages}
            onPageSelected={setPage}
            align="center"
          />
        </>
      )}
    </Modal>
  );
}
