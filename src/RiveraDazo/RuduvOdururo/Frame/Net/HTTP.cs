using System.Collections;
using RiveraDazo.Kits.Net;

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
        StartTask(SendData(ServerCall.Write((int)rpc, requestData), callback));

    public IEnumerator SendData<T>(string data, Action<T> callback) where T : ResponseData, new()
    {
        Log.Info("发送..." + data);
        if (url is not { } address)
        {
            callback?.Invoke(new T { error = "gun_statistics_server is not set" });
            yield break;
        }
        yield return ServerCall.Send(address, data, timeOut, callback);
    }

    public void MyStatisticsLevel()
    {
        UIManager.Instance.timeStamp = ServerCall.Now();
        var request = new LevelRequest { deviceId = Settings.Get("gun_statistics_device") ?? "DSFGGA334TEDF43", startLevel = level, timeStamp = ServerCall.Now(), deviceType = "android" };
        Send<LevelResponse>(RPC.RPCLevel, request, _ => { });
    }
}
