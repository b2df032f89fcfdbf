const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

/**
 * Android may close the app to save memory and later restore it with the message or link that first
 * opened it. Drop that intent, or the app would open the same page again.
 */
module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const { contents } = CodeGenerator.mergeContents({
      src: activity.modResults.contents,
      tag: 'restored-activity',
      newSrc: '    if (savedInstanceState != null) intent = android.content.Intent()',
      anchor: /super\.onCreate\(/,
      offset: 0,
      comment: '    //',
    });
    activity.modResults.contents = contents;
    return activity;
  });
