using System.Collections;
using Ostrel.Base;

/// <summary>
/// Fetches files from whichever mirror answers first: it asks all addresses in two ways, asks again where it failed, and
/// calls back when each key has an answer.
/// </summary>
[ScriptSlots]
public class RockHttp : IRunnableTask
{
    const int MostAtOnce = 8;
    const float SecondsBetween = 1;

    static readonly EMHTTP_METHOD[] methodList = [EMHTTP_METHOD.EMHTTP_METHOD_HTTPWEB, EMHTTP_METHOD.EMHTTP_METHOD_WWW];

    readonly Dictionary<string, CCallbackResponse> _cache = new();

    /// <summary>Seconds for each request; below 0 the kinds' own.</summary>
    public int timeout = -1;

    /// <summary>False while it runs. A callback may set it back to false, or call <see cref="AskAgain"/>; it does not start again.</summary>
    public bool finish = true;
    readonly List<CCallbackResponse> sendlist = new();
    public Action<object> callback;

    /// <summary>The answer for each key, null while there is none.</summary>
    public Dictionary<string, CCallbackResponse> Cache => _cache;

    public void SetUrls(string key, string[] urls)
    {
        foreach (string url in urls)
        {
            _cache[key] = null;
            foreach (EMHTTP_METHOD method in methodList) sendlist.Add(new CCallbackResponse { cMethod = method, url = url, param = key, callback = OnComplete });
        }
    }

    public void Start()
    {
        finish = false;
        RunableTaskExecutor.instance.AddTask(this);
    }

    public void Send(CCallbackResponse pHandler) => CHttp.Instance.Request(pHandler.cMethod, pHandler.url, pHandler, timeout);

    public virtual IEnumerator OnExcute()
    {
        float next = Clock.realtimeSinceStartup;
        while (true)
        {
            while (Clock.realtimeSinceStartup < next) yield return null;
            if (finish)
            {
                this.print("Exist RockHttp");
                yield break;
            }
            int count = Math.Min(sendlist.Count, MostAtOnce);
            for (int i = 0; i < count; i++)
            {
                try { Send(sendlist[i]); }
                // One bad address must not end the others.
                catch (Exception e) { this.PrintError("RockHttp:address left out:", e.Message, sendlist[i].GetDesc()); }
            }
            sendlist.RemoveRange(0, count);
            next = Clock.realtimeSinceStartup + SecondsBetween;
        }
    }

    void OnComplete(object response, bool success)
    {
        var answer = (CCallbackResponse)response;
        if (success)
        {
            _cache[answer.param.ToString()] = answer;
            CheckFinish();
        }
        else if (!finish)
        {
            this.PrintError("RockHttp:error:", answer.error, answer.GetDesc());
            Repeat(answer);
        }
    }

    void Repeat(CCallbackResponse answer) => sendlist.Add(new CCallbackResponse
    {
        cMethod = answer.cMethod, url = answer.url, callback = answer.callback, err_callback = answer.err_callback, param = answer.param,
    });

    /// <summary>For a callback that cannot use an answer: it counts as failed, and the others go on.</summary>
    public void AskAgain(string key)
    {
        finish = false;
        Repeat(_cache[key]);
        _cache[key] = null;
    }

    public bool CheckFinish()
    {
        if (_cache.ContainsValue(null)) return false;
        finish = true;
        // Also one that fails runs once, however many addresses still answer.
        try { callback?.Invoke(this); }
        finally { if (finish) callback = null; }
        return true;
    }
}
