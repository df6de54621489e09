import type { ApiResponse } from '@/core/rest';
import { answer, body, del, get, post, put, query, serviceClass, type ServerValue } from './frame';

/** Alerts that the bank delivered. The two deletes take their body in the options, as `data`. */
export class MessagesApi extends serviceClass({
  getStats: get('/v3/messages/stats', answer<{ NEW?: number }>()),
  getAlerts: get('/v3/messages', query(), answer<ServerPage<ServerAlert>>()),
  getAlert: get('/v3/messages/{id}', answer<ServerAlert>()),
  markSeen: put('/v3/messages/status/SEEN', body<number[]>()),
  markAllSeen: put('/v3/messages/bulk-status/SEEN', body<MessageBulkRequest>()),
  deleteAlerts: del('/v3/messages'),
  deleteAllAlerts: del('/v3/messages/bulk-delete'),
}) {}

/** The customer's conversations with the bank. The bulk delete takes its body in the options, as `data`. */
export class SecureMessagesApi extends serviceClass({
  getStats: get('/v3/messages/secure/stats', answer<{ REPLIED?: number }>()),
  getMessages: get('/v4/messages/secure', query(), answer<ServerPage<ServerSecureMessage>>()),
  getMessage: get('/v4/messages/secure/{id}', answer<ServerSecureMessage>()),
  markRead: put('/v3/messages/secure/{id}/read'),
  markAllRead: put('/v4/messages/secure/bulk-status/read', body<MessageBulkRequest>()),
  deleteMessage: del('/v3/messages/secure/{id}'),
  deleteAllMessages: del('/v4/messages/secure/bulk-delete'),
  createMessage: post('/v4/messages/secure', body<object>(), answer<ServerSecureMessage>()),
  reply: put('/v4/messages/secure/{id}', body<ServerReply>(), answer<ServerSecureMessage>()),
  uploadAttachment: post('/v4/messages/secure/attachment', body<FormData>(), answer<UploadedAttachment>()),
  getAttachment: get('/v4/messages/secure/attachment/{fileId}/content', answer<Blob>()),
}) {}

export interface ServerPage<Message> {
  /** Counted from 0. */
  page: { number: number; size: number };
  total: { hits: number; pages: number };
  results: Message[];
}

/** Names every message that the criteria find, but for those listed. */
export interface MessageBulkRequest {
  messageIds: number[];
  selectAll: true;
  [criterion: string]: unknown;
}

export interface ServerAlert {
  id: number;
  msgType: string;
  sourceId?: unknown;
  sourceTimestamp: string;
  subject: string;
  /** Markup. */
  body: string;
  /** "SEEN" once read. */
  status: string;
  /** The campaign that sent it. */
  messageSourceId?: string | number;
}

/** How the virus scan of a file stands. */
export const AttachmentScanStatus = {
  Pending: 'SCAN_PENDING',
  Failed: 'SCAN_FAILED',
  Success: 'SCAN_SUCCESS',
  Error: 'SCAN_ERROR',
  Disabled: 'SCAN_DISABLED',
} as const;
export type AttachmentScanStatus = ServerValue<typeof AttachmentScanStatus>;

export interface UploadedAttachment {
  fileId: string;
  statusCode: AttachmentScanStatus;
}

export interface SentAttachment extends UploadedAttachment {
  fileName: string;
  /** In bytes. */
  size: number;
}

/** One entry of a conversation. */
export interface ServerMessageDetail {
  id: number;
  createdBy: string;
  createdByType: string;
  /** "MM/DD/YYYY hh:mm A". */
  createdTimestamp: string;
  /** Markup. */
  body: string;
  fileAttachments?: SentAttachment[];
}

export interface ServerSecureMessage {
  id: number;
  /** "REPLIED" while an answer of the bank waits to be read. */
  status: string;
  subject: string;
  topic?: string;
  issue?: string;
  createdBy: string;
  createdByType: string;
  createdTimestamp?: string;
  updatedTimestamp?: string;
  updatedIsoTimestamp: string;
  messageDetails: ServerMessageDetail[];
}

interface ServerReply {
  body: string;
  fileAttachments: { fileId: string }[];
}

export type AttachmentResponse = ApiResponse<Blob>;
