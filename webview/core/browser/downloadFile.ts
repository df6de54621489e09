import { isMobileApp } from '@/core/bridge';
import { readFile } from '@/core/rest/readFile';
import { requestForProfile } from '@/core/rest/requestForProfile';
import { openFile } from './openExternal';
import { saveFile } from './saveFile';

const nameIn = (disposition = '') => /filename="?([^";]+)/i.exec(disposition)?.[1];

/**
 * Saves a file that the bank writes. Done only once the bank has handed it over: a window of its own would show a
 * refusal as a page of code, and nobody here would know. The native app has a download of its own.
 */
export async function downloadFile(address: string, fileType: string): Promise<void> {
  if (isMobileApp()) return void openFile(address, fileType);
  const { data, headers } = await readFile(async () => {
    const response = await requestForProfile<Blob>({ url: address, responseType: 'blob' });
    // A refusal may come as if all were well, and so may a page of what stands between here and the bank.
    if (/^(text\/html|application\/json)/.test(response.data.type)) throw Object.assign(new Error(), { response });
    return response;
  });
  saveFile(data, nameIn(headers['content-disposition'] as string | undefined) ?? `download.${fileType.toLowerCase()}`);
}
