/*
 * What a deployment knows and a build does not. The deployment puts its own copy in place of this file:
 * `medallia` holds the survey kit's tokens and forms, `monitoring` the monitoring agent's file name in
 * this folder and its settings.
 */
window.config = window.config || {};
