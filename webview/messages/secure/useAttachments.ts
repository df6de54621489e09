import { useEffect, useRef, useState } from 'react';
import type { AttachmentScanStatus } from '@/api/messages';
import { getCompanyAttribute } from '@/core/settings';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { destroyNotifications, notifyError, ToastType } from '@/ui-kit/notifications';
import { uploadSecureMessageAttachment } from '../state/secureMessageRequests';
import { formatFileSize } from './formatFileSize';
import { secureMessagesL10n } from './secureMessagesL10n';

/** A file that the bank has received and that goes along with the message. */
export interface PickedFile {
  file: File;
  /** A local address of the content. */
  url: string;
  fileId: string;
  statusCode: AttachmentScanStatus;
}

const texts = secureMessagesL10n.newMessage.attachments;
const limitOf = (name: string) =>
  Number(getCompanyAttribute<unknown>(`messages.secureMessage.attachments.${name}`, undefined) ?? Infinity);

/** Some phones give every photo the same name. */
const isSameFile = (a: File, b: File) =>
  a.name === b.name && a.size === b.size && a.lastModified === b.lastModified;

/** Why the file can't go along with the others; nothing when it can. */
function findFileProblem(file: File, attached: readonly File[]): string | undefined {
  const { name } = file;
  const largest = limitOf('maxFileSize');
  const largestTotal = limitOf('maxTotalAttachmentsSize');
  if (name.length > limitOf('maxFilenameLength')) return texts.fileNameLengthError(name);
  if (file.size > largest) return texts.maxFileSize({ name, size: formatFileSize(largest) });
  const total = attached.reduce((sum, { size }) => sum + size, file.size);
  return total > largestTotal ? texts.maxTotalFilesSize({ name, size: formatFileSize(largestTotal) }) : undefined;
}

export interface Attachments {
  files: readonly PickedFile[];
  isUploading: boolean;
  /** Uploads the files one after the other; each stands in the list once it has arrived. */
  pick(files: readonly File[]): void;
  remove(file: PickedFile): void;
  /**
   * Waits for the uploads. Nothing when one of them failed, and the customer decides what happens then; nor when the
   * message was given up meanwhile.
   */
  settle(): Promise<readonly PickedFile[] | undefined>;
}

/** The files of a message that is being written. */
export function useAttachments(): Attachments {
  const [files, setFiles] = useState<readonly PickedFile[]>([]);
  const [isUploading, setUploading] = useState(false);
  const isShown = useIsShown();
  // Files are removed while others are on their way, so each change begins with the newest list.
  const latest = useRef(files);
  const uploads = useRef<Promise<void>>(Promise.resolve());
  const problems = useRef(0);

  useEffect(
    () => () => {
      for (const { url } of latest.current) URL.revokeObjectURL(url);
    },
    [],
  );

  const change = (next: readonly PickedFile[]) => {
    latest.current = next;
    setFiles(next);
  };

  const refuse = (message: unknown) => {
    problems.current += 1;
    notifyError({ message });
  };

  async function attach(file: File): Promise<void> {
    const attached = latest.current.map((one) => one.file);
    if (!isShown() || attached.some((one) => isSameFile(one, file))) return;
    const problem = findFileProblem(file, attached);
    if (problem) {
      refuse(problem);
      return;
    }
    try {
      const uploaded = await uploadSecureMessageAttachment(file);
      if (isShown()) change([...latest.current, { ...uploaded, file, url: URL.createObjectURL(file) }]);
    } catch (error) {
      if (isShown()) refuse(error);
    }
  }

  return {
    files,
    isUploading,
    pick: (picked) => {
      // What went wrong with the last choice is over.
      destroyNotifications(ToastType.Error);
      const run = async () => {
        for (const file of picked) await attach(file);
      };
      const running = uploads.current.then(run);
      uploads.current = running;
      setUploading(true);
      void running.then(() => {
        if (uploads.current === running) setUploading(false);
      });
    },
    remove: (removed) => {
      URL.revokeObjectURL(removed.url);
      change(latest.current.filter((one) => one !== removed));
    },
    settle: async () => {
      const before = problems.current;
      let awaited: Promise<void>;
      do {
        awaited = uploads.current;
        await awaited;
      } while (awaited !== uploads.current);
      return isShown() && problems.current === before ? latest.current : undefined;
    },
  };
}
