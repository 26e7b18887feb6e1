/*
 * Keeps a list of TCP servers and one of UDP servers behind a shared instance that is made on
 * first use. Addresses arrive as "host:port" texts, which Parse turns into a host array and a port
 * array before the entry is appended; the getters hand out snapshots of the lists. Entries add up
 * until Clear, so a refreshed server list needs Clear first. Nothing here takes a lock.
 */
using System.Globalization;

namespace Ostrel.Script;

/// <summary>The game servers that a player can choose from.</summary>
[ScriptSlots]
public class ServerInfo
{
    public struct IpPort
    {
        /// <summary>
        /// ipList[i] belongs to portList[i]; the real pair is matched the same way and stays null
        /// in UDP entries.
        /// </summary>
        public string[] ipList;
        public int[] portList;
        public string[] realIpList;
        public int[] realPortList;
        public int serverid;
        public string servername;
        public bool isnew, isrepaired;
        public int regionId;
    }

    static ServerInfo _instance;
    readonly List<IpPort> tcpServerInfo = new(), udpServerInfo = new();

    public static ServerInfo Instance => _instance ??= new ServerInfo();

    public void AddTcpIpPort(List<string> ipPortList, List<string> realIpPortList, int serverid, string servername, bool isnew, bool isrepaired, int regionID)
    {
        (string[] ips, int[] ports) = Parse(ipPortList);
        (string[] realIps, int[] realPorts) = Parse(realIpPortList);
        tcpServerInfo.Add(new IpPort
        {
            ipList = ips, portList = ports, realIpList = realIps, realPortList = realPorts,
            serverid = serverid, servername = servername, isnew = isnew, isrepaired = isrepaired, regionId = regionID,
        });
    }

    public void AddUdpIpPort(List<string> ipPortList, int serverid, string servername, bool isnew, bool isrepaired, int regionID)
    {
        (string[] ips, int[] ports) = Parse(ipPortList);
        udpServerInfo.Add(new IpPort { ipList = ips, portList = ports, serverid = serverid, servername = servername, isnew = isnew, isrepaired = isrepaired, regionId = regionID });
    }

    (string[], int[]) Parse(List<string> texts)
    {
        var ips = new List<string>();
        var ports = new List<int>();
        // A refused text adds to neither list, so both arrays keep the same length. A port that
        // fails to parse throws out of the Add method before the entry is stored.
        foreach (string text in texts)
            if (ParseIpPort(text, out string ip, out int port)) { ips.Add(ip); ports.Add(port); }
        return (ips.ToArray(), ports.ToArray());
    }

    /// <summary>Reads "host:port". A port that is no number is an error.</summary>
    public bool ParseIpPort(string ipPort, out string ip, out int port)
    {
        ip = null;
        port = 0;
        if (string.IsNullOrEmpty(ipPort)) return false;
        string[] parts = ipPort.Split(':');
        if (parts.Length == 2)
        {
            ip = parts[0];
            port = int.Parse(parts[1], NumberStyles.Integer, CultureInfo.InvariantCulture);
            if (ip.Length > 0) return true;
        }
        Log.Info(string.Format("Invalid server address: {0}", ipPort));
        return false;
    }

    public void Clear()
    {
        udpServerInfo.Clear();
        tcpServerInfo.Clear();
    }

    public bool IsValid() => tcpServerInfo.Count > 0 || udpServerInfo.Count > 0;
    public IpPort[] GetTcpServerInfo() => tcpServerInfo.ToArray();
    public IpPort[] GetUdpServerInfo() => udpServerInfo.ToArray();
}
