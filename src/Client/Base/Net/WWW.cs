using System.IO;
using System.Threading;

namespace Ostrel.Base;

/// <summary>A request that tasks can wait for, with its answer as text, bytes, picture or bundle.</summary>
[ScriptSlots]
public class WWW : WaitRequest, IDisposable
{
    public const int TIME_OUT = 5;
    const int BundleTimeOut = 20;

    public static bool EnableWWW_Http;

    readonly Engine.WebRequest _uwr;
    readonly uint crc;
    Bundle _assetBundle;
    Dictionary<string, string> _responseHeaders;

    /// <summary>Kept; requests are all equal.</summary>
    public LoadingPriority threadPriority { get; set; }

    /// <summary>
    /// Leaves _uwr null, so nothing waits: isDone is true, error is null, bytes and text are empty.
    /// </summary>
    public WWW() { }

    public WWW(string url, int timeout)
    {
        _uwr = Engine.WebRequest.Get(url);
        _uwr.timeout = timeout;
        _uwr.Send();
    }

    /// <summary>
    /// The chained constructor has already sent the request when crc is stored; that is early
    /// enough, since crc is used only when assetBundle opens the bytes.
    /// </summary>
    WWW(string url, int timeout, uint crc) : this(url, timeout) => this.crc = crc;

    /// <summary>The engine keeps no downloaded bundles of its own, so this is a download.</summary>
    public static WWW LoadFromCacheOrDownload(string url, CachedAssetBundle cachedBundle, uint crc) => new(url, BundleTimeOut, crc);

    public override bool keepWaiting => !isDone;
    public virtual bool isDone => _uwr is null || _uwr.isDone;

    /// <summary>
    /// Null means unfinished or successful, so check isDone too. A network error goes before the
    /// status. Status 302 gives null, 404 gives "404 Not Found".
    /// </summary>
    public virtual string error =>
        _uwr is null || !_uwr.isDone ? null
        : _uwr.isNetworkError ? _uwr.error
        : _uwr.status <= 399 ? null
        : string.Format("{0} {1}", _uwr.status, GetStatusCodeName(_uwr.status));

    public virtual float progress => Math.Max(0, _uwr?.progress ?? 0);
    public float uploadProgress => Math.Max(0, _uwr?.uploadProgress ?? 0);
    public int bytesDownloaded => (int)(_uwr?.bytesReceived ?? 0);
    public virtual string url => _uwr?.url;

    /// <summary>
    /// Reading this may block or log, through the wait. Only network errors count as no answer:
    /// after a 404, text still gives the body that the server sent, and error tells of the status.
    /// </summary>
    bool HasAnswer => WaitUntilDoneIfPossible() && _uwr is { isNetworkError: false };

    public virtual byte[] bytes => HasAnswer ? _uwr.bytes : [];
    public virtual string text => HasAnswer ? _uwr.text : "";

    public virtual Bundle assetBundle
    {
        get
        {
            // Opened at the first read and kept for later ones. If Open gives null, the next read
            // tries again.
            if (_assetBundle == null && HasAnswer) _assetBundle = Bundle.Open(_uwr.bytes, crc);
            return _assetBundle;
        }
    }

    /// <summary>
    /// Each read calls Picture.FromFile again, as no picture is kept here; hold on to the result
    /// instead of reading twice.
    /// </summary>
    public Picture texture => CreateTextureFromDownloadedData(false);
    public Picture textureNonReadable => CreateTextureFromDownloadedData(true);

    /// <summary>An empty small picture while the answer is not there.</summary>
    public Picture CreateTextureFromDownloadedData(bool markNonReadable)
    {
        if (!WaitUntilDoneIfPossible()) return new Picture(2, 2);
        // Null stands for a failed or absent request, unlike the small picture for an unfinished
        // one, so callers can tell the two apart.
        return _uwr is null or { isNetworkError: true } ? null : Picture.FromFile(_uwr.bytes);
    }

    public void LoadImageIntoTexture(Picture texture)
    {
        if (!WaitUntilDoneIfPossible()) return;
        if (_uwr is null) Log.Error("Cannot load image: internal error");
        else if (_uwr.isNetworkError) Log.Error("Cannot load image: download failed");
        else texture.LoadFile(_uwr.bytes);
    }

