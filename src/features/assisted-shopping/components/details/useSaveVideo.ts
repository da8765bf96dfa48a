import { platformVariant, systemVersion } from '@/core/config/platformVariant';
import { type TextKey, useTranslate } from '@/core/i18n/useTranslate';
import { saveVideoToGallery } from '@/core/platform/files';
import { isWebLink } from '@/core/platform/isWebLink';
import { useSnackbar } from '@/core/ui/SnackbarProvider';
import { permissions } from '@/core/utils/permissions';
import { useOneRun } from '@/core/utils/useOneRun';

/** Older phones let an app write into the gallery only with this permission. */
const LEVEL_WITHOUT_PERMISSION = 29;

/** Puts a video of the web into the phone's gallery. */
export function useSaveVideo(url: string) {
  const t = useTranslate();
  const { showSnackbar } = useSnackbar();
  const { isRunning, run } = useOneRun();
  const tell = (text: TextKey) => showSnackbar({ children: t(text), duration: 3000 });

  async function download() {
    const asks = platformVariant === 'android' && systemVersion < LEVEL_WITHOUT_PERMISSION;
    if (asks && !(await permissions.requestMultiplePermissions(['writeStorage'], 'Storage'))) {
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
