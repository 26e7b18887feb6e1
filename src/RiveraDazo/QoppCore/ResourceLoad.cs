using ZizedOzoziru.QoppGame;
using ZizedOzoziru.UiKit;
using SharedResources = vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager.ResourceLoad;

namespace ZizedOzoziru.QoppCore;

/// <summary>The game's language and resources. The game itself reaches its assets through <see cref="BundleLoader"/>.</summary>
public static class ResourceLoad
{
    /// <summary>Of a game that has no list yet: it has all that it came with.</summary>
    const int LevelOfNewApp = 10;

    static string m_fileMarkForLang = "";
    static LanguageType m_curLang;
    static AppInfo _localAppInfo;

    static bool isBundled => GameConst.UseAssetBundle;

    // The game has no folders of its own.
    public static string GetUpdateResPath() => "";
    public static string GetPackageResPath() => "";

    /// <summary>An addition to the package; null when there is none.</summary>
    public static string GetObbResPath() => SDKCenter.GetDevice().GetObbPath() is { Length: > 0 } path ? path : null;

    // Without a folder for updates there is none to make, and none to throw away.
    public static void MakePath() { }
    public static void CheckUnusedUpdate() { }

    public static LanguageType CurLang
    {
        get => m_curLang;
        set
        {
            m_curLang = value;
            m_fileMarkForLang = value switch { LanguageType.Zh_cn => "zh_cn", LanguageType.En => "en", _ => "" };
            AppInfo info = GetLocalAppInfo();
            if (info.curLanguage == value) return;
            info.curLanguage = value;
            SaveLocalAppInfo(info);
        }
    }

    /// <summary>What names of files in this language end with.</summary>
    public static string GetLanguageMark() => m_fileMarkForLang;

    /// <summary>Whoever changes it saves it.</summary>
    public static AppInfo GetLocalAppInfo() => _localAppInfo ??= new AppInfo { curLevel = LevelOfNewApp };

    public static void ClearLocalAppInfo() => _localAppInfo = null;

    /// <returns>False: there is no folder to keep it in.</returns>
    public static bool SaveLocalAppInfo(AppInfo appInfo)
    {
        Log.Warning("save config error " + PathConst.APP_INFO_FILE_NAME + " has no folder");
        ClearLocalAppInfo();
        return false;
    }

    public static int GetResourceLevel() => GetLocalAppInfo().curLevel;
    public static bool CheckIsInBasicLevel() => GetResourceLevel() < 2;

    public static bool UpdateResourceLevel(int newLv)
    {
        AppInfo info = GetLocalAppInfo();
        info.curLevel = newLv;
        return SaveLocalAppInfo(info);
    }

    public static void SaveJson(object obj, string path) => SharedResources.SaveJson(obj, path);
    public static void SaveFile(byte[] data, string path) => SharedResources.SaveFile(data, path);

    public static void InitResourceLoad()
    {
        InitSearchPaths();
        CurLang = GetLocalAppInfo().curLanguage;
    }

    public static void InitSearchPaths()
    {
        QoppGameAssetBundleManager.AddFullPath(PathConst.AB_DIR_WITH_ASSETS + "/?");
        FileUtils files = FileUtils.Instance;
        files.AddSearchPath(GetUpdateResPath());
        string obbPath = GetObbResPath();
        files.IsUseObb = obbPath is not null;
        if (files.IsUseObb)
        {
            Log.Info("obbPath " + obbPath);
            files.AddSearchPath(obbPath, false);
        }
        string[] further = isBundled ? [GetPackageResPath()] : [Folders.data + "/RiveraDazo/ZededEvoruzid", Folders.data + "/RiveraDazo/ZededEvoruzid/Prefab"];
        foreach (string path in further) files.AddSearchPath(path, false);
    }

    /// <summary>The bundle stays open until <see cref="UnloadResource"/> was called as often.</summary>
    public static T LoadResource<T>(string name) where T : EngineObject =>
        isBundled ? QoppGameAssetBundleManager.Lend<T>(name) : AssetEditorManager.LoadResource<T>(name);

    /// <summary>The bundle stays open for as long as the object lives.</summary>
    public static T LoadResourceWithBinding<T>(GameObject bindObj, string name) where T : EngineObject =>
        isBundled ? QoppGameAssetBundleManager.LendTo<T>(bindObj, name) : AssetEditorManager.LoadResource<T>(name);

    /// <returns>One for each name of the folder, also null.</returns>
    public static T[] LoadAllAssetInDir<T>(string dirName) where T : EngineObject =>
        isBundled ? [.. QoppGameAssetBundleManager.GetAllFileInDir(dirName).Select(LoadResource<T>)] : AssetEditorManager.LoadAll<T>(dirName);

    public static GameObject LoadPrefab(string name)
    {
        try
        {
            GameObject copy;
            if (!isBundled) copy = AssetEditorManager.LoadGameObject(name + ".prefab");
            else if (QoppGameAssetBundleManager.FindFullName(name) is { } full) copy = QoppGameAssetBundleManager.LoadGameObject(full);
            else return null;
            if (copy != null) return copy;
        }
        catch (Exception e) { Log.Exception(e); }
        Log.Error("LoadPrefab error ! name = " + name + "，资源不存在或者有问题");
        return null;
    }

    public static Material LoadMaterial(string name) => LoadResource<Material>(name);
    public static SoundClip LoadAudioClip(string resName, string ext = ".wav") => LoadResource<SoundClip>(isBundled ? resName : resName + ext);
    public static Sprite LoadSpriteAtlasForUiKit(string name) => isBundled ? LoadResource<Sprite>(name) : null;

    /// <param name="name">A short name.</param>
    /// <param name="bAfterRemove">Lets go of the bundle at once.</param>
    public static TextAsset LoadTextAsset(string name, bool bAfterRemove = true) =>
        isBundled ? QoppGameAssetBundleManager.Read<TextAsset>(name, bAfterRemove) : AssetEditorManager.LoadResource<TextAsset>(name + ".json");

    /// <summary>Takes back one <see cref="LoadResource{T}"/>; other assets are passed over.</summary>
    public static void UnloadResource(EngineObject asset)
    {
        if (isBundled) QoppGameAssetBundleManager.TakeBack(asset);
    }

    /// <param name="nameList">Short names.</param>
    /// <param name="bAllInAB">Loads all that is in their bundles.</param>
    /// <param name="name">For <see cref="StopPreloadByName"/>.</param>
    /// <param name="doneCall">Called when all are there.</param>
    public static void PreloadResource(List<string> nameList, bool bAllInAB, string name, Action doneCall)
    {
        if (isBundled) QoppGameAssetBundleManager.PreloadByName(nameList, bAllInAB, name, doneCall);
        else ResourceManager.Preload(nameList, name, doneCall);
    }

    public static void StopPreloadByName(string name)
    {
        if (isBundled) QoppGameAssetBundleManager.StopPreloadTaskByName(name);
        else ResourceManager.StopPreloadTaskByName(name);
    }

    /// <summary>Keeps a bundle open, whoever lets go of it.</summary>
    public static void AddDontUnload(string abName)
    {
        if (isBundled) QoppGameAssetBundleManager.AddDontUnloadBundleName(abName);
    }

    public static void CheckAllAssetBundle() => QoppGameAssetBundleManager.CheckAllUnused();

    public static void UnloadAllResource()
    {
        if (isBundled) QoppGameAssetBundleManager.ResetAll();
        FileUtils.Instance.PurgeCachedEntries();
        UiPackage.RemoveAll();
        ExUIPackage.ClearAllData();
    }

    public static void ShowAssetBundleLoadCount() { }
}
