/*
 * Fetches a notice's text by GET and hands it to a script callback. GetJson files the request
 * under a new number and starts ReqGetJson, which looks that number up, waits for the answer,
 * calls back and drops the entry.
 */
using System.Collections;

namespace Ostrel.Script;

/// <summary>Fetches the texts of notices.</summary>
[ScriptSlots]
public class Notice : Component
{
    readonly Dictionary<int, UrlItem> requestList = new();
    int requestIndex;

    public void GetJson(string url, ScriptFunction callback)
    {
        if (string.IsNullOrEmpty(url))
        {
            Log.Error("url为空");
            return;
        }
        requestIndex++;
        requestList[requestIndex] = new UrlItem { url = url, reqGetJsonAction = text => callback?.Run(text), luaGetJsonCallback = callback };
        // The main loop runs the task where there is one; this component is only the fallback.
        Component runner = MainLoop.Instance;
        if (runner == null) runner = this;
        runner.StartTask(ReqGetJson(requestIndex));
    }

    public IEnumerator ReqGetJson(int index)
    {
        if (!requestList.TryGetValue(index, out UrlItem item)) yield break;
        using Engine.WebRequest request = Engine.WebRequest.Get(item.url);
        yield return request.Send();
        try
        {
            item.reqGetJsonAction(request.text);
        }
        finally
        {
            // Runs even when the callback throws, so no entry outlives its request.
            item.luaGetJsonCallback?.Dispose();
            requestList.Remove(index);
        }
    }
}
