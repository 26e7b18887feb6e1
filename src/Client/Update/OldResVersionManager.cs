/*
 * Opens an older saved list of bundles and makes it the one AssetBundleManager goes by. The
 * setters come first, as they store the switches and the versions of package and servers.
 * UseOldResVersion or its coroutine form then runs InitLocalNewestHashRemoteVirtual, which picks a
 * version, reads its list and falls back to the package's own. OnOldResVersionComplete puts the
 * result in force and reports it. From then on PathOf and Load, attached to the list, use the type
 * number in each entry to find and load the bundle. The state is static, and Forget clears what
 * belongs to one run.
 */
using System.Collections;
using System.Globalization;
using System.IO;
using System.Text;
using System.Text.RegularExpressions;

namespace Ostrel.Base;

/// <summary>
/// Starts the game on an older version of its content whose bundles are all at hand. It does so with "virtual" lists: copies of
/// a server's list in which each entry also says where that version's file lies.
/// </summary>
[ScriptSlots]
public static partial class OldResVersionManager
{
    /// <summary>Where a bundle's file lies. It stands as a number at the end of a virtual list's entries.</summary>
    public enum FILE_PATH_TYPE { INVALID, STREAMING_ASSETS, PERSISTENT, NEW_CACHING, REMOTE }

    /// <summary>
    /// MaxVersion and PreloadVersion are preference keys. The first holds the version to open; the
    /// second holds one saved under PreloadTag, which waits until the servers' version reaches it.
    /// </summary>
    const string VirtualName = "hashRemoteVirtual", MaxVersion = "MaxHashRemoteVirtualVersion", PreloadVersion = "PreloadVirtualVersion", PreloadTag = "newVersion_res_load__preload";
    /// <summary>
    /// Index of the type number within an entry. WithType writes there and GetFilePathType reads
    /// there, also in files saved earlier, so moving it or renumbering the enum would make those
    /// files misread.
    /// </summary>
    const int TypeAt = 5;

    public static bool IS_OLD_RES_VERSION;

    /// <summary>Bytes to download above which the older version is offered.</summary>
    public static uint OPEN_CONDITIONS__UPDATE_RES_SIZE = 5242880;
    /// <summary>
    /// The version chosen for opening; it equals streamingLocalFilesVer once the package's own list
    /// is taken.
    /// </summary>
    public static int currentOldResVersion;

    /// <summary>Kept for scripts.</summary>
    public static hashCheck hashPersistent_backup, hashCaching_backup;

    /// <summary>Whether a new virtual list takes the bundles of all games, languages or sounds, not only of the chosen ones.</summary>
    public static bool isOpenVirtualRemoteFillGame, isOpenVirtualRemoteFillLang = true, isOpenVirtualRemoteFillAudio = true;

    /// <summary>Gets each new virtual list, on the thread that saves it.</summary>
    public static Action<hashCheck> createVirtualRemoteCallback;

    /// <summary>Kept for scripts.</summary>
    public static hashCheck hashRemote_backup;
    /// <summary>
    /// The version fills the placeholder. CheckMaxHashRemoteVirtualVersion spells out the same name
    /// in its search, so the two must change together.
    /// </summary>
    public static string hashRemoteVirtualFileName = "hashRemoteVirtualFile{0}.txt";
    public static bool isWholepackage;
    public static int streamingLocalFilesVer;
    public static bool isOpenOldResVersion, isSaveHashRemoteVirtual, isUseStreamingAssets;
    /// <summary>
    /// The first is the package's list with type numbers added, apart from the field of the same
    /// name in AssetBundleManager; the second is the list to be opened, null while there is none.
    /// </summary>
    public static hashCheck hashStreamingAssets, hashRemoteVirtual;
    public static Action openedCallback;
    public static string openTag = "";
    /// <summary>
    /// The servers' version as read from their address, 0 if none could be read.
    /// </summary>
    public static int remoteFilesUrlVer;
    public static bool isLocalUpdateJson;

