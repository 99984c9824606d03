/**
 * A small web page. Its script can `tell` the app a text and gets the app's texts through `onTold`; on the phone
 * they come as "message" events of the document.
 */
export function page(title: string, content: string, script = ''): string {
  return `<!DOCTYPE html><html lang="en"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>${title}</title>
<style>
body{margin:0;padding:16px;font:16px/1.5 Roboto,sans-serif;color:#212121;background:#fff}
h1{font-size:20px;margin:0 0 12px}
button,.row{display:block;box-sizing:border-box;width:100%;min-height:48px;margin:8px 0;padding:12px;border:1px solid #d0d5da;border-radius:8px;background:#fff;color:inherit;font:inherit;text-align:left;text-decoration:none}
button.main{border:0;background:#0073d8;color:#fff;text-align:center}
label{display:block;margin:12px 0}
input[type=text],textarea,select{display:block;box-sizing:border-box;width:100%;margin-top:4px;padding:12px;border:1px solid #98a2ab;border-radius:8px;font:inherit}
.note{color:#5b6670;font-size:14px}
</style></head><body><h1>${title}</h1>${content}
<script>
const tell = (text) => window.ReactNativeWebView && window.ReactNativeWebView.postMessage(text);
const onTold = (listener) => document.addEventListener('message', (event) => listener(event.data));
const byId = (id) => document.getElementById(id);
${script}
</script></body></html>`;
}
