/** The app's own signs: tab icons, flags, marks, and what the phone shows of the app. */
const sign = (object, pixels) => ({ size: [pixels], whole: object });
const flag = (object) => sign(object, 96);

/**
 * With `whole`, `paint` returns early: the trimmed object is fitted into the size and what remains
 * is transparent, without backdrop, shadow or words. One number in `size` makes a square;
 * `zavito.png` gives width, then height.
 */
export const signs = {
  'zavito.png': { size: [64, 80], whole: 'markGlyph' },
  'reward.png': sign('reward', 80),
  'wallet.png': sign('wallet', 80),
  'order.png': sign('order', 80),
  'malaysia.png': flag('malaysia'),
  'brunei.png': flag('brunei'),
  'english.png': flag('english'),
  'malay.png': flag('malay'),
  'chinese.png': flag('chinese'),
  'iban.png': flag('iban'),
  'google.png': sign('googleMark', 72),
  'apple.png': sign('appleMark', 72),
  'email.png': sign('email', 72),
  'heartFilled.png': sign('heartFilled', 72),
  'star.png': sign('starSign', 48),
  'basket.png': sign('basket', 84),
  'locationPin.png': sign('locationPin', 60),
  'locationAddress.png': sign('locationAddress', 72),
  'userIcon.png': sign('userIcon', 72),
  'clock.png': sign('clock', 72),
  'note.png': sign('note', 72),
  'delete.png': sign('delete', 72),
  'phone.png': sign('phoneCall', 72),
  'chat.png': sign('chat', 72),
  'help.png': sign('help', 72),
  'checkbox.png': sign('checkbox', 72),
  'checkboxFilled.png': sign('checkboxFilled', 72),
  'radio.png': sign('radio', 72),
  'radioFilled.png': sign('radioFilled', 72),
  'noInternet.png': sign('wifiOff', 240),
};

/**
 * Objects here stand by their middle, their ground and their width: the mark of `icon.png`, 470
 * wide around 512, runs from 277 to 747. Its `storeIcon` takes it past the encoders chosen by
 * extension to the one that removes alpha.
 */
export const app = {
  'icon.png': { size: [1024], storeIcon: true, backdrop: 'brand', objects: [['markWhite', 512, 800, 470]] },
  'adaptive-icon.png': { size: [1024], objects: [['markWhite', 512, 722, 340]] },
  'splash.png': { size: [512], objects: [['tile', 256, 440, 372]] },
  'favicon.png': { size: [96], whole: 'tile' },
};
