import { useContext, type ReactNode } from 'react';
import { styleClass, useAppTheme } from '@/ui-kit/style';
import { Accordion } from './Accordion';
import { AccordionContext } from './AccordionContext';

export interface AccordionGroupItemProps {
  id: string;
  title: ReactNode;
  children?: ReactNode;
}

const body = styleClass({ padding: '1rem' });

export function AccordionGroupItem({ id, title, children }: AccordionGroupItemProps) {
  const { selectedItem, toggleItem, isExpandAll } = useContext(AccordionContext);
  const { spacing } = useAppTheme();
  return (
    <Accordion
      className="accordion-item"
      title={title}
      connected
      unmountOnClose
      expanded={isExpandAll || selectedItem === id}
      disabled={isExpandAll}
      onChange={() => toggleItem(id)}
      panelProps={{ className: styleClass({ padding: spacing(3) }) }}
    >
      <div className={body}>{children}</div>
    </Accordion>
  );
}
