using System.Collections;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace RuduvOdururoEnter;

public static class Utils
{
    /// <summary>Where the game's clock begins, as clocks in China show it.</summary>
    static readonly DateTime begin = new(1970, 1, 1, 8, 0, 0);

    static string timeUrl => Settings.Get("gun_time_address");

    public static DateTime today = Clock.localNow;

    public static ulong now => GetDateTime(Clock.localNow);

    public static ulong GetDateTime(DateTime t)
    {
        try
        {
            return checked((ulong)((t.Ticks - begin.Ticks) / TimeSpan.TicksPerSecond));
        }
        catch (OverflowException e)
        {
            Log.Info("时间转换成秒数-Exception:" + e.Message);
            return 0;
        }
    }

    public static DateTime dtVal2Bcd(ulong seconds) => begin.AddSeconds(seconds);
    public static bool DateEqual(DateTime t1, DateTime t2) => t1.Date == t2.Date;

    public static Vector3 WorldToSceneUIPosition(Camera camera, Vector3 point)
    {
        Vector3 seen = camera.WorldToViewportPoint(point);
        return new Vector3((seen.x - 0.5f) * UIManager.Instance.width, (seen.y - 0.5f) * UIManager.Instance.height, 0);
    }

    /// <summary>For names, not for secrets.</summary>
    public static string GetMD5(string text) => GetbyteToString(MD5.HashData(Encoding.UTF8.GetBytes(text))).ToUpperInvariant();

    public static string GetbyteToString(byte[] bytes) => Convert.ToHexStringLower(bytes);

    /// <summary>Asks a server for the date.</summary>
    public static IEnumerator Init()
    {
        DateTime told = Clock.localNow;
        if (timeUrl is { } address)
        {
            using WebRequest request = WebRequest.Get(address).Send();
            yield return request;
            if (request.error is null && DateTime.TryParse(request.text, CultureInfo.InvariantCulture, out DateTime answer)) told = answer;
        }
        today = told;
        Log.Info("Utiles Init");
    }
}
