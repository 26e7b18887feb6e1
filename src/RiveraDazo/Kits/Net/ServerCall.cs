using System.Collections;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace RiveraDazo.Kits.Net;

/// <summary>Talks to a server that takes {"rpc": number, "msgs": request} and answers with its own "msgs".</summary>
public static class ServerCall
{
    public static string Write(int rpc, RequestData request) => $"{{\"rpc\":{rpc},\"msgs\":{RecordJson.Write(request)}}}";

    /// <summary>Calls back once, with the answer or with the connection's error; not at all when the server refuses.</summary>
    /// <param name="timeOut">Seconds.</param>
    public static IEnumerator Send<T>(string url, string data, int timeOut, Action<T> callback) where T : ResponseData, new()
    {
        using WebRequest request = WebRequest.Post(url, Encoding.UTF8.GetBytes(data), "application/json");
        request.timeout = timeOut;
        yield return request.Send();
        if (callback is null) yield break;
        if (request.isNetworkError) callback(new T { error = request.error });
        else if (request.status == 200)
        {
            Log.Info("接收..." + request.text);
            if (Messages(request.text) is { } msgs) callback(RecordJson.Read<T>(msgs));
        }
    }

    /// <summary>Null when the answer holds none.</summary>
    static string Messages(string answer)
    {
        try
        {
            return (JsonNode.Parse(answer) as JsonObject)?["msgs"]?.ToJsonString();
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Milliseconds since 1970.</summary>
    public static string Now() => Math.Round((Clock.utcNow - DateTime.UnixEpoch).TotalMilliseconds, MidpointRounding.AwayFromZero).ToString("F0");
}
