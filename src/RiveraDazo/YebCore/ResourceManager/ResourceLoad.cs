using System.IO;
using System.Text;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

public static class ResourceLoad
{
    static AppInfo _localAppInfo;

    public static string GetUpdateResPath() => PathUtil.DataPath + "update";

    public static AppInfo GetLocalAppInfo() =>
        _localAppInfo ??= FileUtils.Instance.GetDataFromFile(GetUpdateResPath() + "/appinfo.json") is { } data ? RecordJson.Read<AppInfo>(Encoding.UTF8.GetString(data)) : new AppInfo();

    public static void ClearLocalAppInfo() => _localAppInfo = null;

    public static bool SaveLocalAppInfo(AppInfo appInfo)
    {
        SaveJson(appInfo, GetUpdateResPath() + "/appinfo.json");
        return true;
    }

    public static void SaveJson(object obj, string path) => SaveFile(Encoding.UTF8.GetBytes(RecordJson.Write(obj)), path);

    public static void SaveFile(byte[] data, string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path));
        SafeFile.Write(path, data);
    }
}
