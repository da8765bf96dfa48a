import { type TextKey, useTranslate } from '@/core/i18n/useTranslate';
import { saveVideoToGallery } from '@/core/platform/files';
import { isWebLink } from '@/core/platform/isWebLink';
import { useSnackbar } from '@/core/ui/SnackbarProvider';
import { permissions } from '@/core/utils/permissions';
import { useOneRun } from '@/core/utils/useOneRun';

/** Puts a video of the web into the phone's gallery. */
export function useSaveVideo(url: string) {
  const t = useTranslate();
  const { showSnackbar } = useSnackbar();
  const { isRunning, run } = useOneRun();
  const tell = (text: TextKey) => showSnackbar({ children: t(text), duration: 3000 });

  async function download() {
    if (!(await permissions.checkAddToGalleryPermission())) {
      return tell('ruvoTandle.details.storagePermissionRequired');
    }
    try {
      if (!isWebLink(url)) throw new Error('Not a web address');
      await saveVideoToGallery(url);
      tell('ruvoTandle.details.videoSavedToGallery');
    } catch {
      tell('ruvoTandle.details.videoDownloadError');
    }
  }

  return { isSaving: isRunning, save: () => run(download) };
}
