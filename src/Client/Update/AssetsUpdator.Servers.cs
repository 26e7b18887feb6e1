using System.Collections;
using System.Globalization;
using System.Net;
using Ostrel.Base;
using Ostrel.Common;
using Ostrel.Script;

// The list of game servers.
public partial class AssetsUpdator
{
    const int TriesPerAddress = 6;

    IEnumerator UpdateServerInfo(string url)
    {
        ServerInfo.Instance.Clear();
        if (string.IsNullOrEmpty(url))
        {
            LogError("UpdateServerInfo url is empty");
            yield break;
        }
        int tries = URL_LENGTH * TriesPerAddress;
        Dictionary<string, object> info = null;
        for (int i = 0; i < tries; i++)
        {
            CurrStatus = Status.UpdateServerInfo;
            LogFormat("try get server_info remain:{0},url:{1}!", tries, url);
            Track("update_server_start", new() { ["url"] = url, ["times"] = loopTimes * 1000 + i });
            using Engine.WebRequest request = UWRFromServerPure(url, GetTimeout(i));
            yield return request.Send();
            if (request.error is not null)
            {
                LogErrorFormat("Get server_info remain:{0},url:{1}!error:{2}", tries, url, request.error);
                continue;
            }
            info = Json.ReadMap(Unscramble(request.bytes));
            LogFormat("Get server_info finish:{0},url:{1}!", tries, url);
            Log("serverInfo:" + (info?.Count ?? 0));
            Track("update_server_finish", new() { ["url"] = url, ["times"] = loopTimes * 1000 + i });
            break;
        }
        if (info is null)
        {
            LogErrorFormat("Failed to parse server info [{0}]!", url);
            yield break;
        }
        ReadServers(info);
        Log("UpdateServerInfo-Finish");
    }

    internal void ReadServers(Dictionary<string, object> info)
    {
        Log("UpdateServerInfo-init server_list");
        foreach (object entry in info.GetValueOrDefault("server_list") as List<object> ?? [])
        {
            // One bad entry must not hide the other servers.
            try { AddServer((Dictionary<string, object>)entry); }
            catch (Exception e) { LogError("A game server is left out: " + Json.Write(entry) + ": " + e.Message); }
        }
        Log("UpdateServerInfo-connect_test");
        var direct = new List<string>();
        var indirect = new List<string>();
        foreach (object entry in info.GetValueOrDefault("connect_test") as List<object> ?? [])
        {
            if (entry is not Dictionary<string, object> test || !test.ContainsKey("ip") || !test.ContainsKey("domain")) continue;
            direct.AddRange(Texts(test, "ip") ?? []);
            indirect.AddRange(Texts(test, "domain") ?? []);
        }
        if (direct.Count > 0 && indirect.Count > 0) StartConnectTest(direct[0], indirect[0]);
    }

    static void AddServer(Dictionary<string, object> server)
    {
        LogFormat("server id {0}  server name : {1}", Text(server, "server_id"), Text(server, "server_name"));
        int id = int.Parse(Text(server, "server_id"), CultureInfo.InvariantCulture), region = int.Parse(Text(server, "region_id"), CultureInfo.InvariantCulture);
        string name = Text(server["server_name"]);
        bool isNew = (bool)server["is_new"], isRepaired = server.GetValueOrDefault("is_repaired") is true;
        List<string> tcp = Texts(server, "tcp_ip_port") ?? throw new FormatException("it has no tcp_ip_port");
        ServerInfo.Instance.AddTcpIpPort(tcp, Texts(server, "real_ip") ?? tcp, id, name, isNew, isRepaired, region);
        if (Texts(server, "udp_ip_port") is { } udp) ServerInfo.Instance.AddUdpIpPort(udp, id, name, isNew, isRepaired, region);
    }

    static List<string> Texts(Dictionary<string, object> map, string key) => (map.GetValueOrDefault(key) as List<object>)?.ConvertAll(Text);

    /// <summary>Asks until there is a server.</summary>
    IEnumerator WaitUpdateServerInfo(string url)
    {
        LogWarning("ServerInfo, wait end, start to load serverinfo");
        while (!ServerInfo.Instance.IsValid())
        {
            yield return UpdateServerInfo(url);
            if (!ServerInfo.Instance.IsValid()) yield return Wait.Seconds(1);
        }
        LogWarning("ServerInfo, wait end, load serverinfo end");
    }

    static void StartConnectTest(string url1, string url2)
    {
        GameObject holder = GameObject.Find("/ConnectTest");
        if (holder == null) return;
        Persist(holder);
        ConnectTest test = holder.GetComponent<ConnectTest>();
        if (test != null) test.SendRequest(url1, url2);
    }

    public static void PrintDns(string url)
    {
        try
        {
            int from = url.IndexOf("//", StringComparison.Ordinal) + 2;
            string host = url[from..url.IndexOf('/', from)];
            Log(host);
            Dns.GetHostEntryAsync(host).ContinueWith(found =>
            {
                if (!found.IsCompletedSuccessfully)
                {
                    Dispatcher.Post(() => Log("dns:" + url + "|" + found.Exception?.InnerException?.Message));
                    return;
                }
                Dispatcher.Post(() =>
                {
                    Log("dns:" + url + "|" + found.Result.HostName);
                    foreach (IPAddress address in found.Result.AddressList) Log("dns:" + found.Result.HostName + "|" + address);
                });
            });
        }
        catch (ArgumentException e) { Log(e.ToString()); }
    }

    public static void RegisterDriverNodeUpdateCb(Action<string> callback) => OnUpdateDriverNodeUrl += callback;
    public static void RegisterInitDynamicUrlCb(Action callback) => OnInitDynamicUrl += callback;
}
