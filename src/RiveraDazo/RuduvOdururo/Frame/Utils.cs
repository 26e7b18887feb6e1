/*
 * Helpers for dates and for placing things on the screen. Init is a task that sets today from a
 * server's answer, while now keeps to the local clock.
 */
using System.Collections;
using System.Globalization;

namespace RuduvOdururoEnter;

public abstract class Utils : RiveraDazo.Kits.StampUtils
{
    /// <summary>Where the game's clock begins, as clocks in China show it.</summary>
    static readonly DateTime begin = new(1970, 1, 1, 8, 0, 0);

    static string timeUrl => Settings.Get("gun_time_address");

    /// <summary>
    /// Holds the local time of the first use until Init replaces it, and does not move on by
    /// itself.
    /// </summary>
    public static DateTime today = Clock.localNow;

    public static ulong now => GetDateTime(Clock.localNow);

    /// <summary>
    /// 0 gives 08:00 on the first day, 3600 gives 09:00.
    /// </summary>
    public static DateTime dtVal2Bcd(ulong seconds) => begin.AddSeconds(seconds);
    public static bool DateEqual(DateTime t1, DateTime t2) => t1.Date == t2.Date;

    public static Vector3 WorldToSceneUIPosition(Camera camera, Vector3 point)
    {
        Vector3 seen = camera.WorldToViewportPoint(point);
        // Viewport values run from 0 to 1, the canvas from its centre: x of 0.75 on a width of
        // 1000 gives 250.
        return new Vector3((seen.x - 0.5f) * UIManager.Instance.width, (seen.y - 0.5f) * UIManager.Instance.height, 0);
    }

    /// <summary>Asks a server for the date.</summary>
    public static IEnumerator Init()
    {
        // The local time stands if there is no address, the request fails or its text is no date.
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
