/*
 * Shows an account's documents where its preference is electronic, and otherwise the prompt to
 * enrol, so no documents are requested from here for the others.
 */
import type { DeliveryPreference } from '@/api/accounts';
import { isElectronic } from '../documentTypes';
import { DocumentsNotEnrolledPrompt } from './DocumentsNotEnrolledPrompt';
import { LoadedDocuments, type LoadedDocumentsProps } from './LoadedDocuments';

interface AccountDocumentsListProps extends LoadedDocumentsProps {
  /**
   * Required here, though optional in the base: without it the prompt would use its general texts.
   */
  accountId: number;
  preference?: DeliveryPreference;
}

export const AccountDocumentsList = ({ preference, ...documents }: AccountDocumentsListProps) =>
  isElectronic(preference) ? (
    <LoadedDocuments {...documents} />
  ) : (
    <DocumentsNotEnrolledPrompt type={documents.type} accountId={documents.accountId} />
  );