    /// <summary>Kept for scripts.</summary>
    public static bool FixAddLuaScriptABName = true, OptimalResPreload = true, OptimalSaveHashFile = true;
    /// <summary>
    /// Bundles gathered for the next save; null until AddNewResList first gets some.
    /// </summary>
    static Dictionary<string, string[]> newReslistTmp;
    /// <summary>
    /// Read when a list is opened, so a replacement takes effect with the next opening.
    /// </summary>
    public static HashCheckLoadFunc loadFunc = Load;

    /// <summary>With the host ends what was opened.</summary>
    internal static void Forget()
    {
        // The fill switches, the size limit, the file name and loadFunc keep their values; only
        // the state of a run is cleared.
        IS_OLD_RES_VERSION = isWholepackage = isOpenOldResVersion = isSaveHashRemoteVirtual = isUseStreamingAssets = isLocalUpdateJson = false;
        currentOldResVersion = streamingLocalFilesVer = remoteFilesUrlVer = 0;
        hashStreamingAssets = hashRemoteVirtual = null;
        openedCallback = null;
        openTag = "";
        newReslistTmp = null;
    }

    // Paths and tags may hold braces.
    static void Step(string text) => LogHelpBase.LogMessage(text);
    static void Step(string format, params object[] values) => Step(string.Format(CultureInfo.InvariantCulture, format, values));

    public static void SetWholepackage(bool value, int localFilesVer)
    {
        isWholepackage = value;
        streamingLocalFilesVer = localFilesVer;
        Step("UseOldResVersion SetWholepackage：{0}", value);
    }

    public static void SetIsOpenOldResVersion(bool value)
    {
        isOpenOldResVersion = value;
        Step("UseOldResVersion SetIsOpenOldResVersion：{0}", value);
    }

    public static void SetIsSaveHashRemoteVirtual(bool value)
    {
        isSaveHashRemoteVirtual = value;
        Step("UseOldResVersion SetIsSaveHashRemoteVirtual：{0}", value);
    }

    /// <summary>
    /// Has to come before a version is opened: while the number is 0, no saved file is searched for
    /// and no preload is taken up.
    /// </summary>
    public static void SetRemoteFilesUrl(string filesUrl, bool isUseLocalUpdateJson)
    {
        remoteFilesUrlVer = GetResVerByRemoteFileUrl(filesUrl);
        isLocalUpdateJson = isUseLocalUpdateJson;
    }

    public static IEnumerator UseOldResVersionByCoroutine(string tag, string res_key, string ch_res_key, string audio_key)
    {
        if (!isOpenOldResVersion) yield break;
        openTag = tag;
        Step("UseOldResVersion start:" + tag);
        // Yielding the inner steps makes the caller's coroutine wait until the list is in force or
        // the attempt has failed.
        yield return InitLocalNewestHashRemoteVirtual(OnOldResVersionComplete, res_key, ch_res_key, audio_key);
    }

    /// <summary>The same for scripts.</summary>
    public static void UseOldResVersion(string tag, Action callback, string res_key, string ch_res_key, string audio_key)
    {
        // With the switch off nothing happens, and the callback is neither kept nor called.
        if (!isOpenOldResVersion) return;
        // Kept in a static field until OnOldResVersionComplete calls it, so another request before
        // then replaces it.
        openedCallback = callback;
        openTag = tag;
        Step("UseOldResVersion start:" + tag);
        if (Dispatcher.exists) Dispatcher.instance.StartTask(InitLocalNewestHashRemoteVirtual(OnOldResVersionComplete, res_key, ch_res_key, audio_key));
    }

    static string KeyOr(string key, string inUse) => string.IsNullOrEmpty(key) ? inUse : key;

