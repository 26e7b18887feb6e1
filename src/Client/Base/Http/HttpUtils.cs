using System.Collections;
using System.IO;
using System.Net;
using System.Net.Http;
using System.Threading;

namespace Ostrel.Script;

/// <summary>More requests of the scripts, on one component for the process.</summary>
[ScriptSlots]
public class HttpUtils : Singleton<HttpUtils>
{
    const int MillisecondsToPost = 3000;

    static readonly HttpClient client = new(new SocketsHttpHandler { UseCookies = false });

    public void Get(string url, int timeout, ScriptFunction callback)
    {
        if (string.IsNullOrEmpty(url)) return;
        Start(Engine.WebRequest.Get(url), timeout, callback);
    }

    /// <param name="body">Pairs of a field's name and its value.</param>
    public void Post(string url, int timeout, string[] body, ScriptFunction callback)
    {
        if (string.IsNullOrEmpty(url) || body is null or [] || body.Length % 2 != 0) return;
        var fields = new Dictionary<string, string>();
        for (int i = 0; i < body.Length; i += 2) fields.Add(body[i], body[i + 1]);
        Start(Engine.WebRequest.Post(url, fields), timeout, callback);
    }

    void Start(Engine.WebRequest request, int timeout, ScriptFunction callback)
    {
        request.timeout = timeout;
        StartTask(InternalSend(request, callback));
    }

    public IEnumerator InternalSend(Engine.WebRequest webRequest, ScriptFunction callback)
    {
        yield return webRequest.Send();
        callback?.Run(webRequest.url, webRequest.isNetworkError, webRequest.isHttpError, webRequest.error, webRequest.status, webRequest.text);
    }

    /// <summary>Waits until the body is written, and says that. Nobody reads the answer.</summary>
    public void ReqPostBytes(string uri, byte[] data, ScriptFunction callback)
    {
        bool written = false;
        try
        {
            Write(uri, data);
            written = true;
        }
        catch (Exception e) { Log.Error(string.Format("ReqPostBytes error:{0} {1} {2}", uri, data?.GetType(), e)); }
        // A callback that fails is the script's own error: told a second time, it might post again.
        callback?.Run(written);
    }

    static void Write(string uri, byte[] data)
    {
        var body = new Written(data);
        var stop = new CancellationTokenSource();
        Background.Run(async () =>
        {
            try
            {
                using var message = new HttpRequestMessage(HttpMethod.Post, uri) { Content = body };
                using HttpResponseMessage ignored = await client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, stop.Token);
                body.done.TrySetResult();
            }
            catch (Exception e) { body.done.TrySetException(e); }
        });
        if (body.done.Task.Wait(MillisecondsToPost)) return;
        // The script hears that it failed and may post again: this one must not arrive after all.
        stop.Cancel();
        throw new TimeoutException("The body could not be sent in time");
    }

    /// <summary>A body that tells when it is on its way.</summary>
    sealed class Written(byte[] data) : HttpContent
    {
        public readonly System.Threading.Tasks.TaskCompletionSource done = new();

        protected override async System.Threading.Tasks.Task SerializeToStreamAsync(Stream stream, TransportContext context)
        {
            await stream.WriteAsync(data);
            await stream.FlushAsync();
            done.TrySetResult();
        }

        protected override bool TryComputeLength(out long length)
        {
            length = data.Length;
            return true;
        }
    }
}
