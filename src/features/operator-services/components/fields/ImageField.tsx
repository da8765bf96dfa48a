import type { LocalFile } from '@/core/platform/types';
import { FormField } from '@/core/ui/FormField';
import { PhotoStrip } from '@/core/ui/PhotoStrip';
import { captureImage, chooseImages } from '@/core/utils/photos';
import type { FieldProps } from './types';

/** Holds one photo: the next one takes its place. */
export function ImageField({ field, answer, error, onChange }: FieldProps<LocalFile>) {
  function take(photo: string | null | undefined) {
    if (photo) onChange({ uri: photo });
  }

  return (
    <FormField label={field.label} error={error}>
      <PhotoStrip
        photos={answer ? [answer.uri] : []}
        onChange={() => onChange(null)}
        max={5}
        onCapture={async () => take(await captureImage())}
        onChoose={async () => take((await chooseImages(1))[0])}
      />
    </FormField>
  );
}