    /// <summary>Empty until the request is done, then always the same map.</summary>
    public Dictionary<string, string> responseHeaders
    {
        get
        {
            // This map is not kept: a caller that holds on to it will not see the headers arrive
            // and has to ask again.
            if (!isDone || _uwr is null) return new();
            if (_responseHeaders is not null) return _responseHeaders;
            // Stored before the check for null, so a request without headers keeps an empty map
            // that lacks STATUS as well.
            _responseHeaders = new();
            if (_uwr.responseHeaders is null) return _responseHeaders;
            foreach ((string name, string value) in _uwr.responseHeaders) _responseHeaders[name] = value;
            // Written after the copying, so it replaces a header of the same name. The protocol
            // text is fixed; status 200 gives "HTTP/1.1 200 OK".
            _responseHeaders["STATUS"] = string.Format("HTTP/1.1 {0} {1}", _uwr.status, GetStatusCodeName(_uwr.status));
            return _responseHeaders;
        }
    }

    public virtual void Dispose()
    {
        _uwr?.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Waits for local files; for everything else it only says whether the answer is there.</summary>
    public virtual bool WaitUntilDoneIfPossible()
    {
        if (isDone) return true;
        // isDone is true without a request, so _uwr is not null here unless an override of isDone
        // says otherwise.
        if (_uwr.url.StartsWith("file://", StringComparison.OrdinalIgnoreCase))
        {
            // Holds the calling thread until the request reports its end; no time limit is given
            // here.
            SpinWait.SpinUntil(() => _uwr.isDone);
            return true;
        }
        Log.Error("You are trying to load data from a www stream which has not completed the download yet.\nYou need to yield the download or wait until isDone returns true.");
        return false;
    }

    /// <summary>
    /// Numbers that are not listed, such as 306 or 418, give an empty text, so error then ends in a
    /// blank: "418 ".
    /// </summary>
    public static string GetStatusCodeName(long statusCode) => statusCode switch
    {
        200 => "OK", 201 => "Created", 202 => "Accepted", 203 => "Non-Authoritative Information", 204 => "No Content", 205 => "Reset Content", 206 => "Partial Content",
        300 => "Multiple Choices", 301 => "Moved Permanently", 302 => "Found", 303 => "See Other", 304 => "Not Modified", 305 => "Use Proxy", 307 => "Temporary Redirect",
        400 => "Bad Request", 401 => "Unauthorized", 402 => "Payment Required", 403 => "Forbidden", 404 => "Not Found", 405 => "Method Not Allowed", 406 => "Not Acceptable",
        407 => "Proxy Authentication Required", 408 => "Request Timeout", 409 => "Conflict", 410 => "Gone", 411 => "Length Required", 412 => "Precondition Failed",
        413 => "Request Entity Too Large", 414 => "Request-URI Too Long", 415 => "Unsupported Media Type", 416 => "Requested Range Not Satisfiable", 417 => "Expectation Failed",
        500 => "Internal Server Error", 501 => "Not Implemented", 502 => "Bad Gateway", 503 => "Service Unavailable", 504 => "Gateway Timeout", 505 => "HTTP Version Not Supported",
        _ => "",
    };

    /// <summary>
    /// Puts names and values by turns: A=1 and B=2 become [A, 1, B, 2]. Null stays null, and an
    /// empty map gives an empty array.
    /// </summary>
    public static string[] FlattenedHeadersFrom(Dictionary<string, string> headers)
    {
        if (headers is null) return null;
        var flat = new List<string>(headers.Count * 2);
        foreach ((string name, string value) in headers) { flat.Add(name); flat.Add(value); }
        return flat.ToArray();
    }

    public static Dictionary<string, string> ParseHTTPHeaderString(string input)
    {
        if (input is null) throw new ArgumentException("input was null to ParseHTTPHeaderString");
        var headers = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        var reader = new StringReader(input);
        for (int i = 0; reader.ReadLine() is { } line; i++)
        {
            // Only the first line can be the status line; a later one that starts with HTTP is
            // read like a header.
            if (i == 0 && line.StartsWith("HTTP", StringComparison.Ordinal)) { headers["STATUS"] = line; continue; }
            int colon = line.IndexOf(": ", StringComparison.Ordinal);
            // Lines without a colon and a blank after it are passed over, so "X:1" is lost.
            if (colon < 0) continue;
            string name = line[..colon].ToUpperInvariant(), value = line[(colon + 2)..];
            // Repeated names are joined in their order: "Via: a" and "via: b" give VIA = "a,b".
            headers[name] = headers.TryGetValue(name, out string before) ? before + "," + value : value;
        }
        return headers;
    }
}
