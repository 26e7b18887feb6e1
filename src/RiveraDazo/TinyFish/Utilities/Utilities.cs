using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

namespace RiveraDazo.TinyFish.Utilities;

/// <summary>Texts for times and amounts, and other small things.</summary>
public static partial class Utilities
{
    /// <summary>Whether the interface is under the pointer.</summary>
    public static bool IsPointerOverUIObject() => EventSystem.current != null && EventSystem.current.IsPointerOver();

    public static bool IsPointerOverUIObject(Canvas canvas, float x, float y)
    {
        var hits = new List<PointerHit>();
        canvas.GetComponent<CanvasRaycaster>().Raycast(new PointerEvent { position = new Vector2(x, y) }, hits);
        return hits.Count > 0;
    }

    public static DateTime FromUnixTime(long seconds) => DateTimeOffset.FromUnixTimeSeconds(seconds).LocalDateTime;
    public static uint getCurrentTime() => (uint)new DateTimeOffset(Clock.utcNow).ToUnixTimeSeconds();

    /// <summary>What is left until then, in its largest unit.</summary>
    /// <param name="format">Takes the number and the unit.</param>
    public static string FormatSeconds(long until, string format)
    {
        long left = until - getCurrentTime();
        if (left < 1) return "";
        (long number, string unit) = left > 86400 ? (left / 86400, " 天") : left > 3600 ? (left / 3600, " 小时") : left > 60 ? (left / 60, " 分钟") : (left, " 秒");
        return string.Format(format, number, unit);
    }

    public static string FormatSecondsToString(int sec) => string.Create(CultureInfo.InvariantCulture, $"{sec / 3600:00}:{sec / 60 % 60:00}:{sec % 60:00}");

    public static string FormatMinuteToString(int sec, bool showHour) =>
        showHour ? FormatSecondsToString(sec) : sec >= 3600 ? sec / 3600 + "小时" : (sec / 60).ToString("00") + ":" + (sec % 60).ToString("00");

    public static string FormatSecondsToHours(int sec) => (sec >= 3600 ? sec / 3600 + "小时" : "") + sec / 60 % 60 + "分钟" + sec % 60 + "秒";

    [GeneratedRegex(@"^1[34578][01379]\d{8}$|^1[34578][01256]\d{8}|^(1[012345678]\d{9}|1[34578][0123456789]\d{8})$")]
    private static partial Regex Phone { get; }

    [GeneratedRegex("^[a-zA-Z]{1}([a-zA-Z0-9]|[._]){4,19}$")]
    private static partial Regex UserName { get; }

    public static bool IsPhoneNumberValid(string text) => Phone.IsMatch(text);
    public static bool IsUserNameValid(string text) => UserName.IsMatch(text);

    /// <summary>Gives all children back.</summary>
    public static void ClearObjectPool(ObjectPool pool, Transform node)
    {
        while (node.childCount > 0)
        {
            GameObject lent = node.GetChild(0).gameObject;
            pool.ReturnObject(lent);
            // One that is not the pool's is destroyed at the end of the frame, and until then it would be the first child.
            if (lent.transform.parent == node) lent.transform.SetParent(null);
        }
    }

    public static string getTimeNowInFormat() => Text(Clock.utcNow.ToLocalTime(), "yyyy-MM-dd HH:mm:ss");
    public static string getTimeStringBySeconds(long sec) => Text(FromUnixTime(sec), "yyyy-MM-dd HH:mm:ss");
    public static string getTimeStringByMinute(long sec) => Text(FromUnixTime(sec), "MM-dd HH:mm");

    static string Text(DateTime time, string format) => time.ToString(format, CultureInfo.InvariantCulture);

    /// <summary>Seconds between two dates.</summary>
    public static int getTimeSub(string a, string b) =>
        (int)Math.Abs((DateTime.Parse(a, CultureInfo.InvariantCulture) - DateTime.Parse(b, CultureInfo.InvariantCulture)).TotalSeconds);

    /// <summary>How long ago it was.</summary>
    public static string getShortStringBySeconds(long t)
    {
        long age = getCurrentTime() - t;
        if (age < 61) return "刚刚";
        (long number, string unit) = age > 31104000 ? (age / 31104000, "年前") : age > 2592000 ? (age / 2592000, "月前") : age > 86400 ? (age / 86400, "天前") : age > 3600 ? (age / 3600, "小时前") : (age / 60, "分钟前");
        return $"<color=#F9A012>{number}</color>{unit}";
    }

    /// <summary>Large amounts in units of ten thousand and of a hundred million.</summary>
    public static string FormatMoneyCount(long n) => n switch
    {
        <= 99999 => n.ToString(CultureInfo.InvariantCulture),
        <= 999999 => string.Format(CultureInfo.InvariantCulture, "{0:##.##}万", n / 10000.0),
        <= 9999999 => string.Format(CultureInfo.InvariantCulture, "{0:###.#}万", n / 10000.0),
        <= 99999999 => string.Format(CultureInfo.InvariantCulture, "{0:####}万", n / 10000),
        <= 999999999 => string.Format(CultureInfo.InvariantCulture, "{0:#.###}亿", n / 100000000.0),
        <= 2099999999 => string.Format(CultureInfo.InvariantCulture, "{0:##.##}亿", n / 100000000.0),
        _ => "",
    };

    /// <summary>Metres between two places on the earth.</summary>
    public static float DistanceInMeters(double lat1, double lon1, double lat2, double lon2)
    {
        const double radians = 0.017453292;
        double up = Math.Sin((lat2 - lat1) * radians / 2), across = Math.Sin((lon2 - lon1) * radians / 2);
        return (float)(12745595 * Math.Asin(Math.Sqrt(up * up + Math.Cos(lat1 * radians) * Math.Cos(lat2 * radians) * across * across)));
    }

    /// <param name="length">Of its digits; a number has room for nine.</param>
    public static int GenerateRandomCode(int length)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(length, 9);
        int code = 0;
        for (int i = 0; i < length; i++) code = code * 10 + new Random(Guid.NewGuid().GetHashCode()).Next(10);
        return code;
    }

    /// <summary>Takes over all properties that the other one has under the same names. What does not fit is left out.</summary>
    public static void objectCopy(object target, object source)
    {
        foreach (PropertyInfo from in source.GetType().GetProperties())
            try { target.GetType().GetProperty(from.Name)?.SetValue(target, from.GetValue(source)); }
            catch (Exception e) when (e is ArgumentException or TargetException or TargetInvocationException or TargetParameterCountException or MethodAccessException) { }
    }

    public static void ChangeTextColor(Label text, byte r, byte g, byte b, byte a)
    {
        if (text != null) text.color = new Color32(r, g, b, a);
    }
}
