import partyPopper from '@/assets/visuals/partyPopper.png';
import worriedFace from '@/assets/visuals/worriedFace.png';
import { FALLBACK_VOUCHER_CODE } from '@/core/config/settings';
import { colors } from '@/core/config/theme';

type StatusLook = {
  /** Without one, a check mark is shown. */
  picture?: number;
  title: string;
  message: string;
  label: string;
  labelColor: string;
  background: string;
  voucher: Voucher;
};

/** `text` is a code that can be copied, or says that there is none. */
export type Voucher = { text: string; isCode: boolean };

/** Any other status means that the application is being worked on. */
export function getStatusLook(status?: string, voucherCode?: string | null): StatusLook {
  switch (status) {
    case 'completed':
      return {
        picture: partyPopper,
        title: 'Congratulations!',
        message:
          "Your application is complete. Don't forget to redeem your voucher code to top up VuzezuZed for food delivery, bill payments, and more!",
        label: 'Completed',
        labelColor: colors.white,
        background: colors.primary,
        voucher: codeOrNothing(voucherCode || FALLBACK_VOUCHER_CODE),
      };
    case 'rejected':
      return {
        picture: worriedFace,
        title: 'We are Sorry!',
        message:
          'Thank you for your application. Unfortunately, your order was not completed. If you have any questions or need assistance, please reach out for support.',
        label: 'Incompleted',
        labelColor: colors.white,
        background: colors.danger,
        voucher: { text: 'Not Available', isCode: false },
      };
    default:
      return {
        title: 'Submitted Successfully!',
        message:
          'Your application has been submitted successfully. A representative will reach out to you shortly with an update on the status.',
        label: 'In Progress',
        labelColor: colors.textMain,
        background: colors.mutedBorder,
        voucher: codeOrNothing(''),
      };
  }
}

const codeOrNothing = (code: string): Voucher =>
  code ? { text: code, isCode: true } : { text: 'Voucher Code', isCode: false };
