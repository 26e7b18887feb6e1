/*
 * Start makes one report: MyStatisticsLevel fills the request, Send writes it as text with its RPC
 * number, and SendData hands that to ServerCall as a task. Whether anything goes out depends on
 * url, which is null without the setting brick_statistics_server.
 */
using System.Collections;
using RiveraDazo.Kits.Net;

namespace BrickRunnerEnter.Net;

/// <summary>Reports to a server for statistics that the game begins. Where the client names none, nothing is sent.</summary>
public class HTTP : MonoSingleton<HTTP>
{
    /// <summary>Seconds.</summary>
    public int timeOut = 5;
    string level = "1";

    static string url => Settings.Get("brick_statistics_server") is { } server ? server + "/api/Statical/index" : null;

    public override void Start() => MyStatisticsLevel();

    public void MyStatisticsLevel()
    {
        UIManager.instance.timeStamp = ServerCall.Now();
        var request = new LevelRequest { deviceType = "android", deviceId = Settings.Get("brick_statistics_device") ?? "", startLevel = level, timeStamp = ServerCall.Now() };
        Send<LevelResponse>(RPC.RPCLevel, request, _ => { });
    }

    public void Send<T>(RPC rpc, RequestData requestData, Action<T> callback) where T : ResponseData, new() => StartTask(SendData(ServerCall.Write((int)rpc, requestData), callback));

    public IEnumerator SendData<T>(string data, Action<T> callback) where T : ResponseData, new()
    {
        // Ends without calling back, so nothing may wait for the answer.
        if (url is not { } address) yield break;
        Log.Info("发送..." + data);
        yield return ServerCall.Send(address, data, timeOut, callback);
    }
}
