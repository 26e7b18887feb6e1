using System.Security.Cryptography;
using System.Text;

namespace Ostrel.Common;

[ScriptSlots]
public static class AlgorithmUtils
{
    /// <summary>32 small hexadecimal digits.</summary>
    public static string HashMD5(byte[] bs) => Convert.ToHexStringLower(MD5.HashData(bs));
    public static string HashTextMD5(string text, Encoding encoder) => HashMD5(encoder.GetBytes(text));
    public static string HashUtf8MD5(string text) => HashTextMD5(text, Encoding.UTF8);

    /// <summary>A copy with each byte mixed; a second time gives the original.</summary>
    public static byte[] XorEncrypt(byte[] bytes, byte xor) => bytes is null ? null : Array.ConvertAll(bytes, b => (byte)(b ^ xor));
}
