using System.Net;

namespace Ostrel.Script;

// Where the player is: by the phone's country, or by the address that a host has there.
public partial class Utility
{
    static readonly string[] NationZipCodes = ["MO TW CN", "CA US", "MM HK ID KH MY PH SG TH VN"];

    /// <summary>Groups of addresses: groups parted by ";", addresses by a blank.</summary>
    static string[][] IPLIST => Array.ConvertAll(Settings.Need("area_addresses").Split(';'), group => group.Split(' ', StringSplitOptions.RemoveEmptyEntries));

    /// <summary>1 to 3; countries in no group belong to 1.</summary>
    public static int GetRegion()
    {
        string country = GetActivity().Call<string>("getCountryZipCode");
        return Math.Max(0, Array.FindIndex(NationZipCodes, group => group.Contains(country, StringComparison.Ordinal))) + 1;
    }

    /// <summary>0 or 1, or -1 when the host's address is in no group. Waits for the network, so ask on another thread.</summary>
    public static int GetAreaScope()
    {
        // The setting holds the name with its letters swapped.
        string address = getIP(ChangeString(Settings.Need("area_host"), 2));
        return Array.FindIndex(IPLIST, group => Array.IndexOf(group, address) >= 0);
    }

    /// <param name="domain">A host's name, also with "http://" before it.</param>
    public static string getIP(string domain) => Dns.GetHostAddresses(domain.Replace("http://", "").Replace("https://", ""))[0].ToString();

    public static string GetHostAddresses(string serverAddress)
    {
        try { return Dns.GetHostAddresses(serverAddress) is [{ } first, ..] ? first.ToString() : ""; }
        catch (Exception e)
        {
            Log.Warning(e.Message);
            return "";
        }
    }
}
