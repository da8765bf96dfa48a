import { handleApiError } from '@/core/api/handleApiError';
import { Refusal } from '@/core/api/Refusal';
import { useUploadMultipleFiles } from '@/core/api/uploadFiles';
import { bookingsTab } from '@/core/utils/bookingsTab';
import { useServicesNavigation } from '@/core/utils/routes';
import { useOneRun } from '@/core/utils/useOneRun';
import { useShowResult } from '@/features/bookings/useShowResult';
import { useApplyZavitoServiceMutation } from '../../operatorServicesApi';
import type { Answers, DynamicFormConfig } from '../../types';
import { collectFilesToUpload, mapUploadedFilesToFields, toApplication } from './application';

/** Uploads the files of an application and sends it. Its status then takes the form's place. */
export function useSubmission(form: DynamicFormConfig) {
  const navigation = useServicesNavigation();
  const { mutateAsync: upload, isPending: isUploading } = useUploadMultipleFiles();
  const { mutateAsync: apply, isSuccess: isAccepted } = useApplyZavitoServiceMutation();
  const showResult = useShowResult();
  const { isRunning, run } = useOneRun();

  async function send(answers: Answers) {
    let refused = 'Failed to upload files';
    try {
      const uploads = collectFilesToUpload(form.fields, answers);
      const files = uploads.map(({ file }) => file);
      const stored = files.length > 0 ? await upload({ serviceId: form.serviceId, files }) : null;
      const addresses = mapUploadedFilesToFields(uploads, stored?.data?.files);
      refused = 'Failed to submit form';
      await apply(await toApplication(form, { ...answers, ...addresses }));
      showResult('Submitted Successfully!', form.serviceName, openStatus);
    } catch (failure) {
      const failed = 'Failed to submit form. Please try again.';
      handleApiError(failure, failure instanceof Refusal ? refused : failed);
    }
  }

  function openStatus() {
    const bookings = bookingsTab({ initialTab: 'ongoing' });
    navigation.reset({ index: 1, routes: [bookings, { name: 'DynamicServiceStatus' }] });
  }

  return {
    isSending: isRunning || isAccepted,
    isUploading,
    submit: (answers: Answers) => run(() => send(answers)),
  };
}
