using System.IO;

namespace ZivaraRurizuMiniGame;

/// <summary>Where settings are kept.</summary>
public class Preferences : ScriptableSingleton<Preferences>
{
    [Stored] string _savefileDirectory = "/RiveraDazo/ZivaraRurizu/Game/Saves", _savefileExtensions = ".sorvu";
    [Stored] bool _isEncrypted;
    [Stored] string _encryptedPassword = "";

    public static string savefileDirectory => instance._savefileDirectory;
    public static string savefileExtensions => instance._savefileExtensions;
    public static bool isEncrypted => instance._isEncrypted;
    public static string encryptedPassword => instance._encryptedPassword;

    /// <summary>Kept: whatever folder is asked for, it is that of what the client keeps.</summary>
    public static string GetPath(string directory) => Folders.persistent;

    public static string GetSaveFilePath<T>() => Path.Combine(GetPath(savefileDirectory), "(" + typeof(T).Name + ")" + savefileExtensions);
}
