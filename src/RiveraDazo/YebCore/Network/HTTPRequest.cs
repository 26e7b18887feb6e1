using System.IO;
using System.Net;
using System.Net.Http;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Network;

/// <summary>
/// Sends a request and brings back one answer on the main thread, after as many attempts as the request allows. All but the
/// exchange itself happens on the main thread.
/// </summary>
public class HTTPRequest(HttpData httpData, Action<HTTPResponse> doneCall)
{
    /// <summary>One try. Each has its own, so that what is left of an older one cannot touch the next.</summary>
    sealed class Attempt
    {
        public readonly CancellationTokenSource stop = new();
        public readonly MemoryStream m_recvMS = new();
        public volatile RequestStatus m_requestStatus;
    }

    const int ReadSize = 8192;
    const float ProgressInterval = 0.01f;

    readonly HttpData m_httpData = httpData;
    Action<HTTPResponse> m_doneCall = doneCall;
    Action<long> m_downloadCall;
    Attempt current;

    /// <param name="callback">Hears often how many bytes have come.</param>
    public void SetDownloadEvent(Action<long> callback) => m_downloadCall = callback;

    /// <summary>To be called once.</summary>
    public void Start()
    {
        Attempt attempt = current = new Attempt();
        // Known here, because other threads cannot ask for it.
        LoomManager loom = LoomManager.Instance;
        loom.RunAsync(() => _ = Run(attempt, loom));
        Timers.Add(m_httpData.timeout / 1000, 1, OnTimeOut);
        Timers.Add(ProgressInterval, 0, OnProgress);
    }

    public void Retry()
    {
        Clear();
        Start();
    }

    /// <summary>Breaks off. No answer comes any more.</summary>
    public void Clear()
    {
        Timers.Remove(OnTimeOut);
        Timers.Remove(OnProgress);
        current?.stop.Cancel();
        current = null;
    }

    void OnTimeOut(object _)
    {
        Log.Info("time out");
        if (current is { m_requestStatus: <= RequestStatus.Writing } waiting) waiting.stop.Cancel();
    }

    void OnProgress(object _)
    {
        if (current is { m_requestStatus: RequestStatus.Reading } receiving) m_downloadCall?.Invoke(receiving.m_recvMS.Length);
    }

    async Task Run(Attempt attempt, LoomManager loom)
    {
        var response = new HTTPResponse();
        try
        {
            response.Url = m_httpData.GetCurUrl();
            await Exchange(attempt);
            response.data = attempt.m_recvMS.ToArray();
            response.responseStr = Encoding.UTF8.GetString(response.data);
        }
        catch (Exception e) { response.error = "error: " + (attempt.stop.IsCancellationRequested ? "time out" : e.Message); }
        attempt.m_requestStatus = RequestStatus.Over;
        loom.QueueOnMainThread(() => End(attempt, response));
    }

    async Task Exchange(Attempt attempt)
    {
        // The timer ends with the app; nobody would stop a silent server then.
        attempt.stop.CancelAfter(m_httpData.timeout);
        attempt.m_requestStatus = RequestStatus.ReadWrite;
        using HttpRequestMessage message = MakeMessage();
        if (message.Content is not null) attempt.m_requestStatus = RequestStatus.Writing;
        using HttpResponseMessage answer = await WebConnections.client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, attempt.stop.Token);
        attempt.m_requestStatus = RequestStatus.ReadRead;
        if (answer.StatusCode != HttpStatusCode.OK) throw new HttpRequestException("StatusCode : " + answer.StatusCode);
        attempt.m_requestStatus = RequestStatus.Reading;
        using Stream body = await answer.Content.ReadAsStreamAsync(attempt.stop.Token);
        byte[] piece = new byte[ReadSize];
        for (int count = 1; count > 0;)
        {
            // A large file may take long, but a server that falls silent must not hold the request for ever.
            attempt.stop.CancelAfter(m_httpData.timeout);
            count = await body.ReadAsync(piece, attempt.stop.Token);
            attempt.m_recvMS.Write(piece, 0, count);
        }
    }

    HttpRequestMessage MakeMessage()
    {
        if (m_httpData.method == EHttpMethod.Get) return new HttpRequestMessage(HttpMethod.Get, m_httpData.GetCurUrl() + m_httpData.GetSB());
        byte[] body = Encoding.UTF8.GetBytes(m_httpData.body);
        var content = new ByteArrayContent(m_httpData.isEncrypt ? ParseUtil.AESEncrypt(body) : body);
        content.Headers.TryAddWithoutValidation("Content-Type", m_httpData.contentType);
        return new HttpRequestMessage(HttpMethod.Post, m_httpData.GetCurUrl()) { Content = content };
    }

    void End(Attempt attempt, HTTPResponse response)
    {
        if (attempt != current) return;
        Clear();
        if (response.error is not null && m_httpData.CheckRetryUrl())
        {
            Start();
            return;
        }
        Action<HTTPResponse> done = m_doneCall;
        (m_doneCall, m_downloadCall) = (null, null);
        done?.Invoke(response);
    }
}
