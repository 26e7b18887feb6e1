using System.Collections.Concurrent;
using System.IO;
using System.Net.Http;
using System.Threading;
using System.Threading.Tasks;

namespace Engine;

/// <summary>
/// One exchange with a server, or the reading of a local file. It runs and finishes by itself on other threads: ask
/// <see cref="isDone"/>, or yield it in a task. Addresses are http, https, "file://" and plain paths.
/// </summary>
public sealed partial class WebRequest : WaitRequest, IDisposable
{
    static readonly ConcurrentDictionary<WebRequest, bool> running = new();

    readonly CancellationTokenSource stop = new();
    readonly List<(string name, string value)> ownHeaders = new();
    readonly Func<HttpContent> makeBody;
    readonly PlayScope scope = PlayScope.current;

    Dictionary<string, string> headers;
    byte[] received = [];
    long expected, sent, toSend;
    bool isSent;
    volatile bool done, aborted;

    WebRequest(string method, string url, Func<HttpContent> makeBody = null)
    {
        ArgumentException.ThrowIfNullOrEmpty(url);
        this.method = method;
        this.url = url;
        this.makeBody = makeBody;
    }

    public string method { get; }
    public string url { get; }

    /// <summary>Whole seconds for the whole exchange; 0 is no limit.</summary>
    public int timeout { get; set; }

    /// <summary>Asked about the server's certificate (its bytes) after the normal checks passed. Any thread.</summary>
    public Func<byte[], bool> certificateCheck { get; set; }

    /// <summary>Sends a body in pieces, without telling its length first.</summary>
    public bool chunkedTransfer { get; set; }

    /// <summary>Takes the body piece by piece; then <see cref="bytes"/> and <see cref="text"/> stay empty.</summary>
    public WebReceiver receiver { get; set; }

    public static WebRequest Get(string url) => new("GET", url);

    public static WebRequest Post(string url, IEnumerable<KeyValuePair<string, string>> form) => new("POST", url, () => new FormUrlEncodedContent(form));

    public static WebRequest Post(string url, IReadOnlyList<WebPart> parts) => new("POST", url, () =>
    {
        // Names are written as browsers do: UTF-8 as it stands, and what would end them by its number.
        var body = new MultipartFormDataContent { HeaderEncodingSelector = static (_, _) => System.Text.Encoding.UTF8 };
        static string Quoted(string name) => "\"" + name.Replace("\"", "%22").Replace("\r", "%0D").Replace("\n", "%0A") + "\"";
        foreach (WebPart part in parts)
        {
            var content = new ByteArrayContent(part.bytes);
            if (part.contentType is not null) content.Headers.TryAddWithoutValidation("Content-Type", part.contentType);
            content.Headers.TryAddWithoutValidation("Content-Disposition", "form-data; name=" + Quoted(part.name) + (part.fileName is null ? "" : "; filename=" + Quoted(part.fileName)));
            body.Add(content);
        }
        return body;
    });

    public static WebRequest Post(string url, byte[] body, string contentType = "application/octet-stream") => new("POST", url, () =>
    {
        var content = new ByteArrayContent(body);
        content.Headers.TryAddWithoutValidation("Content-Type", contentType);
        return content;
    });

    public void SetHeader(string name, string value) => ownHeaders.Add((name, value));

    public bool isDone => done;
    public override bool keepWaiting => !done;

    /// <summary>0 to 1.</summary>
    public float progress => done ? 1 : Share(bytesReceived, expected);
    public float uploadProgress => done ? 1 : Share(sent, toSend);
    public long bytesReceived { get; private set; }

    /// <summary>The server's answer code; 0 when there is none. A file that was read counts as 200.</summary>
    public int status { get; private set; }

    /// <summary>No whole answer came: no way to the server, its certificate failed, the time ran out, it was aborted.</summary>
    public bool isNetworkError { get; private set; }

    /// <summary>The server answered with 400 or above.</summary>
    public bool isHttpError => status >= 400;

    /// <summary>What went wrong, or null.</summary>
    public string error { get; private set; }

    /// <summary>Of the answer, names in any case; several of one name are joined by ",". Null until it came.</summary>
    public IReadOnlyDictionary<string, string> responseHeaders => headers;

    public byte[] bytes => done ? received : [];

    /// <summary>The bytes as UTF-8 text.</summary>
    public string text => System.Text.Encoding.UTF8.GetString(bytes).TrimStart('\ufeff');

    static float Share(long part, long whole) => whole <= 0 ? 0 : Math.Clamp((float)part / whole, 0, 1);

    /// <summary>Begins, and returns the request itself.</summary>
    public WebRequest Send()
    {
        if (isSent) throw new InvalidOperationException("The request to " + url + " was sent already; make a new one");
        isSent = true;
        running[this] = true;
        Background.Run(Run);
        return this;
    }

    internal static void AbortAll()
    {
        foreach (WebRequest request in running.Keys) request.Abort();
    }

    /// <summary>Ends it as a network error, if it still runs.</summary>
    public void Abort()
    {
        aborted = true;
        if (!done) stop.Cancel();
    }

    public void Dispose()
    {
        Abort();
        received = [];
    }

    async Task Run()
    {
        try
        {
            // Not before a thread is free for it: on a busy machine that can take as long.
            if (timeout > 0) stop.CancelAfter(TimeSpan.FromSeconds(timeout));
            if (url.StartsWith("http://", StringComparison.OrdinalIgnoreCase) || url.StartsWith("https://", StringComparison.OrdinalIgnoreCase)) await Exchange();
            else await ReadFile();
        }
        catch (Exception e)
        {
            isNetworkError = true;
            error = aborted ? "Request aborted"
                : stop.IsCancellationRequested ? "Request timeout"
                : e is HttpRequestException { InnerException: { } inner } ? e.Message + " (" + inner.Message + ")" : e.Message;
        }
        finally
        {
            done = true;
            running.TryRemove(this, out _);
        }
    }

    async Task ReadFile()
    {
        await using FileStream file = File.OpenRead(Folders.PathOf(url));
        headers = new(StringComparer.OrdinalIgnoreCase);
        if (receiver is not null) await Receive(file, file.Length);
        else
        {
            var all = new byte[expected = file.Length];
            await file.ReadExactlyAsync(all, stop.Token);
            (received, bytesReceived) = (all, all.Length);
        }
        status = 200;
    }

    async Task Receive(Stream from, long? length)
    {
        expected = length ?? 0;
        if (receiver is not null)
        {
            await Stream(from, length);
            return;
        }
        var into = new MemoryStream();
        byte[] buffer = new byte[1 << 16];
        // Grows with what really comes: a length that a server only claims takes no memory.
        for (int count; (count = await from.ReadAsync(buffer, stop.Token)) > 0; bytesReceived += count) into.Write(buffer, 0, count);
        received = into.ToArray();
    }
}
