using System.Collections;
using System.Text;
using System.Text.Json.Nodes;

namespace RuduvOdururoEnter.Net;

/// <summary>Talks to a server for statistics. Nothing in the game sends a message.</summary>
public class HTTP : MonoSingleton<HTTP>
{
    /// <summary>Seconds until the offer of a better gun can be refused.</summary>
    public int delayed = 3;

    /// <summary>Seconds.</summary>
    public int timeOut = 5;
    string level = "1";

    /// <summary>None where the client names no server.</summary>
    static string url => Settings.Get("gun_statistics_server") is { } server ? server + "/api/Statical/index" : null;

    public void Send<T>(RPC rpc, RequestData requestData, Action<T> callback) where T : ResponseData, new() =>
        StartTask(SendData($"{{\"rpc\":{(int)rpc},\"msgs\":{RecordJson.Write(requestData)}}}", callback));

    public IEnumerator SendData<T>(string data, Action<T> callback) where T : ResponseData, new()
    {
        Log.Info("发送..." + data);
        if (url is not { } address)
        {
            callback?.Invoke(new T { error = "gun_statistics_server is not set" });
            yield break;
        }
        using WebRequest request = WebRequest.Post(address, Encoding.UTF8.GetBytes(data), "application/json");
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
        catch (System.Text.Json.JsonException)
        {
            return null;
        }
    }

    static string Now() => Math.Round((Clock.utcNow - DateTime.UnixEpoch).TotalMilliseconds, MidpointRounding.AwayFromZero).ToString("F0");

    public void MyStatisticsLevel()
    {
        UIManager.Instance.timeStamp = Now();
        var request = new LevelRequest { deviceId = Settings.Get("gun_statistics_device") ?? "DSFGGA334TEDF43", startLevel = level, timeStamp = Now(), deviceType = "android" };
        Send<LevelResponse>(RPC.RPCLevel, request, _ => { });
    }
}
