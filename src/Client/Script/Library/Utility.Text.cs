using System.Globalization;
using System.Text;
using Ostrel.Common;

namespace Ostrel.Script;

// Positions in texts count from 1 here, as in scripts, and count 16-bit units.
public partial class Utility
{
    static ulong nNext = 1;

    static string pwd_key => AlgorithmUtils.HashUtf8MD5(Settings.Need("script_pass_phrase"));

    /// <summary>A small hash, from 0 to 32748.</summary>
    public static uint BKDRHash(string strToHash)
    {
        uint hash = 0;
        foreach (char c in strToHash) hash = (hash * 131 + c) % 32749;
        return hash;
    }

    public static string Md5(string val) => AlgorithmUtils.HashUtf8MD5(val);

    public static string SHA1(string content) => SHA1(content, Encoding.UTF8);

    public static string SHA1(string content, Encoding encode)
    {
        try { return Convert.ToHexString(System.Security.Cryptography.SHA1.HashData(encode.GetBytes(content))); }
        catch (Exception e) { throw new InvalidOperationException("SHA1加密出错：" + e.Message); }
    }

    /// <param name="iv">16 bytes as UTF-8.</param>
    public static string Encryptor(string plain, string iv) => Convert.ToBase64String(Aes.Encryptor(Encoding.UTF8.GetBytes(plain), pwd_key, iv));
    public static string Decryptor(string encrypted, string iv) => Encoding.UTF8.GetString(Aes.Decryptor(Convert.FromBase64String(encrypted), pwd_key, iv));

    public static string NewGUID() => Guid.NewGuid().ToString();

    public static int GetStringByteLen(string str) => Encoding.UTF8.GetByteCount(str);

    /// <summary>Cuts characters off the end until the text takes no more bytes than this.</summary>
    public static string LimitString(int maxLength, string str)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(maxLength);
        int length = str.Length;
        while (Encoding.UTF8.GetByteCount(str.AsSpan(0, length)) > maxLength) length--;
        return str[..length];
    }

    /// <summary>Compares versions like "1.10.2" number by number; where one ends, the longer is higher.</summary>
    public static bool VersionIsHigher(string left, string right)
    {
        string[] a = left.Split('.', StringSplitOptions.RemoveEmptyEntries), b = right.Split('.', StringSplitOptions.RemoveEmptyEntries);
        for (int i = 0; i < a.Length && i < b.Length; i++)
        {
            int x = int.Parse(a[i], CultureInfo.InvariantCulture), y = int.Parse(b[i], CultureInfo.InvariantCulture);
            if (x != y) return x > y;
        }
        return a.Length > b.Length;
    }

    /// <summary>Swaps characters from both ends inward, every so many; a second time gives the original.</summary>
    public static string ChangeString(string str, int skip)
    {
        if (string.IsNullOrEmpty(str)) return str;
        ArgumentOutOfRangeException.ThrowIfLessThan(skip, 1);
        char[] units = str.ToCharArray();
        for (int i = 0, j = units.Length - 1; i < units.Length / 2; i += skip, j -= skip) (units[i], units[j]) = (units[j], units[i]);
        return new string(units);
    }

    public static string GetCharInString(string str, int index) => GetSubString(str, index, 1);

    /// <returns>Null when the text is too short.</returns>
    public static string GetSubString(string str, int index, int count)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(index, 1);
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        return index - 1L + count > str.Length ? null : str.Substring(index - 1, count);
    }

    public static List<string> GetCharArray(string str) => [.. Array.ConvertAll(str.ToCharArray(), c => c.ToString())];

    /// <summary>The bits of a number under the keys 0 to 31, as 1 or 0.</summary>
    public static ScriptTable IntToBiteArray(long num)
    {
        ScriptTable bits = LuaEnvironment.LuaEnv.NewTable();
        // Kept: the last mask is negative, so bit 31 of a negative number reads 0.
        for (int k = 0; k < 32; k++) bits.Set(k, (num & 1 << k) > 0 ? 1 : 0);
        return bits;
    }

    /// <param name="hex">Like "FF000080": red, green, blue, alpha.</param>
    public static Color HexToColor(string hex)
    {
        float Part(int at) => byte.Parse(hex.AsSpan(at, 2), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture) / 255f;
        return new Color(Part(0), Part(2), Part(4), Part(6));
    }

    public static void SetSeed(ulong seed) => nNext = seed;

    /// <summary>The next random number, from 0 to 32767; servers get the same ones from the same seed.</summary>
    public static double GenerateNum()
    {
        nNext = nNext * 214013 + 2531011;
        return nNext >> 16 & 32767;
    }

    /// <summary>Since 1970.</summary>
    public static double GetNowMiliseconds() => (Clock.utcNow - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerMillisecond;
}
