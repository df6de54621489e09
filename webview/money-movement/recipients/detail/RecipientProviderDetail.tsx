/*
 * Lists the facts of a recipient's provider: contact data, account numbers, banks, and then
 * whatever further attributes have a label. Formatters are called only for values that are there;
 * a missing value reaches `Fact` as empty content. Labels and texts of the attributes come from
 * `attributeLabel` and `formatProviderAttribute`.
 */
import type { PostalAddress, Recipient } from '@/api/money-movement';
import { EndpointStatus } from '@/api/money-movement-values';
import { formatPhoneNumber, formatZipCode, shortMaskedNumber } from '@/ui-kit/format';
import { StaticAddress } from '@/ui-kit/forms/StaticAddress';
import { recipientFieldTexts } from '../../texts/recipientFieldTexts';
import { recipientAccountL10n as texts } from '../../texts/recipientTexts';
import { Fact, Facts } from '@/ui-kit/lists/Facts';
import { attributeLabel, formatProviderAttribute } from './providerAttributes';

/** "1 Turbine Place, Concord, NH 03301" */
export function formatAddressOneLine({ line1, line2, city, state, postalCode }: PostalAddress): string {
  // State and postal code are joined by a space first, so that they count as one part between the
  // commas. Empty parts are dropped before joining: without a second line, "1 Turbine Place" is
  // followed directly by ", Concord", with no doubled comma.
  const region = [state, formatZipCode(postalCode)].filter(Boolean).join(' ');
  return [line1, line2, city, region].filter(Boolean).join(', ');
}

/**
 * The address depends on the name: without a name neither is shown, even if an address is given.
 */
interface InstitutionProps {
  label: string;
  name?: string;
  address?: PostalAddress;
}

/** A bank, with its address where that is known. */
const InstitutionFact = ({ label, name, address }: InstitutionProps) => (
  <Fact label={label}>
    {name && (
      <>
        {name}
        {address && <StaticAddress address={address} />}
      </>
    )}
  </Fact>
);

/** What the bank holds about the way on which money reaches the recipient. */
export function RecipientProviderDetail({ recipient: { provider } }: { recipient: Recipient }) {
  // The default lets a provider without attributes pass through `map` below. It covers undefined,
  // not null.
  const { phoneNumber, email, primaryAddress, routingNumber, accountNumber, accountType, attributes = [] } = provider;
  return (
    <>
      {provider.status === EndpointStatus.Pending && <p className="prenote-pending">{texts.prenotePending}</p>}
      <Facts lines>
        <Fact label={texts.phone}>{phoneNumber && formatPhoneNumber(phoneNumber)}</Fact>
        <Fact label={texts.email}>{email}</Fact>
        <Fact label={texts.address}>{primaryAddress && formatAddressOneLine(primaryAddress)}</Fact>
        <Fact label={texts.routingNumber}>{routingNumber}</Fact>
        <Fact label={texts.accountNumber}>{accountNumber && shortMaskedNumber(accountNumber)}</Fact>
        <Fact label={texts.accountType}>{accountType && recipientFieldTexts.accountTypeName(accountType)}</Fact>
        <InstitutionFact label={texts.fiName} name={provider.fiName} address={provider.fiAddress} />
        <Fact label={texts.intermediaryRoutingNumber}>{provider.intermediaryRoutingNumber}</Fact>
        <InstitutionFact
          label={texts.intermediaryFiName}
          name={provider.intermediaryFiName}
          address={provider.intermediaryFiAddress}
        />
        {attributes.map((attribute) => {
          // An attribute without a label is left out, so a new kind appears only once the texts
          // name it. The name is also the React key and has to be unique within one provider.
          const label = attributeLabel(attribute.name);
          return (
            label && (
              <Fact key={attribute.name} label={label}>
                {formatProviderAttribute(attribute)}
              </Fact>
            )
          );
        })}
      </Facts>
    </>
  );
}
