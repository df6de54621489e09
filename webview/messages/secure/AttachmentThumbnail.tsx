import { useState } from 'react';
import { File, FileImage, FileText } from 'lucide-react';
import { Icon } from '@/ui-kit/icons/Icon';
import { styleClass } from '@/ui-kit/style';

const picture = styleClass({ maxWidth: 48, maxHeight: 48 });

/** The kind of file, going by its name; with an address, the picture itself. */
export function AttachmentThumbnail({ name, url, index }: { name: string; url?: string; index: number }) {
  // Not every browser can draw what every camera makes.
  const [isDrawable, setDrawable] = useState(true);
  const isImage = /image|\.jpe?g|\.png/.test(name);
  if (isImage && url && isDrawable) {
    return <img className={picture} src={url} alt={`File ${index}`} onError={() => setDrawable(false)} />;
  }
  if (isImage) return <Icon icon={FileImage} size="2x" />;
  return <Icon icon={name.includes('.pdf') ? FileText : File} size="2x" />;
}
