export type ScriptPageProps = {
  /** The whole page. It is the application's own, and brings the script of an outside service. */
  html: string;
  /** The address under which the service knows the application. */
  baseUrl: string;
  /** What a screen reader calls it. */
  title?: string;
  /** What the page tells with `tell(text)`. */
  onMessage: (message: string) => void;
};

/** Goes into the page's head: gives its scripts `tell`, whatever draws the page. */
export const channel = `<script>
function tell(text) {
  var phone = window.ReactNativeWebView;
  if (phone) phone.postMessage(text); else parent.postMessage(text, '*');
}
</script>`;
