using System.Globalization;
using System.Text.Json.Nodes;
using RiveraDazo.Kits;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

/// <summary>Small functions on texts, numbers and times. Shapes, grids and the cipher stand in files of their own.</summary>
public static partial class ParseUtil
{
    /// <inheritdoc cref="SceneExtension.GetJsonValue"/>
    public static T GetJsonValue<T>(JsonObject _data, string _key) => _data.GetJsonValue<T>(_key);

    /// <summary>A member by its exact name; numbers are no names.</summary>
    public static T StringToEnum<T>(string val) where T : struct, Enum =>
        Enum.IsDefined(typeof(T), val) ? Enum.Parse<T>(val) : throw new ArgumentException("'" + val + "' is no " + typeof(T).Name);

    /// <param name="cur">The number of a bit.</param>
    /// <param name="select">The mask in which it may be set.</param>
    public static bool IsSelectEnum<T>(T cur, T select) where T : struct, Enum =>
        (Convert.ToInt32(select, CultureInfo.InvariantCulture) & 1 << Convert.ToInt32(cur, CultureInfo.InvariantCulture)) != 0;

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    public static Color StringToColor(string str, char sep)
    {
        string[] parts = str.Split(sep);
        return new Color(Number(parts[0]), Number(parts[1]), Number(parts[2]), Number(parts[3]));
    }

    public static Vector3 StringToVector3(string str, char sep)
    {
        string[] parts = str.Split(sep);
        return new Vector3(Number(parts[0]), Number(parts[1]), Number(parts[2]));
    }

    public static Vector2 StringToVector2(string str, char sep)
    {
        string[] parts = str.Split(sep);
        return new Vector2(Number(parts[0]), Number(parts[1]));
    }

    /// <summary>Rounded to some decimals, halves to the even digit.</summary>
    public static Vector3 FormatFloat(Vector3 val, int n) => new((float)Math.Round((double)val.x, n), (float)Math.Round((double)val.y, n), (float)Math.Round((double)val.z, n));

    /// <summary>Puts a text between any two characters.</summary>
    public static string AddSep(string source, string sep) => string.Join(sep, source.AsEnumerable());

    public static int GetUnicodeCount(string source) => source.Length;

    /// <summary>The present date in seconds since 1970.</summary>
    public static int GetTimestap() => unchecked((int)((Clock.utcNow.Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerSecond));

    // Hours, minutes and seconds, in the places {0}, {1} and {2} of the format.
    public static string FormatHMSTime(string formatStr, int sec) => string.Format(formatStr, sec / 3600, sec % 3600 / 60, sec % 60);
    public static string FormatHMTime(string formatStr, int sec) => string.Format(formatStr, sec / 3600, sec % 3600 / 60);

    /// <summary>All minutes, also those that make hours.</summary>
    public static string FormatMSTime(string formatStr, int sec) => string.Format(formatStr, sec / 60, sec % 60);
}
