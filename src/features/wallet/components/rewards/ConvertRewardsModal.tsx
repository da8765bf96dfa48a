import { useState } from 'react';
import { useUserId } from '@/core/store/currentUser';
import { BottomModal } from '@/core/ui/BottomModal';
import { Spoken } from '@/core/ui/Spoken';
import { ringgit } from '@/core/utils/money';
import { useConvertRewardsToWallet } from '../../rewardsApi';
import { ConversionDone } from './ConversionDone';
import { ConversionForm } from './ConversionForm';

type Props = { visible: boolean; onClose: () => void };

/** Converts reward points into wallet money. */
export function ConvertRewardsModal({ visible, onClose }: Props) {
  return visible && <Conversion onClose={onClose} />;
}

/** Lasts from opening to closing, also while another screen covers the sheet. */
function Conversion({ onClose }: Pick<Props, 'onClose'>) {
  const userId = useUserId();
  const { isConverting, convert } = useConvertRewardsToWallet();
  const [points, setPoints] = useState(0);
  const [credited, setCredited] = useState<number | null>(null);
  return (
    <BottomModal
      visible
      title="Convert Points"
      sign="swap-horizontal"
      hasCloseButton
      dim="80"
      onClose={onClose}
    >
      <Spoken text={credited === null ? '' : `Conversion Successful! ${ringgit(credited)}`} />
      {credited === null ? (
        <ConversionForm
          points={points}
          onChoose={setPoints}
          isConverting={isConverting}
          onConvert={(amount) =>
            convert({ user_id: userId, points }, { onSuccess: () => setCredited(amount) })
          }
        />
      ) : (
        <ConversionDone amount={credited} onClose={onClose} />
      )}
    </BottomModal>
  );
}
