/*
 * Lists the accounts as an accordion, each item holding the documents of its account or the prompt
 * to enrol it. Where no account is electronic, a single general prompt takes the place of the
 * whole list.
 */
import type { EdocAccountPreference } from '@/api/edocs';
import { AccordionGroup } from '@/ui-kit/layout/AccordionGroup';
import { AccordionGroupItem } from '@/ui-kit/layout/AccordionGroupItem';
import { AccountName } from '../AccountName';
import { isElectronic } from '../documentTypes';
import { AccountDocumentsList } from './AccountDocumentsList';
import { DocumentsNotEnrolledPrompt } from './DocumentsNotEnrolledPrompt';
import { DocumentsTimePeriodText, type LoadedDocumentsProps } from './LoadedDocuments';

/**
 * Each item passes the id of its own account, so a shared one is ruled out here.
 */
interface AccountsDocumentsAccordionProps extends Omit<LoadedDocumentsProps, 'accountId'> {
  accounts: readonly EdocAccountPreference[];
}

/** Every account that gets such documents; one is open at a time. */
export function AccountsDocumentsAccordion({ accounts, ...documents }: AccountsDocumentsAccordionProps) {
  // Looks at hidden accounts too, and an empty list also ends here, since `some` finds nothing in
  // it.
  if (!accounts.some(({ preference }) => isElectronic(preference))) {
    return <DocumentsNotEnrolledPrompt type={documents.type} />;
  }
  // What the customer has hidden shows only while it goes on getting documents here.
  const listed = accounts.filter(({ hidden, preference }) => !hidden || isElectronic(preference));
  // The key starts the accordion afresh for another document type, so an item opened under one
  // type doesn't stay open under the next.
  return (
    <>
      <DocumentsTimePeriodText type={documents.type} />
      <AccordionGroup key={documents.type}>
        {listed.map((account) => (
          <AccordionGroupItem key={account.userAccountId} id={String(account.userAccountId)} title={<AccountName account={account} />}>
            <AccountDocumentsList accountId={account.userAccountId} preference={account.preference} {...documents} />
          </AccordionGroupItem>
        ))}
      </AccordionGroup>
    </>
  );
}
