using System.Globalization;
using System.IO;
using System.Text;

namespace Ostrel.Base;

/// <summary>Texts, timed print lines and the telling of encodings. The object that print lines are called on is never printed.</summary>
[ScriptSlots]
public static class StringEx
{
    static readonly StringBuilder sb = new();
    static DateTime? tN;

    /// <summary>The frame's numbers, written by the task executor for threads that may not ask the engine.</summary>
    public static int frameCount;
    public static float realtimeSinceStartup;

    /// <summary>Through one shared buffer, so main thread only.</summary>
    public static string Format(string format, params object[] args)
    {
        if (format is null || args is null) return format;
        sb.Clear();
        sb.EnsureCapacity(format.Length + args.Sum(a => a switch { string s => s.Length, int or double or float => 16, _ => 8 }));
        return sb.AppendFormat(CultureInfo.InvariantCulture, format, args).ToString();
    }

    public static bool IsNullOrWhiteSpace(this string str) => string.IsNullOrWhiteSpace(str);
    public static int ToInt(this string str) => int.TryParse(str, NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : 0;
    public static string Append(this string first, string second) => string.IsNullOrEmpty(second) ? first : string.Concat(first, second);
    public static string Append(this string first, string second, string third) => string.Concat(first, second, third);

    public static string GetLogStr(params object[] args) => string.Join("\t", args.Select(a => a?.ToString() ?? "null"));

    static string SinceFirst()
    {
        tN ??= DateTime.UtcNow;
        return (DateTime.UtcNow - tN.Value).TotalSeconds.ToString(CultureInfo.InvariantCulture);
    }

    public static void print(this object ob, params object[] args) => Log.Info(string.Concat(Clock.time.ToString(CultureInfo.InvariantCulture), ":", GetLogStr(args)));

    /// <summary>From any thread.</summary>
    public static void printA(this object ob, params object[] args) => Dispatcher.Post(() => print(ob, args));

    /// <summary>Only inside the editor.</summary>
    public static void PrintEditor(this object ob, params object[] args) { if (Application.isEditor) PrintError(ob, args); }
    public static void PrintError(this object ob, params object[] args) => Log.Error(SinceFirst() + ":" + GetLogStr(args));
    public static void PrintThread(this object ob, params object[] args) => Log.Info(SinceFirst() + ":" + GetLogStr(args));

    public static bool CEndsWith(this string str, string value) =>
        !string.IsNullOrEmpty(str) && !string.IsNullOrEmpty(value) && str.EndsWith(value, StringComparison.Ordinal);

    public static bool IsUTFBOM(byte[] ss) => ss is [0xEF, 0xBB, 0xBF, ..];

    /// <summary>UTF-8 when the bytes can be that, else by the first three. Kept: little-endian UTF-16 only with 41 as the third.</summary>
    public static Encoding GetEncode(byte[] ss) =>
        IsUTF8Bytes(ss) ? Encoding.UTF8
        : ss switch
        {
            [0xFE, 0xFF, 0x00, ..] => Encoding.BigEndianUnicode,
            [0xEF, 0xBB, 0xBF, ..] => Encoding.UTF8,
            [0xFF, 0xFE, 0x41, ..] => Encoding.Unicode,
            _ => null,
        };

    public static bool IsUTF8Bytes(byte[] data)
    {
        int left = 1;
        foreach (byte b in data)
        {
            if (left > 1)
            {
                if ((b & 0xC0) != 0x80) return false;
                left--;
                continue;
            }
            if (b < 0x80) continue;
            int ones = System.Numerics.BitOperations.LeadingZeroCount((uint)(byte)~b) - 24;
            if (ones is < 2 or > 6) return false;
            left = ones;
        }
        return left > 1 ? throw new InvalidDataException("非预期的byte格式") : true;
    }
}
