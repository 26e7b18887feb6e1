/*
 * Recognises IPv4 text and looks up host names. Only GetIPV6Adress asks DNS, and it blocks until
 * the answer comes; GetIpV6 and Url2IPv6 hand back their argument as it is.
 */
using System.Net;
using System.Net.Sockets;
using System.Text.RegularExpressions;

namespace Ostrel.Base;

[ScriptSlots]
public static class IP
{
    public static bool IsIPAdress(string str) => Regex.IsMatch(str, @"\b\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\b");

    /// <summary>The host's last address: an IPv6 text, or the name itself for IPv4.</summary>
    public static string GetIPV6Adress(string hostName)
    {
        // Null means that no lookup was tried, unlike the empty text for a lookup that found no
        // address of either family.
        if (!Socket.OSSupportsIPv6 || string.IsNullOrEmpty(hostName)) return null;
        string result = "";
        try
        {
            foreach (IPAddress address in Dns.GetHostEntry(hostName).AddressList)
                if (address.AddressFamily == AddressFamily.InterNetwork) result = hostName;
                else if (address.AddressFamily == AddressFamily.InterNetworkV6) result = address.ToString();
        }
        catch (Exception e) when (e is SocketException or ArgumentException)
        {
            Log.Error(string.Format("GetIPAddress error: {0}", e.Message));
            // After a failed lookup the caller still gets the name it passed in.
            return hostName;
        }
        Log.Info("---connectIP--- " + result);
        return result;
    }

    /// <summary>For networks without IPv4; every server address goes through here.</summary>
    public static string GetIpV6(string hostOrHostName) => hostOrHostName;
    public static string Url2IPv6(string url) => url;
}
