/*
 * Answers from the platform's application and device values and from the network cards, read
 * afresh at each request; nothing is kept between calls, and only the device type is fixed text.
 */
using System.Net.NetworkInformation;
using System.Net.Sockets;

/// <summary>Facts about the machine, for scripts.</summary>
public static class DeviceUtil
{
    public static bool NetAvailable => Application.reachability != Reachability.None;
    public static string GetSystemLanguage => Application.systemLanguage.ToString();
    public static string UUID => Device.id;
    public static string DeviceModel => Device.model;
    public static string SystemVersion => Device.operatingSystem;
    /// <summary>
    /// Any other kind of connection gives false here while NetAvailable still gives true.
    /// </summary>
    public static bool IsWifi => Application.reachability == Reachability.Local;

    // Kept on every system: servers know no other.
    public static string DeviceType => "Android";

    /// <summary>The last one of the last network card that has any.</summary>
    public static string IpAddress => NetworkInterface.GetAllNetworkInterfaces().Where(card => card.Supports(NetworkInterfaceComponent.IPv4))
        .SelectMany(card => card.GetIPProperties().UnicastAddresses).LastOrDefault(a => a.Address.AddressFamily == AddressFamily.InterNetwork)?.Address.ToString() ?? "";

    /// <summary>
    /// Each read walks the network cards again and writes five log lines for each of them.
    /// </summary>
    public static string MacAddress
    {
        get
        {
            string address = "";
            foreach (NetworkInterface card in NetworkInterface.GetAllNetworkInterfaces())
            {
                // Overwritten on each pass, so the last card listed decides the result; with no
                // cards it stays empty.
                address = card.GetPhysicalAddress().ToString();
                Log.Info("Name = " + card.Name);
                Log.Info("Des = " + card.Description);
                Log.Info("Type = " + card.NetworkInterfaceType);
                Log.Info("Mac地址 = " + address);
                Log.Info(new string('-', 48));
            }
            return address;
        }
    }
}
