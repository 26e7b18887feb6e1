using System.IO;
using System.Text;
using System.Threading;

namespace GoodMiner;

using Utility = Quenmoor.Utility;

/// <summary>Keeps the player's money and props in a file.</summary>
public static class ArchiveLocalRWTool
{
    /// <summary>Other archives are not read.</summary>
    const string fixVersion = "1.0.0";

    static readonly object m_writelock = new();

    /// <summary>The newest archive, until a worker takes it: so an older one never comes after it.</summary>
    static string waiting;

    static string archivePath => Folders.persistent + "/save.dat";

    public static void AsyncSaveArchive()
    {
        DataManager data = DataManager.Instance;
        waiting = Utility.Serialization.Serialize_Json_ContentOnly(new ArchiveData
        {
            version = data.Version, money = data.money, prop1 = data.prop1, prop2 = data.prop2, prop3 = data.prop3, prop4 = data.prop4,
            freePP = data.FreePP, freeAM = data.FreeAM,
        });
        Engine.Log.Info("[Local]存档: " + archivePath);
        Background.Run(Finish);
    }

    /// <summary>Returns when all is written; the client must not end before.</summary>
    public static void Finish()
    {
        lock (m_writelock)
            if (Interlocked.Exchange(ref waiting, null) is { } content) WriteInner(content);
    }

    public static void WriteInner(string content)
    {
        lock (m_writelock)
        {
            try
            {
                SafeFile.Write(archivePath, Encoding.UTF8.GetBytes(content));
                Engine.Log.Info("[local]存档成功!");
            }
            catch (Exception e)
            {
                Engine.Log.Error("存档失败!");
                Engine.Log.Warning(e.Message + e.StackTrace);
            }
        }
    }

    /// <returns>Whether there was an archive to take the player's data from.</returns>
    public static bool TryReadArchive()
    {
        if (!File.Exists(archivePath)) return false;
        try
        {
            Engine.Log.Info("读取存档: " + archivePath);
            if (Read() is not { version: fixVersion } archive)
            {
                Engine.Log.Warning("存档的版本号不匹配，读取失败!");
                return false;
            }
            DataManager data = DataManager.Instance;
            data.Money = archive.money;
            (data.Prop1, data.Prop2, data.Prop3, data.Prop4) = (archive.prop1, archive.prop2, archive.prop3, archive.prop4);
            (data.FreePP, data.FreeAM) = (archive.freePP, archive.freeAM);
            return true;
        }
        catch (Exception e)
        {
            Engine.Log.Error("读档失败!");
            Engine.Log.Error(e.Message + e.StackTrace);
            return false;
        }
    }

    /// <summary>Deletes an archive that cannot be used. (The name is fixed.)</summary>
    public static bool IsArchiveExsit()
    {
        if (!File.Exists(archivePath)) return false;
        try
        {
            if (Read() is { version: fixVersion }) return true;
        }
        catch (Exception e) { Engine.Log.Warning(e.Message + e.StackTrace); }
        ClearArchive();
        return false;
    }

    public static void ClearArchive() => File.Delete(archivePath);

    static ArchiveData Read() => Utility.Serialization.Deserialize_Json_ContentOnly<ArchiveData>(File.ReadAllText(archivePath));
}
