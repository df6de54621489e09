/*
 * Draws one parent category as an accordion, closed at first, that shows either the view or the
 * edit form. The panel owns just the flag between them: the view's edit button sets it, and the
 * form clears it on cancel or when a save is through.
 */
import { useState } from 'react';
import type { Category } from '@/api/categories';
import { Accordion } from '@/ui-kit/layout/Accordion';
import { Card } from '@/ui-kit/layout/Card';
import { Text } from '@/ui-kit/text/Text';
import { CategoryEditForm } from './CategoryEditForm';
import type { CategoryGroupType } from './categoryGroups';
import { ParentCategoryView } from './ParentCategoryView';

export function ParentCategoryPanel({ parent, type }: { parent: Category; type: CategoryGroupType }) {
  // Switching back to the view unmounts the form, so the next edit starts from the names and
  // subcategories of that moment.
  const [isEditing, setIsEditing] = useState(false);
  return (
    <Accordion
      className="account-summary accordion-account-summary parent-category-container"
      connected
      defaultClosed
      title={
        <Text as="span" weight="bold" className="parent-name">
          {parent.name}
        </Text>
      }
    >
      <Card>
        {isEditing ? (
          <CategoryEditForm parent={parent} type={type} onClose={() => setIsEditing(false)} />
        ) : (
          <ParentCategoryView parent={parent} type={type} onEditClick={() => setIsEditing(true)} />
        )}
      </Card>
    </Accordion>
  );
}