    /// <summary>
    /// Empty or null keys are replaced by those in use. A result without a table of entries counts
    /// as no list, so callers need only test for null.
    /// </summary>
    static hashCheck Parse(string text, string res_key, string ch_res_key, string audio_key) =>
        hashCheck.Parse(text, KeyOr(res_key, AssetBundleManager.res_key), KeyOr(ch_res_key, AssetBundleManager.ch_res_key), KeyOr(audio_key, AssetBundleManager.audio_key))
            is { list: not null } read ? read : null;

    /// <summary>Chooses and reads a saved list; without one it takes the package's own.</summary>
    public static IEnumerator InitLocalNewestHashRemoteVirtual(Action callback, string res_key, string ch_res_key, string audio_key)
    {
        // Comes first because it updates the preference that ChooseVersion reads.
        CheckMaxHashRemoteVirtualVersion();
        // Gives a frame between searching the folder and reading the list, so the two do not add
        // up in one.
        yield return null;
        ChooseVersion();
        // A saved list is read only if it is newer than the package. With the package at 120, a
        // saved 130 is read, while 120 or 115 leaves the list unread and, on a first run, leads to
        // the package's own below.
        if (currentOldResVersion > 0 && currentOldResVersion > streamingLocalFilesVer)
        {
            string path = PathOf(currentOldResVersion);
            if (File.Exists(path))
            {
                hashRemoteVirtual = Parse(AssetBundleManager.ReadLocalFile(path), res_key, ch_res_key, audio_key);
                Step("UseOldResVersion  启用本地模拟hashRemote的路径 " + path);
            }
            else Step("UseOldResVersion " + Path.GetFileName(path) + " is null, cachingPath is not exist");
        }
        // Also reached when the chosen file is missing or yields no list.
        if (currentOldResVersion == 0 || hashRemoteVirtual is null)
        {
            yield return GetHashRemoteVirtualOfStreamingAssets(res_key, ch_res_key, audio_key);
            currentOldResVersion = streamingLocalFilesVer;
            hashRemoteVirtual = hashStreamingAssets;
            if (hashRemoteVirtual is null)
            {
                // Called on failure too, so that OnOldResVersionComplete can report it and the
                // waiting script gets its answer.
                callback?.Invoke();
                yield break;
            }
            isUseStreamingAssets = true;
        }
        // By this name GetPathTypeBy recognises an open older list and treats it as the servers'.
        hashRemoteVirtual.name = VirtualName;
        hashRemoteVirtual.loadFunc = loadFunc;
        // The overload that takes a bundle's name, not the one that takes a version.
        hashRemoteVirtual.pathFunc = PathOf;
        callback?.Invoke();
    }

    static void ChooseVersion()
    {
        currentOldResVersion = Preferences.GetInt(MaxVersion);
        // With a local update file the remembered version stands, and a waiting preload stays
        // untouched.
        if (isLocalUpdateJson)
        {
            Step("UseOldResVersion isLocalUpdateJson true currentOldResVersion: {0}", currentOldResVersion);
            return;
        }
        int preload = Preferences.GetInt(PreloadVersion);
        // A preload of 130 waits while the servers stand at 125 and is taken once they reach 130.
        // A value below 1 means that none is waiting.
        bool reached = preload >= 1 && remoteFilesUrlVer >= preload;
        if (reached)
        {
            currentOldResVersion = preload;
            // Moves the preload to the usual key and clears its own, so that it is taken up only
            // once.
            Preferences.SetInt(MaxVersion, preload);
            Preferences.SetInt(PreloadVersion, 0);
        }
        Step("UseOldResVersion preloadVirtualVersion > 0 && remoteFilesUrlVer >= preloadVirtualVersion {0} currentOldResVersion: {1}", reached ? "true" : "false", currentOldResVersion);
    }

