import { useState } from 'react';
import { BottomModal } from '@/core/ui/BottomModal';
import { ConversionDone } from './ConversionDone';
import { ConversionForm } from './ConversionForm';

type Props = { visible: boolean; onClose: () => void };

/** Converts reward points into wallet money. */
export function ConvertRewardsModal({ visible, onClose }: Props) {
  return (
    <BottomModal
      visible={visible}
      title="Convert Points"
      sign="swap-horizontal"
      hasCloseButton
      dim="80"
      onClose={onClose}
    >
      <Conversion onClose={onClose} />
    </BottomModal>
  );
}

function Conversion({ onClose }: Pick<Props, 'onClose'>) {
  const [credited, setCredited] = useState<number | null>(null);
  return credited === null ? (
    <ConversionForm onDone={setCredited} />
  ) : (
    <ConversionDone amount={credited} onClose={onClose} />
  );
}
