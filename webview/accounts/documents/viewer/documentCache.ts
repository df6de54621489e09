import { useState } from 'react';
import { loadDocuments, type DocumentsByYear } from '../../services/documentServices';
import type { DocumentType } from '../documentTypes';

export interface DocumentCache {
  /** What has been loaded already. */
  find(type: DocumentType, accountId?: number): DocumentsByYear | undefined;
  /** A failed read is kept by nobody, so the next one asks again. */
  load(type: DocumentType, accountId?: number): Promise<DocumentsByYear | undefined>;
}

function createDocumentCache(): DocumentCache {
  const known = new Map<string, DocumentsByYear>();
  const keyOf = (type: DocumentType, accountId?: number) => `${type}/${accountId ?? ''}`;
  return {
    find: (type, accountId) => known.get(keyOf(type, accountId)),
    async load(type, accountId) {
      const documents = known.get(keyOf(type, accountId)) ?? (await loadDocuments(type, accountId));
      if (documents) known.set(keyOf(type, accountId), documents);
      return documents;
    },
  };
}

/** Lives as long as the viewer that holds it. */
export const useDocumentCache = (): DocumentCache => useState(createDocumentCache)[0];