    public static void OnOldResVersionComplete()
    {
        if (hashRemoteVirtual is not null)
        {
            IS_OLD_RES_VERSION = true;
            // From here on, code that asks AssetBundleManager.hashRemote gets the older list.
            AssetBundleManager.hashRemote = hashRemoteVirtual;
            Step("UseOldResVersion 开启使用老版本：资源加载时使用老版本的hashCheck: IS_OLD_RES_VERSION:{0}", IS_OLD_RES_VERSION);
        }
        else Step("UseOldResVersion 无法开启使用老版本：本地无完整老版本hash，或者 apk不是整包");
        AssetBundleManager.TrackEvent("use_old_res_version", new()
        {
            ["tag"] = openTag, ["open_failed"] = hashRemoteVirtual is null, ["isUseStreamingAssets"] = isUseStreamingAssets,
            ["OldResVersion"] = isUseStreamingAssets ? streamingLocalFilesVer : currentOldResVersion, ["isWholepackage"] = isWholepackage,
        }, JsonModule.Indented);
        // Called on success and on failure alike; IS_OLD_RES_VERSION is set before it on success.
        openedCallback?.Invoke();
    }

    /// <summary>Remembers the newest saved version that is not newer than the servers'.</summary>
    public static void CheckMaxHashRemoteVirtualVersion()
    {
        try
        {
            // Needed before rootPath is read, which the search below depends on.
            BgDownloadFileMgr.InitCachingFileMgr();
            if (string.IsNullOrEmpty(BgDownloadFileMgr.rootPath))
            {
                Step("UseOldResVersion CheckMaxHashRemoteVirtualVersion rootPath为空!!!!!!");
                return;
            }
            if (remoteFilesUrlVer < 1)
            {
                Step("UseOldResVersion CheckMaxHashRemoteVirtualVersion remoteFilesUrlVer <= 0!!!!!!");
                return;
            }
            // Versions above the servers' are passed over: files for 100, 120 and 130 with the
            // servers at 125 give 120. DefaultIfEmpty keeps Max from throwing when no file is
            // left.
            int newest = Directory.GetFiles(BgDownloadFileMgr.rootPath, "hashRemoteVirtualFile*.txt")
                .Select(f => NumberIn(Path.GetFileNameWithoutExtension(f), @"hashRemoteVirtualFile(\d+)"))
                .Where(v => v <= remoteFilesUrlVer).DefaultIfEmpty(0).Max();
            // Leaves the remembered version alone instead of overwriting it with 0.
            if (newest < 1) return;
            Step("UseOldResVersion CheckMaxHashRemoteVirtualVersion MaxHashRemoteVirtualVersion = {0}!!!!!!", newest);
            Preferences.SetInt(MaxVersion, newest);
            Preferences.Save();
        }
        catch (Exception e) { Log.Error(e.ToString()); }
    }

