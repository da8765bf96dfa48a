/** The app's own signs: tab icons, flags and what the phone shows of the app. */
const sign = (object, pixels) => ({ size: [pixels], whole: object });

export const visuals = {
  'zavito.png': { size: [64, 80], whole: 'markGlyph' },
  'reward.png': sign('reward', 80),
  'wallet.png': sign('wallet', 80),
  'order.png': sign('order', 80),
  'malaysia.png': sign('malaysia', 96),
  'brunei.png': sign('brunei', 96),
  'english.png': sign('english', 96),
  'malay.png': sign('malay', 96),
  'chinese.png': sign('chinese', 96),
  'iban.png': sign('iban', 96),
  'homeAddress.png': sign('house', 96),
  'workAddress.png': sign('office', 96),
  'saved.png': sign('pinRound', 96),
};

export const app = {
  'icon.png': { size: [1024], storeIcon: true, backdrop: 'brand', objects: [['markWhite', 512, 800, 470]] },
  'adaptive-icon.png': { size: [1024], objects: [['markWhite', 512, 722, 340]] },
  'splash.png': { size: [512], objects: [['tile', 256, 440, 372]] },
  'favicon.png': { size: [96], whole: 'tile' },
};
