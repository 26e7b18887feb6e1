/*
 * Holds two sources of addresses: the configuration read by OnInitUrl, and a dictionary that
 * ParseServerJson fills with the update server's answer. OnInitUrl has to run before the channel
 * or the game address is asked for, and the update addresses stay empty until ParseServerJson has
 * brought them.
 */
using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>All addresses of the app's servers, and the channel that it was got from.</summary>
public class UrlManager : BaseManager<UrlManager>
{
    ServerConfig m_serverConfig = new();
    int[] channelInfos = new int[5];
    readonly Dictionary<string, string> m_serverUrlDic = new();

    /// <summary>
    /// Worked out at each read from the second number of the game key, so it is 0 until OnInitUrl
    /// has run.
    /// </summary>
    EChannel channel => (EChannel)channelInfos[1];

    public void OnInitUrl()
    {
        byte[] data = FileUtils.Instance.GetDataFromFile(PathUtil.AppContentPath + "gameconfig.json");
        // A missing file counts as an empty object, so start-up goes on without it.
        string jsonStr = data is null ? "{}" : Encoding.UTF8.GetString(data);
        m_serverConfig = RecordJson.Read<ServerConfig>(jsonStr);
        if (data is not null) Log.Info("jsonStr  " + jsonStr);
        string[] parts = m_serverConfig.gameKey.Split('-');
        // "25-100-101-1-1" gives channel 100. A key without exactly five parts falls back to fixed
        // numbers, also with channel 100, but five parts of which one is no number throw.
        channelInfos = parts.Length == 5 ? Array.ConvertAll(parts, part => int.Parse(part, CultureInfo.InvariantCulture)) : [0, 100, 100, 1, 1];
    }

    /// <summary>Takes over what the update server answered; what it leaves out stays.</summary>
    public void ParseServerJson(JsonObject data)
    {
        foreach ((string key, _) in data) m_serverUrlDic[key] = ParseUtil.GetJsonValue<string>(data, key);
    }

    /// <returns>Empty for what the server did not tell.</returns>
    public string GetServerData(string key) => m_serverUrlDic.GetValueOrDefault(key) ?? "";

    public string GetGameUrl() => m_serverConfig.gameUrl;
    public string GetAccountUrl() => m_serverConfig.gameUrl;
    public string GetGameKey() => m_serverConfig.gameKey;
    public string GetSource() => m_serverConfig.source;
    public bool IsCheckUpdate() => m_serverConfig.checkUpdate;
    public string GetUpdateUrl(bool bSecondUrl) => GetServerData(bSecondUrl ? "update_url2" : "update_url");
    public string GetForceUpdateUrl() => GetServerData("force_update_url");

    /// <summary>Whether the channel has no services of its own.</summary>
    public bool IsNosdk() => channel is EChannel.nosdk_ios or EChannel.nosdk_android;
    public bool IsVivo() => channel is EChannel.vivo;
    public bool GetIsShowUpdateView() => true;

    public void OpenVellPrivacy()
    {
        // Without this setting nothing opens.
        if (Settings.Get("app_privacy_page") is { } page) Application.OpenAddress(page);
    }

    public override void OnDestroy() => Instance = null;
}
