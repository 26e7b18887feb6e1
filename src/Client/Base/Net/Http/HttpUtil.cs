using System.Globalization;
using System.Text;

namespace Ostrel.Base;

/// <summary>The text of a request and the lines of its answer's header.</summary>
[ScriptSlots]
public static class HttpUtil
{
    const string Head = "{0} {1} HTTP/1.1\r\nAccept: text/html, application/xhtml+xml, */*\r\nReferer: {2}\r\nAccept-Language: zh-CN\r\nUser-Agent: Mozilla/5.0 (compatible; MSIE 9.0; Windows NT 6.1; WOW64; Trident/5.0)\r\nAccept-Encoding:  deflate\r\nHost: {3}\r\nConnection: Keep-Alive\r\nCache-Control: no-cache\r\n";

    public static bool IsNullOrWhiteSpace(string str) => string.IsNullOrWhiteSpace(str);

    public static byte[] BuildHeaders(Uri uri, Task task, string cookies)
    {
        var text = new StringBuilder(1024).AppendFormat(CultureInfo.InvariantCulture, Head, "GET", uri.PathAndQuery, uri.AbsoluteUri, uri.Host).Append(cookies);
        text.AppendFormat(CultureInfo.InvariantCulture, task.EndPos < task.StartPos ? "Range:bytes={0}-\r\n" : "Range:bytes={0}-{1}\r\n", task.StartPos, task.EndPos);
        return Encoding.UTF8.GetBytes(text.Append("\r\n").ToString());
    }

    /// <summary>Takes one line, with its end, into the record; lines it doesn't know say nothing.</summary>
    public static void SetThisHeaders(string headText, HttpHeader httpHeader)
    {
        if (IsNullOrWhiteSpace(headText)) throw new ArgumentNullException(nameof(headText), "'WithHeadersText' cannot be empty.");
        bool Is(string name, out string value)
        {
            bool found = headText.StartsWith(name, StringComparison.OrdinalIgnoreCase);
            value = found ? headText[name.Length..].Trim() : null;
            return found;
        }
        if (Is("HTTP", out string rest))
        {
            if (headText.Split(' ') is { Length: > 1 } parts) httpHeader.ResponseStatusCode = long.Parse(parts[1], CultureInfo.InvariantCulture);
        }
        else if (Is("Set-Cookie:", out _)) (httpHeader.Cookies ??= new()).Append(headText);
        else if (Is("Location:", out rest)) httpHeader.Location = rest;
        else if (Is("Content-Encoding:", out rest)) httpHeader.IsGzip |= rest.Contains("gzip", StringComparison.OrdinalIgnoreCase);
        else if (Is("Content-Type:", out rest))
        {
            foreach (string part in rest.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
                if (part.Contains("charset=", StringComparison.OrdinalIgnoreCase)) httpHeader.Charset = part[8..];
                else if (part.Contains('/')) httpHeader.ContentType = part;
        }
        else if (Is("Content-Length:", out rest)) httpHeader.ContentLength = long.Parse(rest, NumberStyles.None, CultureInfo.InvariantCulture);
        else if (Is("Transfer-Encoding:", out rest)) httpHeader.IsChunk |= rest.EndsWith("chunked", StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>Takes every complete header line; answers where the first byte after them is.</summary>
    /// <param name="bytes">What has arrived, from the start of an unfinished line.</param>
    /// <param name="known">How much of it was looked at before.</param>
    /// <param name="length">How much there is.</param>
    /// <param name="lineEnds">Line ends in a row; two end the header.</param>
    /// <param name="header">Takes the lines.</param>
    internal static int ReadLines(byte[] bytes, int known, int length, ref int lineEnds, HttpHeader header)
    {
        int line = 0;
        for (int i = known; i < length && lineEnds < 2; i++)
        {
            if (bytes[i] == '\n')
            {
                if (++lineEnds < 2) SetThisHeaders(Encoding.Default.GetString(bytes, line, i + 1 - line), header);
                line = i + 1;
            }
            else if (bytes[i] != '\r') lineEnds = 0;
        }
        return line;
    }
}
