/*
 * Draws one section of an accordion whose open state lives in the surrounding context: it keeps
 * none itself, and a change only hands its id to toggleItem.
 */
import { useContext, type ReactNode } from 'react';
import { sideRoom } from '@/core/theme';
import { styleClass } from '@/ui-kit/style';
import { Accordion } from './Accordion';
import { AccordionContext } from './AccordionContext';

export interface AccordionGroupItemProps {
  id: string;
  title: ReactNode;
  children?: ReactNode;
}

const room = styleClass({ padding: `1rem ${sideRoom}` });

export function AccordionGroupItem({ id, title, children }: AccordionGroupItemProps) {
  // Items are matched by id alone, so two with the same id in one group would open and close
  // together.
  const { selectedItem, toggleItem, isExpandAll } = useContext(AccordionContext);
  return (
    <Accordion
      className="accordion-item"
      title={title}
      connected
      unmountOnClose
      expanded={isExpandAll || selectedItem === id}
      disabled={isExpandAll}
      onChange={() => toggleItem(id)}
      panelProps={{ className: room }}
    >
      <div className={room}>{children}</div>
    </Accordion>
  );
}
