// The app has one look: on a phone that is set to dark, what Android draws itself would not fit it.
const { withAndroidStyles } = require('expo/config-plugins');

const FORCED = 'android:forceDarkAllowed';

module.exports = (config) =>
  withAndroidStyles(config, (android) => {
    const theme = android.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    theme.item = [...theme.item.filter(({ $ }) => $.name !== FORCED), { $: { name: FORCED }, _: 'false' }];
    return android;
  });
