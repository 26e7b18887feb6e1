using System.Security.Cryptography;
using System.Text;

namespace Ostrel.Common;

/// <summary>AES in chained blocks with padding, over whole buffers; key and start vector are texts of 16, 24 or 32 and of 16 bytes.</summary>
[ScriptSlots]
public static class Aes
{
    static readonly System.Security.Cryptography.Aes ms_RijndaelManager = Create();

    static System.Security.Cryptography.Aes Create()
    {
        var cipher = System.Security.Cryptography.Aes.Create();
        cipher.Mode = CipherMode.CBC;
        cipher.Padding = PaddingMode.PKCS7;
        return cipher;
    }

    public static byte[] Encryptor(byte[] bs, string key, string iv) => Transform(bs, key, iv, true);
    public static byte[] Decryptor(byte[] bs, string key, string iv) => Transform(bs, key, iv, false);

    static byte[] Transform(byte[] bs, string key, string iv, bool encrypt)
    {
        ICryptoTransform transform;
        // The decryption worker and the main thread come here at the same time, each with its own key.
        lock (ms_RijndaelManager)
        {
            ms_RijndaelManager.Key = Encoding.UTF8.GetBytes(key);
            ms_RijndaelManager.IV = Encoding.UTF8.GetBytes(iv);
            transform = encrypt ? ms_RijndaelManager.CreateEncryptor() : ms_RijndaelManager.CreateDecryptor();
        }
        using (transform) return transform.TransformFinalBlock(bs, 0, bs.Length);
    }
}