    /// <summary>
    /// Without a match the group is empty and gives 0, as does a number too large for int.
    /// NumberStyles.None admits digits only, with no sign or spaces.
    /// </summary>
    static int NumberIn(string text, string pattern) => int.TryParse(Regex.Match(text, pattern).Groups[1].Value, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : 0;

    /// <summary>Makes the package's own list virtual.</summary>
    public static IEnumerator GetHashRemoteVirtualOfStreamingAssets(string res_key, string ch_res_key, string audio_key)
    {
        string url = BaseLoader.GetStreamingAssetsPath() + "files2.txt";
        using var www = new WWW(url, WWW.TIME_OUT);
        yield return www;
        // A failed request and a text that yields no list both end as null and share the error
        // path below.
        hashCheck read = string.IsNullOrEmpty(www.error) ? Parse(www.text, res_key, ch_res_key, audio_key) : null;
        if (read is null)
        {
            Step("UseOldResVersion hashStreaming2Assets error:" + (www.error ?? "no list"));
            yield break;
        }
        Step("UseOldResVersion hashStreaming2Assets GetStreamingAssetsPath:" + url);
        foreach (string name in read.Names())
        {
            // Only bundles that the package's list in AssetBundleManager names are read from the
            // package; the others are marked REMOTE. If that list is not loaded, all of them are.
            bool packaged = AssetBundleManager.hashStreamingAssets?.GetListKeyContent(name) is not null;
            read.list[name] = WithType(read.list[name], (int)(packaged ? FILE_PATH_TYPE.STREAMING_ASSETS : FILE_PATH_TYPE.REMOTE));
        }
        // Set only when the types are complete; a failed read leaves the field as it was.
        hashStreamingAssets = read;
    }

    /// <summary>
    /// Works on a copy of at least six texts. An entry of three gets empty texts at 3 and 4 and the
    /// type at 5; a longer one keeps the rest, but whatever stood at 5 is replaced.
    /// </summary>
    static string[] WithType(string[] entry, int type)
    {
        var copy = new string[Math.Max(TypeAt + 1, entry.Length)];
        Array.Fill(copy, "");
        entry.CopyTo(copy, 0);
        copy[TypeAt] = type.ToString(CultureInfo.InvariantCulture);
        return copy;
    }

    /// <summary>
    /// Gives the same path for saving a list and for reading it back; version 120 ends in
    /// hashRemoteVirtualFile120.txt under the default name.
    /// </summary>
    static string PathOf(int version) => AssetBundleManager.HttpDownloadingPath + string.Format(CultureInfo.InvariantCulture, hashRemoteVirtualFileName, version);

    /// <summary>Where a virtual list finds a bundle.</summary>
    static string PathOf(string name)
    {
        // Goes by hashRemoteVirtual, so that list must be set first. Without it, or without a
        // valid type in the entry, the path is empty.
        switch ((FILE_PATH_TYPE)GetFilePathType(hashRemoteVirtual, name))
        {
            case FILE_PATH_TYPE.STREAMING_ASSETS: return AssetBundleManager.GetEncryPath(AssetBundleManager.BaseInternalPath + name, false, name);
            case FILE_PATH_TYPE.PERSISTENT: return AssetBundleManager.GetEncryPath(AssetBundleManager.Inside(AssetBundleManager.BaseDownloadingPath, name), false, name);
            case FILE_PATH_TYPE.NEW_CACHING: return BgDownloadFileMgr.GetNewCachingDataPath(name);
            case FILE_PATH_TYPE.REMOTE: return AssetBundleManager.GetResUrlOffset(AssetBundleManager.GetEncryPath(name, false, name));
            default:
                Step("UseOldResVersion: " + name + " filePathType is 0");
                return "";
        }
    }

    static void Load(hashCheck list, string name, LoadedAssetBundle bundle, bool isManifest, bool isEncrypted)
    {
        // Stays null for an entry without a valid type; then only the log line is written and no
        // load is started.
        HashCheckLoadFunc rule = null;
        switch ((FILE_PATH_TYPE)GetFilePathType(list, name))
        {
            case FILE_PATH_TYPE.STREAMING_ASSETS: rule = AssetBundleManager.loadFuncLocalSteaming; break;
            // Both kinds are loaded by the same rule; they differ only in the path that PathOf
            // gives.
            case FILE_PATH_TYPE.PERSISTENT or FILE_PATH_TYPE.NEW_CACHING: rule = AssetBundleManager.loadFuncLocal; break;
            case FILE_PATH_TYPE.REMOTE: rule = AssetBundleManager.remoteLoadFunc; break;
            default: Step("UseOldResVersion: " + name + " filePathType is 0"); break;
        }
        rule?.Invoke(list, name, bundle, isManifest, isEncrypted);
    }

    public static int GetOldResVersion() => currentOldResVersion;
    public static hashCheck GetNowHashRemote() => AssetBundleManager.hashRemote;

    /// <summary>
    /// Takes the digits between "resource/" and the next slash, so "resource/128/files" gives 128.
    /// The result is 0 for an empty address, for one without that part and for a number too large
    /// for int.
    /// </summary>
    public static int GetResVerByRemoteFileUrl(string url)
    {
        if (string.IsNullOrEmpty(url)) return 0;
        Match digits = Regex.Match(url, @"resource/(\d+)/");
        Step(digits.Success ? "UseOldResVersion: GetResVer " + digits.Groups[1].Value + " By RemoteFileUrl" : "UseOldResVersion: GetResVer error By RemoteFileUrl");
        return int.TryParse(digits.Groups[1].Value, NumberStyles.None, CultureInfo.InvariantCulture, out int version) ? version : 0;
    }

    /// <summary>Where the present version of a bundle lies now.</summary>
    /// <param name="hashRemoteFull">The list without choosing among games, languages and sounds; may be null.</param>
    public static int GetPathTypeBy(string abName, hashCheck hashRemoteFull)
    {
        // A checksum of 0 stands for a bundle that the list does not have, and the full list is
        // then asked instead.
        long sum = AssetBundleManager.hashRemote?.GetCheckSum(abName) ?? 0;
        bool isOnlyInFull = sum == 0;
        if (isOnlyInFull) sum = hashRemoteFull?.GetCheckSum(abName) ?? 0;
        if (sum == 0) return 0;
        // The checksum must match, so a cached bundle of another version does not count. If
        // several cache lists match, the first in mCacheList decides.
        int type = TypeOf(AssetBundleManager.mCacheList.Find(list => list is not null && list.GetCheckSum(abName) == sum));
        // A bundle known only to the full list may be in no cache list; the full list's own name
        // then gives its place, which is REMOTE for the server list.
        return type == 0 && isOnlyInFull ? TypeOf(hashRemoteFull) : type;

        // While an older version is open, its list stands in for the servers'.
        static int TypeOf(hashCheck list) => GetFilePathType(list?.name == VirtualName ? "hashRemote" : list?.name);
    }

    public static int GetPathTypeNumber(string abName, hashCheck hashRemoteFull) => GetPathTypeBy(abName, hashRemoteFull);

    /// <summary>
    /// Names are compared exactly; null or an unknown one gives 0.
    /// </summary>
    public static int GetFilePathType(string hashName) => (int)(hashName switch
    {
        "hashStreamingAssets" => FILE_PATH_TYPE.STREAMING_ASSETS,
        "hashPersistent" => FILE_PATH_TYPE.PERSISTENT,
        "hashCaching" => FILE_PATH_TYPE.NEW_CACHING,
        "hashRemote" => FILE_PATH_TYPE.REMOTE,
        _ => FILE_PATH_TYPE.INVALID,
    });

    /// <summary>
    /// Looks the entry up under the name that GetEncryPath returns. A missing list or entry, one of
    /// five texts or fewer, and a type that is not a number give 0. A number outside the enum is
    /// returned as it stands and ends in the default branch of PathOf and Load.
    /// </summary>
    public static int GetFilePathType(hashCheck hc, string assetBundleName) =>
        hc?.GetListKeyContent(AssetBundleManager.GetEncryPath(assetBundleName, false, assetBundleName)) is { Length: > TypeAt } entry
        && int.TryParse(entry[TypeAt], NumberStyles.Integer, CultureInfo.InvariantCulture, out int type) ? type : 0;

    /// <summary>
    /// The arrays are copied along with the table, so a caller may go on changing its entries while
    /// a save reads the copy. Null gives null.
    /// </summary>
    public static Dictionary<string, string[]> DeepCopyDictionary(Dictionary<string, string[]> map) => map?.ToDictionary(p => p.Key, p => p.Value.ToArray());

    /// <summary>
    /// Writes one line for the key and one for each of its values; a key with an empty array gets
    /// its own line only. The map must not be null.
    /// </summary>
    public static string DisplayDictionary(Dictionary<string, string[]> map)
    {
        var text = new StringBuilder();
        foreach ((string key, string[] values) in map)
        {
            text.Append("Key: ").Append(key).Append('\n');
            foreach (string value in values) text.Append("Value: ").Append(value).Append('\n');
        }
        return text.ToString();
    }
}
