import { Target } from 'lucide-react';
import { useState } from 'react';
import type { Goal } from '@/api/goals';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { GoalForm } from './GoalForm';
import { GoalIntro } from './GoalIntro';

const { createGoal, editGoal } = financialWellnessL10n;

interface GoalDrawerProps {
  isOpen: boolean;
  /** Called when the drawer is to close. */
  done: () => void;
  /** The goal to change. */
  goal?: Goal;
  onChanged?: () => void;
}

/** The drawer's content goes with it, so that each opening begins anew. */
function GoalDrawerContent({ done, ...form }: Omit<GoalDrawerProps, 'isOpen'>) {
  const [isIntro, setIntro] = useState(!form.goal);
  return isIntro ? <GoalIntro next={() => setIntro(false)} /> : <GoalForm {...form} onComplete={done} />;
}

/** Makes a goal, or changes one. */
export const GoalDrawer = ({ isOpen, done, goal, onChanged }: GoalDrawerProps) => (
  <Drawer isOpen={isOpen} onClose={done} className="goal-drawer" eventName="goal">
    <DrawerHeader
      title={goal ? editGoal.title : createGoal.title}
      subTitle={goal ? undefined : createGoal.subtitle}
      icon={Target}
    />
    <DrawerContent>
      <GoalDrawerContent {...{ done, goal, onChanged }} />
    </DrawerContent>
  </Drawer>
);
