using System.Text;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Network;

/// <summary>What came of a request: a body or an error.</summary>
public class HTTPResponse
{
    public byte[] data;
    public string responseStr;
    public string error;

    public string Response { set => responseStr = value; }

    /// <summary>Begins with "error: ". Null when all went well.</summary>
    public string Error { get => error; set => error = value; }

    /// <summary>The address that answered, or the last that did not, without its query.</summary>
    public string Url { get; set; }

    public string GetResponseText() => responseStr;
}
