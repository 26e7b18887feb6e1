/*
 * Keeps the state of one transfer. A request feeds it the length, then the body in pieces or
 * whole, or an error, and ends it with CompleteTask. The length must come first, because it sets
 * the size of the buffer that the bytes are copied into. Whether the callback hears of success
 * depends on the error text being empty. The feeding may happen on another thread, which is why
 * the callback goes through the Dispatcher.
 */
using System.Globalization;
using System.IO;
using System.Text;

namespace Ostrel.Base;

/// <summary>Collects a body and tells a callback on the main thread, once, how the transfer ended.</summary>
[ScriptSlots]
public class CCallbackResponse : HTTP_Response_Handler
{
    /// <summary>What goes this way are lists and settings; a server cannot make the client take more memory.</summary>
    const long MostBytes = 1 << 28;

    readonly int _id;
    readonly DateTime _start;
    static int _gid;

    public EMHTTP_METHOD cMethod;

    /// <summary>Gets this object, and whether all went well.</summary>
    public Action<object, bool> callback;

    /// <summary>Kept; nothing calls it.</summary>
    public Action<object> err_callback;
    public string url;
    public IRequest pRequest;

    /// <summary>The caller's own.</summary>
    public object param;

    public long m_totalByteLength;
    public long m_nowLength;
    byte[] _data;
    string mContentType, _text, _error;

    public CCallbackResponse()
    {
        _id = _gid++;
        _start = DateTime.UtcNow;
    }

    /// <summary>The body; null while no length is known.</summary>
    public byte[] data => _data is not null && _data.Length == m_totalByteLength ? _data : null;

    public string text
    {
        get
        {
            // An empty text is decoded anew at the next read, so asking before the length is known
            // does not fix it as empty; the first text with content is kept.
            if (string.IsNullOrEmpty(_text)) _text = GetText();
            return _text;
        }
    }

    /// <summary>The code, "|" and what went wrong; empty when nothing did.</summary>
    public string error => _error;

    public double timeSinceStartup => (DateTime.UtcNow - _start).TotalSeconds;

    public override string ToString() => GetDesc();

    public virtual void OnResponse(byte[] pContent, uint dwLen, string url)
    {
        if (!string.IsNullOrEmpty(_error))
        {
            this.PrintThread("OnResponse out when _error", Environment.CurrentManagedThreadId, GetDesc(), m_nowLength, m_totalByteLength);
            return;
        }
        if (pContent is null) return;
        MakeRoom();
        // Pieces are in the buffer already, so a closing call with length 0 copies nothing. For a
        // body given whole m_nowLength is still 0, since progress told before the length is a
        // fraction of 0.
        if (m_nowLength >= dwLen) return;
        Array.Copy(pContent, 0, _data, m_nowLength, dwLen);
        m_nowLength = dwLen;
    }

    public virtual void OnError(uint dwError, string err, string url)
    {
        // The bar keeps this from being empty even when err is, and an empty text would count as
        // success. Code 6 with "RequestTimeout:30000" gives "6|RequestTimeout:30000".
        _error = string.Format(CultureInfo.InvariantCulture, "{0}|{1}", dwError, err);
        this.PrintError(_error);
    }

    public virtual void OnLocation(string new_url, string url) { }

    public virtual bool OnDataStream(byte[] pData, uint dwLen, float fProgress, string url)
    {
        if (pData is null)
        {
            m_nowLength = (long)(m_totalByteLength * fProgress);
            return true;
        }
        MakeRoom();
        // Each piece goes behind the last one; more bytes than announced make Array.Copy throw
        // into the request that feeds this.
        Array.Copy(pData, 0, _data, m_nowLength, dwLen);
        m_nowLength += dwLen;
        return true;
    }

    public virtual EMHTTP_METHOD GetCurrentHttpMethod() => cMethod;

    public virtual string GetDesc() => string.Format(CultureInfo.InvariantCulture, "{0:F2},id:{1},{2},{3}", timeSinceStartup, _id, cMethod, url);

    public virtual void ReceiveDownloadLength(long byteLength, string contentType, string url)
    {
        // An unknown length arrives as -1 and is refused as well. 0 passes and gives an empty
        // buffer.
        if (byteLength is < 0 or > MostBytes) throw new InvalidDataException("A body of " + byteLength + " bytes cannot be held");
        m_totalByteLength = byteLength;
        mContentType = contentType;
        MakeRoom();
    }

    public virtual void Init(object[] args)
    {
        // CHttp calls Init before the request starts, so url and cMethod must be set by then to
        // appear in the event.
        AssetBundleManager.TrackEvent("RockHttp", new Dictionary<string, object> { ["url"] = url, ["num"] = _id, ["method"] = cMethod.ToString() }, JsonModule.Indented);
        if (args is [IRequest client, ..]) pRequest = client;
    }

    public virtual void CompleteTask() => OnCallback(this, string.IsNullOrEmpty(_error));

    public virtual string GetText() => data is { Length: > 0 } body ? GetTextEncoder().GetString(body).TrimStart('\ufeff') : "";

    void MakeRoom()
    {
        // A buffer of the right size keeps its bytes, so the feeding methods can call this each
        // time.
        if (_data is null || _data.Length != m_totalByteLength) _data = new byte[m_totalByteLength];
    }

    public void OnCallback(CCallbackResponse cCallback, bool success)
    {
        if (callback is null) return;
        Dispatcher.Post(() =>
        {
            // Two ends may both be posted before the first one runs; the second then finds the
            // callback gone.
            if (callback is null) return;
            if (!string.IsNullOrEmpty(_error))
            {
                this.PrintError("OnCallbackErr", _error);
                success = false;
            }
            AssetBundleManager.TrackEvent("RockHttpEnd", new Dictionary<string, object>
            {
                ["mark"] = success ? 0 : 1, ["url"] = cCallback.url, ["num"] = _id, ["timeSinceStartup"] = timeSinceStartup,
                ["method"] = cCallback.cMethod.ToString(), ["err"] = _error,
            }, JsonModule.Indented);
            callback(this, success);
            callback = null;
        });
    }

    public Encoding GetTextEncoder()
    {
        // "text/html; charset=gbk" gives "gbk". Without a type, the word or the sign it is UTF-8,
        // as for a name that GetEncoding does not know.
        int at = mContentType?.IndexOf("charset", StringComparison.OrdinalIgnoreCase) ?? -1;
        int equals = at < 0 ? -1 : mContentType.IndexOf('=', at);
        if (equals < 0) return Encoding.UTF8;
        // Kept: quotes go before the rest is cut off, so a quoted name with more behind it is not found.
        string name = mContentType[(equals + 1)..].Trim().Trim('\'', '"').Trim().Split(';')[0];
        try { return Encoding.GetEncoding(name); }
        catch (Exception e) when (e is ArgumentException or NotSupportedException)
        {
            Log.Warning(string.Format("Unsupported encoding '{0}': {1}", name, e.Message));
            return Encoding.UTF8;
        }
    }
}
