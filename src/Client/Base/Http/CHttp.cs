namespace Ostrel.Base;

/// <summary>The door to plain HTTP requests. The task executor binds itself to it.</summary>
[ScriptSlots]
public class CHttp : Singleton<CHttp>
{
    IRunnableTaskExecutor m_pCoroutinePoolExcutor;

    public CHttp() => RunableTaskExecutor.Initialize();

    public bool Create(IRunnableTaskExecutor coroutinePoolExcutor)
    {
        if (coroutinePoolExcutor is null) return Refuse("CHttp Create failed! coroutinePoolExcutor == null.");
        m_pCoroutinePoolExcutor = coroutinePoolExcutor;
        m_pCoroutinePoolExcutor.SetMaxConcurrent(99);
        return true;
    }

    public void Release() => m_pCoroutinePoolExcutor = null;

    /// <summary>Starts a GET that feeds the handler. Throws when the address cannot be parsed.</summary>
    public bool Request(EMHTTP_METHOD requestType, string szUrl, HTTP_Response_Handler pHandler, int timeout)
    {
        if (requestType >= EMHTTP_METHOD.EMHTTP_MAX) return Refuse("CHttp Request failed! UnKnow requestType.");
        if (string.IsNullOrEmpty(szUrl)) return Refuse("CHttp Request failed! Incorrect szUrl.");
        if (pHandler is null) return Refuse("CHttp Request failed! pHandler== null.");
        IRequest pRequest = requestType switch
        {
            EMHTTP_METHOD.EMHTTP_METHOD_WWW => new CWWWRequest(m_pCoroutinePoolExcutor),
            EMHTTP_METHOD.EMHTTP_METHOD_HTTPWEB => new CHTTPWebRequest(),
            EMHTTP_METHOD.EHHTTP_METHOD_VELDERWEB => new CVelderWebRequest(m_pCoroutinePoolExcutor),
            _ => new CVelderWebRequestReadTimout(m_pCoroutinePoolExcutor),
        };
        pHandler.Init([pRequest]);
        if (pRequest.Request(requestType, szUrl, pHandler, timeout)) return true;
        pRequest.Release();
        return Refuse("pRequest.Request Fail : szUrl=" + szUrl);
    }

    static bool Refuse(string why)
    {
        Log.Error(why);
        return false;
    }

    /// <summary>The executor is gone: the next use makes both anew.</summary>
    internal static void Forget() => _instance = null;
}
