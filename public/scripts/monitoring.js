/* Starts the deployment's monitoring agent, if it has one, without holding up the page. */
try {
  const { agent, settings = {} } = window.config.monitoring || {};
  if (agent) {
    const script = document.createElement('script');
    script.src = `./scripts/${agent}`;
    script.dataset.settings = Object.entries(settings)
      .map(([name, value]) => `${name.replace(/^_/, '')}=${value}`)
      .join('|');
    document.head.append(script);
  }
} catch (error) {
  console.error('Error:', error);
}
