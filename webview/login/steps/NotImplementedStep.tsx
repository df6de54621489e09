import type { StepProps } from '../ChallengeContext';

export const NotImplementedStep = ({ challenge }: StepProps) => <>{`${challenge.type} has not been implemented yet`}</>;
