using System.Text;
using Ostrel.Common;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

public static partial class ParseUtil
{
    // Texts of 32 and 16 letters, shared with the app's servers.
    static string key => Settings.Need("app_body_key");
    static string startVector => Settings.Need("app_body_vector");

    /// <summary>Enciphers the body of a request.</summary>
    /// <returns>Base64, as bytes; nothing stays nothing.</returns>
    public static byte[] AESEncrypt(byte[] contentBytes) =>
        contentBytes.Length == 0 ? contentBytes : Encoding.UTF8.GetBytes(Convert.ToBase64String(Aes.Encryptor(contentBytes, key, startVector)));

    public static byte[] AESDecipher(byte[] datas) =>
        datas.Length == 0 ? datas : Aes.Decryptor(Convert.FromBase64String(Encoding.UTF8.GetString(datas)), key, startVector);
}
