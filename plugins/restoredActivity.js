const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

/**
 * When Android has closed the app to save memory, it opens it again with the message or link that
 * once started it. Those were followed then: only what is tapped now may open something.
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
