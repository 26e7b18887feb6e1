using System.Security.Cryptography;
using System.Text;

namespace RiveraDazo.Kits;

/// <summary>Numbers of players, and times as the games store them.</summary>
public abstract class StampUtils
{
    /// <summary>For numbers of players, not for secrets.</summary>
    public static string GetMD5(string str) => Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(str)));

    public static string GetbyteToString(byte[] data) => Convert.ToHexStringLower(data);

    /// <summary>Seconds since 1970 as clocks in China show it.</summary>
    public static ulong GetDateTime(DateTime timeTemp)
    {
        try
        {
            return checked((ulong)((timeTemp.Ticks - new DateTime(1970, 1, 1, 8, 0, 0).Ticks) / TimeSpan.TicksPerSecond));
        }
        catch (OverflowException e)
        {
            Log.Info("时间转换成秒数-Exception:" + e.Message);
            return 0;
        }
    }
}
