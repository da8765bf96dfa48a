import { fireEvent, render, screen } from '@testing-library/react';
import { hook } from '@/core/platform/sandboxHook';
import { eventBus } from '@/core/utils/emitters';
import { showContactOptions } from './ContactOptionsSheet';

test('a phone number is reached by WhatsApp or by phone', async () => {
  eventBus.on('showBottomSheet', ({ content }) => render(content));
  showContactOptions('+60123456789');
  fireEvent.click(screen.getByText('WhatsApp'));
  fireEvent.click(screen.getByText('Phone'));
  await screen.findByText('Actions');
  const opened = hook.calls.filter(({ name }) => name === 'openLink').map(({ args }) => args[0]);
  expect(opened).toEqual(['whatsapp://send?phone=+60123456789', 'tel:+60123456789']);
});
