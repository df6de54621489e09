/*
 * Holds the documents' place with a list placeholder while they load.
 */
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';

export const DocumentsLoadingSkeleton = () => <ListPlaceholder alone />;
