/*
 * Keeps integers encrypted in the engine's preferences. The hash of a key serves as both entry
 * name and salt, and the device id is the password, so reading needs the same key and id as
 * writing.
 */
using System.Security.Cryptography;
using System.Text;
using RiveraDazo.Kits.ZivaraRurizu;

namespace ZivaraRurizuMiniGame;

/// <summary>Whole numbers among the client's preferences that nobody reads or changes by hand.</summary>
public static class EncryptedPreferences
{
    /// <summary>
    /// Always 64 hex digits, so even a short key makes a salt long enough for EncryptionHelper.
    /// </summary>
    static string Hidden(string key) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(key)));

    public static int GetInt(string key, int otherwise)
    {
        string kept = Engine.Preferences.GetText(Hidden(key), "");
        // A failed decryption gives an empty text, which does not parse, so it ends in otherwise
        // as a missing entry does.
        return kept.Length > 0 && int.TryParse(EncryptionHelper.Decrypt(Convert.FromBase64String(kept), Device.id, Hidden(key)), out int value) ? value : otherwise;
    }

    public static void SetInt(string key, int value) =>
        Engine.Preferences.SetText(Hidden(key), Convert.ToBase64String(EncryptionHelper.Encrypt(value.ToString(), Device.id, Hidden(key))));
}
