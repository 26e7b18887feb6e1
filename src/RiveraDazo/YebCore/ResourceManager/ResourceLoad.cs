using System.IO;
using System.Text;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>The app's resources. This part knows its folders, its language, and which resources it has.</summary>
public static partial class ResourceLoad
{
    /// <summary>Of an app that has no list yet: it has all that it came with.</summary>
    const int LevelOfNewApp = 10;

    static int m_mainThreadId;
    static string m_fileMarkForLang = "";
    static LanguageType m_curLang = LanguageType.zh_cn;
    static AppInfo _localAppInfo;

    /// <summary>What updates brought, and what the app itself copied there.</summary>
    public static string GetUpdateResPath() => PathUtil.DataPath + "update";

    /// <summary>What the app came with.</summary>
    public static string GetPackageResPath() => PathUtil.AppContentPath + "riveradazo/vuduzuzizo/pkg";

    /// <summary>What it keeps of its player.</summary>
    public static string GetLocalDataPath() => PathUtil.DataPath + "local";

    /// <summary>An addition to the package; there is none.</summary>
    public static string GetObbResPath() => null;

    public static void MakePath() => Directory.CreateDirectory(GetUpdateResPath());

    /// <summary>The player's choice is kept.</summary>
    public static LanguageType CurLang
    {
        get => m_curLang;
        set
        {
            m_curLang = value;
            m_fileMarkForLang = value.ToString();
            AppInfo info = GetLocalAppInfo();
            if (info.curLanguage == value) return;
            info.curLanguage = value;
            SaveLocalAppInfo(info);
        }
    }

    public static string GetLanguageMark() => m_fileMarkForLang;

    /// <summary>Whoever changes it saves it.</summary>
    public static AppInfo GetLocalAppInfo() => _localAppInfo ??= ReadAppInfo(PathConst.APP_INFO_FILE_NAME) ?? new AppInfo { curLevel = LevelOfNewApp };

    /// <returns>Null when it is missing or damaged: the app must start all the same.</returns>
    static AppInfo ReadAppInfo(string path)
    {
        try { return FileUtils.Instance.GetDataFromFile(path) is { } data ? RecordJson.Read<AppInfo>(Encoding.UTF8.GetString(data)) : null; }
        catch (FormatException e)
        {
            Log.Warning(path + " is not read: " + e.Message);
            return null;
        }
    }

    public static void ClearLocalAppInfo() => _localAppInfo = null;

    public static bool SaveLocalAppInfo(AppInfo appInfo)
    {
        try
        {
            SaveJson(appInfo, GetUpdateResPath() + "/" + PathConst.APP_INFO_FILE_NAME);
            return true;
        }
        catch (Exception e)
        {
            Log.Warning("save config error " + e.Message);
            ClearLocalAppInfo();
            return false;
        }
    }

    public static int GetResourceLevel() => GetLocalAppInfo().curLevel;
    public static bool CheckIsInBasicLevel() => GetResourceLevel() < 2;

    public static bool UpdateResourceLevel(int newLv)
    {
        AppInfo info = GetLocalAppInfo();
        info.curLevel = newLv;
        return SaveLocalAppInfo(info);
    }

    public static void SaveJson(object obj, string path) => SaveFile(Encoding.UTF8.GetBytes(RecordJson.Write(obj)), path);

    public static void SaveFile(byte[] data, string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path));
        SafeFile.Write(path, data);
    }

    /// <summary>The first step of a start. A game's second opening begins anew with all of it.</summary>
    public static void InitResourceLoad()
    {
        m_mainThreadId = Environment.CurrentManagedThreadId;
        AssetBundleManager.BeginAnew();
        ClearLocalAppInfo();
        FileUtils.Instance.ClearInstance();
        CheckUnusedUpdate();
        InitSearchPaths();
        CurLang = GetLocalAppInfo().curLanguage;
    }

    /// <summary>Throws away what an update brought to another version of the app, and what it did not bring whole.</summary>
    public static void CheckUnusedUpdate()
    {
        if (ReadAppInfo(GetPackageResPath() + "/" + PathConst.APP_INFO_FILE_NAME) is not { } package) return;
        string folder = GetUpdateResPath();
        if (ReadAppInfo(folder + "/" + PathConst.APP_INFO_FILE_NAME) is { } updated)
        {
            if (updated.appVersion == package.appVersion && updated.isReleaseOk) return;
            package.curLanguage = updated.curLanguage;
        }
        Log.Info("删除更新目录");
        if (Directory.Exists(folder))
        {
            // Away first: should emptying it fail, nothing old is found any more.
            string tempDir = folder + Guid.NewGuid();
            Directory.Move(folder, tempDir);
            FileUtils.Instance.ClearFolder(tempDir);
            Log.Info("tempDir " + tempDir);
        }
        SaveLocalAppInfo(package);
    }

    public static void InitSearchPaths()
    {
        AssetBundleManager.AddFullPath(PathConst.AB_DIR_WITH_ASSETS + "/?");
        FileUtils files = FileUtils.Instance;
        files.AddSearchPath(GetUpdateResPath());
        files.IsUseObb = GetObbResPath() is not null;
        files.AddSearchPath(EnableAssetBundle ? GetPackageResPath() : Folders.data + "/RiveraDazo/VuduzUzizo/RunResource", false);
    }
}
