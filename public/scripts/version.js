/* Reads the version of this bundle from the file beside the page; until then it is "build_". */
document.title = document.currentScript.dataset.title;
window.APP_VERSION_NUMBER = 'build_';
window.appVersionRead = fetch('./version.txt')
  .then(reply => reply.text())
  .then(text => {
    const { version } = JSON.parse(text).versionInfo;
    if (typeof version !== 'string') throw new Error('no version');
    window.APP_VERSION_NUMBER = version;
    console.info('Using build version:', version);
  })
  .catch(() => console.warn('Using build version:', window.APP_VERSION_NUMBER));
