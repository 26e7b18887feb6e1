/*
 * Encrypts and decrypts texts with AES-CBC under a key derived from password and salt. Both
 * directions go through Create, which derives the same key and start block from the same input, so
 * reading needs the password and salt used for writing. Failures are logged and returned as null
 * or an empty text instead of being thrown.
 */
using System.Security.Cryptography;
using System.Text;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Texts under a password.</summary>
public class EncryptionHelper
{
    /// <summary>
    /// These belong to the stored format: with another round count or key size, earlier data no
    /// longer decrypts.
    /// </summary>
    const int Rounds = 1000, KeySize = 32, BlockSize = 16;

    /// <returns>None when it failed, for example because the salt has fewer than four letters.</returns>
    public static byte[] Encrypt(string dataToEncrypt, string password, string salt)
    {
        try
        {
            using Aes cipher = Create(password, salt, out byte[] start);
            // UTF-16, as Decrypt expects.
            return cipher.EncryptCbc(Encoding.Unicode.GetBytes(dataToEncrypt), start);
        }
        catch (Exception e)
        {
            Log.Warning(e.Message);
            return null;
        }
    }

    /// <returns>An empty text when it failed.</returns>
    public static string Decrypt(byte[] dataToDecrypt, string password, string salt)
    {
        try
        {
            using Aes cipher = Create(password, salt, out byte[] start);
            return Encoding.Unicode.GetString(cipher.DecryptCbc(dataToDecrypt, start));
        }
        catch (Exception e)
        {
            Log.Warning(e.Message);
            // An encrypted empty text decrypts to the same result, so callers cannot tell it from
            // a failure.
            return "";
        }
    }

    static Aes Create(string password, string salt, out byte[] start)
    {
        byte[] grains = Encoding.Unicode.GetBytes(salt);
        // UTF-16 takes two bytes a letter: "abc" gives 6 and throws, "abcd" gives 8 and passes.
        if (grains.Length < 8) throw new ArgumentException("The salt is too short");
        Aes cipher = Aes.Create();
        cipher.Key = Rfc2898DeriveBytes.Pbkdf2(password, grains, Rounds, HashAlgorithmName.SHA1, KeySize);
        // The same derivation begun anew.
        start = cipher.Key[..BlockSize];
        // The caller owns the cipher and must dispose it.
        return cipher;
    }
}
