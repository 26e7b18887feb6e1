/*
 * Turns texts into Base64 ciphertext and back with AES or DES, and makes hex digests. The public
 * cipher methods each create an algorithm and hand it to Encrypt or Decrypt, which set the key,
 * work and dispose of it. Encrypt lets errors through, while Decrypt turns the expected ones into
 * an empty text.
 */
using System.Security.Cryptography;
using System.Text;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Texts enciphered into Base64 and back, and digests. The keys are settings of the build.</summary>
public abstract class EncryptHelper
{
    /// <summary>Used where a caller gives none.</summary>
    public static string AESKey => Settings.Get("mini_game_aes_key");
    public static string DESKey => Settings.Get("mini_game_des_key");

    public static string AESEncrypt(string value, string _aeskey = null) => Encrypt(Aes.Create(), value, _aeskey, AESKey);
    public static string AESDecrypt(string value, string _aeskey = null) => Decrypt(Aes.Create(), value, _aeskey, AESKey);
    public static string DESEncrypt(string value, string _deskey = null) => Encrypt(DES.Create(), value, _deskey, DESKey);
    public static string DESDecrypt(string value, string _deskey = null) => Decrypt(DES.Create(), value, _deskey, DESKey);

    /// <summary>
    /// A null or empty given key falls back to the usual one. The bytes are used as they are, so
    /// the text must encode to 16, 24 or 32 bytes for AES and to 8 for DES.
    /// </summary>
    static byte[] Key(string given, string usual) => Encoding.UTF8.GetBytes((string.IsNullOrEmpty(given) ? usual : given) ?? "");

    static string Encrypt(SymmetricAlgorithm cipher, string value, string key, string usual)
    {
        using (cipher)
        {
            cipher.Key = Key(key, usual);
            // ECB takes no IV, so the key alone is enough to decrypt. Padding is always added: 16
            // bytes of text under AES become 32, which are 44 characters of Base64.
            return Convert.ToBase64String(cipher.EncryptEcb(Encoding.UTF8.GetBytes(value), PaddingMode.PKCS7));
        }
    }

    /// <summary>Empty for whatever cannot be read.</summary>
    static string Decrypt(SymmetricAlgorithm cipher, string value, string key, string usual)
    {
        using (cipher)
            try
            {
                // Set inside the try, so a key of wrong length also ends as an empty text, as does
                // a null value.
                cipher.Key = Key(key, usual);
                return Encoding.UTF8.GetString(cipher.DecryptEcb(Convert.FromBase64String(value), PaddingMode.PKCS7));
            }
            catch (Exception e) when (e is CryptographicException or FormatException or ArgumentException) { return ""; }
    }

    public static string MD5(string value) => Convert.ToHexString(System.Security.Cryptography.MD5.HashData(Encoding.UTF8.GetBytes(value)));

    /// <summary>Kept: the digest inside is SHA-1, whatever the name says.</summary>
    public static string HMACMD5(string value, string hmacKey) => Convert.ToHexString(HMACSHA1.HashData(Encoding.UTF8.GetBytes(hmacKey), Encoding.UTF8.GetBytes(value)));

    public static string Base64Encode(string value) => Convert.ToBase64String(Encoding.UTF8.GetBytes(value));
    /// <summary>
    /// Unlike Decrypt, this throws on text that is not Base64.
    /// </summary>
    public static string Base64Decode(string value) => Encoding.UTF8.GetString(Convert.FromBase64String(value));
}
