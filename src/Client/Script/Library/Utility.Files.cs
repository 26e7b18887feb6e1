using System.IO;
using System.Text;
using Ostrel.Base;
using Ostrel.Common;

namespace Ostrel.Script;

/// <summary>The library of the game's scripts: what they cannot do themselves, or only slowly.</summary>
[ScriptSlots]
public partial class Utility
{
    public static string GetPersistentDataPath() => Folders.persistent;
    public static bool FileIsExist(string path) => File.Exists(path);
    public static byte[] ReadAllBytes(string path) => FileIsExist(path) ? File.ReadAllBytes(path) : null;
    public static string ReadTextFile(string path) => FileIsExist(path) ? FileEd.ReadAllText(path) : "";

    public static bool WriteTextFile(string path, string szData)
    {
        if (string.IsNullOrEmpty(path)) return false;
        try
        {
            SafeFile.Write(path, Encoding.UTF8.GetBytes(szData ?? ""));
            return true;
        }
        catch (Exception e)
        {
            GameObjectPool.PrintError(e.ToString());
            return false;
        }
    }

    public static string[] GetFiles(string path) => Directory.GetFiles(path);

    /// <param name="path">Its last part is cut off: "/a/b.txt" searches "/a".</param>
    public static string[] GetFiles(string path, string searchPattern, SearchOption searchOption) =>
        Path.GetDirectoryName(path) is { } folder && Directory.Exists(folder) ? Directory.GetFiles(folder, searchPattern, searchOption) : [];

    /// <param name="path">Begins with "/": it is put right behind the client's data folder.</param>
    public static void SearchFiles(string path, string pattern, out string[] files) =>
        files = Directory.GetFiles(Folders.data + path, pattern, SearchOption.AllDirectories);

    /// <summary>Those of the named bundles that need no download.</summary>
    public static HashSet<string> IsLocalFile(ScriptTable luaTable) =>
        luaTable.Keys().Where(key => key is double).Select(key => luaTable.Get<string>(key)).Where(AssetBundleManager.IsLocalFile).ToHashSet();
}
