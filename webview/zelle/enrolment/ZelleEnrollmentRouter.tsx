import ComingSoonNotice from '@/core/shell/ComingSoonNotice';

/** The steps of joining the network. */
export default function ZelleEnrollmentRouter(_props: { zelleEntryPointUrl: string }) {
  return <ComingSoonNotice />;
}
