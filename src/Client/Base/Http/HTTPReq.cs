/*
 * Gives scripts a set of web calls, each made of a starter and the task that it runs. The task
 * waits for the answer, then calls the script function while the request is still open, because
 * the using disposes it afterwards. The calls differ in what the function receives: text alone,
 * bytes with a failure flag, or text, error and bytes. Pictures are also kept by address.
 */
using System.Collections;
using System.Text;
using Ostrel.Base;
using Ostrel.Common;

namespace Ostrel.Script;

/// <summary>Requests of the scripts. The script function gets the answer, failures as well.</summary>
[ScriptSlots]
public class HTTPReq : Component
{
    /// <summary>
    /// Made at the first picture; nothing here removes an entry, so the sprites stay as long as
    /// this component holds them.
    /// </summary>
    Dictionary<string, Sprite> downSpriteDic;

    public void RequestRecord(string url, ScriptFunction callback) => StartTask(Req(url, callback));

    public IEnumerator Req(string url, ScriptFunction callback)
    {
        using var www = new WWW(url, WWW.TIME_OUT);
        yield return www;
        // The error goes to the log alone, so the script has to judge by the text.
        if (!string.IsNullOrEmpty(www.error)) Log.Info(url + www.error);
        callback?.Run(www.text);
    }

    public void RequestRecord_Raw(string url, ScriptFunction callback) => StartTask(Req_Raw(url, callback));

    public IEnumerator Req_Raw(string url, ScriptFunction callback)
    {
        using var www = new WWW(url, WWW.TIME_OUT);
        yield return www;
        bool failed = !string.IsNullOrEmpty(www.error);
        if (failed) Log.Error(url + www.error);
        // The second argument is true on failure, and the bytes are passed on either way.
        callback?.Run(www.bytes, failed);
    }

    public void RequestRecord_Timeout(string url, int timeout, ScriptFunction callback) => StartTask(Req_Timeout(url, timeout, callback));

    public IEnumerator Req_Timeout(string url, int timeout, ScriptFunction callback)
    {
        using Engine.WebRequest request = Engine.WebRequest.Get(url);
        // Handed to the engine as given, without a default for 0 or less.
        request.timeout = timeout;
        yield return request.Send();
        callback?.Run(request.text, request.error, request.bytes);
    }

    public void RequestFriendsRecords(string url, string[] roleids, ScriptFunction callback) => StartTask(ReqPost(url, roleids, callback));

    public IEnumerator ReqPost(string url, string[] roleids, ScriptFunction callback)
    {
        using Engine.WebRequest request = Engine.WebRequest.Post(url, Encoding.Default.GetBytes(Json.Write(roleids)), "application/json");
        yield return request.Send();
        if (!string.IsNullOrEmpty(request.error)) Log.Info(url + request.error);
        callback?.Run(request.text);
    }

    public void HttpPostJson(string url, string jsonData, ScriptFunction callback) => StartTask(PostJson(url, jsonData, callback));

    public IEnumerator PostJson(string url, string jsonData, ScriptFunction callback)
    {
        using Engine.WebRequest request = Engine.WebRequest.Post(url, Encoding.UTF8.GetBytes(jsonData), "application/json;charset=utf-8");
        yield return request.Send();
        callback?.Run(request.text, request.error, request.bytes);
    }

    public void DownLoadImage(string url, ScriptFunction callback) => StartTask(DownSprite(url, callback));

    /// <summary>Each address is loaded once; a failure calls nothing.</summary>
    public IEnumerator DownSprite(string url, ScriptFunction callback)
    {
        downSpriteDic ??= new();
        // An entry exists only after a finished load, so calls for the same address that overlap
        // each load it, and the last one's sprite stays.
        if (downSpriteDic.TryGetValue(url, out Sprite known))
        {
            callback?.Run(known);
            yield break;
        }
        using var www = new WWW(url, WWW.TIME_OUT);
        yield return www;
        // Nothing is stored on failure, so a later call for this address tries again.
        if (!string.IsNullOrEmpty(www.error)) yield break;
        Picture picture = www.texture;
        // The server's page instead of a picture.
        if (picture == null) yield break;
        var sprite = new Sprite(picture, new Rect(0, 0, picture.width, picture.height), new Vector2(0.5f, 0.5f));
        downSpriteDic[url] = sprite;
        callback?.Run(sprite);
    }

    /// <summary>
    /// The running task is returned, so the caller can keep hold of it.
    /// </summary>
    public RunningTask StartVelderCoroutine(WaitRequest asyOperation, ScriptFunction callback) => StartTask(CorotineHandler(asyOperation, callback));

    public IEnumerator CorotineHandler(WaitRequest asyOperation, ScriptFunction callback)
    {
        // Stands outside the try, because C# allows no yield return in a try block with a catch.
        yield return asyOperation;
        // An error in the script, or a null callback, ends up in the log and does not break the
        // task.
        try { callback.Run(); }
        catch (Exception e) { Log.Error("CorotineHandler exception:" + e.Message); }
    }
}
