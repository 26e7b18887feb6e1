using System.Text;
using System.Text.Json.Nodes;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Network;

/// <summary>A request: what is asked, and at which addresses, one after the other.</summary>
/// <param name="url">The first address.</param>
public class HttpData(string url)
{
    /// <summary>Milliseconds until the server has to answer, each time it is asked.</summary>
    public int timeout = 5000;
    public string contentType = "application/json;charset=UTF-8";

    /// <summary>Whether a body is enciphered.</summary>
    public bool isEncrypt = true;

    int m_maxRetryCount = 2;
    int m_restRetryCount = 2;
    EHttpMethod m_method = EHttpMethod.Get;
    JsonObject jsonData;
    readonly StringBuilder m_getSB = new();
    int m_urlIndex;
    readonly List<string> m_urlList = [url];

    /// <summary>How often each address is asked again.</summary>
    public int retryCount { set => m_maxRetryCount = m_restRetryCount = value; }
    public EHttpMethod method { get => m_method; set => m_method = value; }
    public string body => jsonData?.ToJsonString() ?? "";

    public void AddPostData(string key, string value) => (jsonData ??= new())[key] = value;
    public void AddPostData(string key, int value) => (jsonData ??= new())[key] = value;

    /// <param name="key">Goes into the address as it is.</param>
    public void AddGetData(string key, string value) => m_getSB.Append(m_getSB.Length == 0 ? '?' : '&').Append(key).Append('=').Append(UrlEncode(value));

    /// <summary>All of it in hexadecimal digits, letters too.</summary>
    public static string UrlEncode(string value) => string.Concat(Encoding.UTF8.GetBytes(value).Select(one => "%" + one.ToString("x2")));

    public void AddCandidateUrl(string url) => m_urlList.Add(url);
    public string GetCurUrl() => m_urlList[m_urlIndex];
    public string GetSB() => m_getSB.ToString();

    /// <summary>After a failure: goes on to the next try, at the same address or at the next one.</summary>
    /// <returns>False when none is left.</returns>
    public bool CheckRetryUrl()
    {
        if (--m_restRetryCount >= 0) return true;
        if (++m_urlIndex >= m_urlList.Count) return false;
        m_restRetryCount = m_maxRetryCount;
        return true;
    }
}
