using System.Text;

namespace Ostrel.Base;

/// <summary>What a server's header says about the answer.</summary>
[ScriptSlots]
public class HttpHeader
{
    public long ResponseStatusCode { get; set; }
    public string Location { get; set; }
    public bool IsGzip { get; set; }
    public string ContentType { get; set; }
    public string Charset { get; set; }
    public long ContentLength { get; set; }
    public bool IsChunk { get; set; }
    public StringBuilder Cookies { get; set; }

    /// <summary>Only whole files and ranges are taken, as they are.</summary>
    internal WEB_REQ_CODE Verdict =>
        ResponseStatusCode is not (200 or 206) ? WEB_REQ_CODE.HttpError
        : IsGzip ? WEB_REQ_CODE.NotSupportGzip
        : IsChunk ? WEB_REQ_CODE.NotSupportChunk
        : !string.IsNullOrWhiteSpace(Location) ? WEB_REQ_CODE.NotSupportRedirection
        : WEB_REQ_CODE.Success;
}
