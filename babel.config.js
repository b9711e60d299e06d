module.exports = (api) => {
  api.cache.using(() => process.env.NODE_ENV);
  return {
    // The PDF library asks for `import.meta`, which a classic script lacks.
    presets: [['babel-preset-expo', { unstable_transformImportMeta: true }]],
    // Node runs the unit tests, and loads a screen's late parts only in this form.
    plugins: process.env.NODE_ENV === 'test' ? ['@babel/plugin-transform-dynamic-import'] : [],
  };
};
