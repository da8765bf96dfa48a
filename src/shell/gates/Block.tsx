import block from '@/assets/visuals/block.png';
import { useAppSelector } from '@/core/store/store';
import { Gate } from './Gate';

/** Shown to users whom the operator has blocked. */
export function Block() {
  const blockedReason = useAppSelector(({ auth }) => auth.blockedReason);
  const cause = blockedReason && ` due to ${blockedReason}`;
  return <Gate picture={block} title="ACCESS DENIED" text={`Your account has been blocked${cause}`} />;
}
