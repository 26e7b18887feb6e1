/*
 * Builds a virtual list from the present server list, writes it to a file and then remembers its
 * version. CreateHashRemoteVirtualOfCurrentDownLoad works out version and path,
 * SaveHashFileTxtByThread packs the request and starts a thread, and SaveHashFileTxtOnThread
 * builds and saves the list and posts the completion. The version reaches Preferences only after
 * the file is written. Bundles can be gathered in steps: BeginUseNewResList, AddNewResList, a save
 * with useNewReslist set, then EndUseNewResList.
 */
using System.Threading;

namespace Ostrel.Base;

// Saving virtual lists, on threads of their own.
public static partial class OldResVersionManager
{
    /// <summary>
    /// A starting capacity that spares the dictionary from growing repeatedly, not a limit.
    /// </summary>
    const int NewResourcesExpected = 20000;

    /// <summary>One list to be saved.</summary>
    public class SaveHashFileParam
    {
        public int currentResVersion;
        public string tag;
        public bool isBgDownNewResVersion;
        public string remoteFileUrl;
        public Dictionary<string, string[]> newReslist;
        /// <summary>
        /// Filled in on the saving thread, so it is null until the list has been built.
        /// </summary>
        public hashCheck CHashCheck;
        public string savePath;
        public Action<SaveHashFileParam> completeAction;
        public Action completeForLuaAction;
        /// <summary>
        /// Set through AssetBundleManager.OnDestroyAction while the saving thread may be running
        /// and read there between its steps, hence volatile.
        /// </summary>
        internal volatile bool isStopped;
        internal void Stop() => isStopped = true;
    }

    /// <summary>Saves a virtual list of the present version while it is downloaded.</summary>
    public static void CreateHashRemoteVirtualOfCurrentDownLoad(string tag, bool isBgDownNewResVersion, string resUrl, Dictionary<string, string[]> newReslist, bool useNewReslist, Action completeForLuaAction)
    {
        if (!isSaveHashRemoteVirtual) return;
        // Only empty text falls back to the address in use; null passes through and yields version
        // 0 where the address is parsed.
        if (resUrl is "") resUrl = AssetBundleManager.file_url;
        int version = streamingLocalFilesVer;
        // The package's version fits only while the package's own list is in use and no newer
        // version is being fetched in the background. Otherwise the address decides:
        // "resource/128/" gives 128.
        if (isBgDownNewResVersion || !isUseStreamingAssets)
        {
            version = GetResVerByRemoteFileUrl(resUrl);
            if (version == 0) Step("UseOldResVersion: CreateHashRemoteVirtual 解析到无效的 ResVersion， remoteFileUrl：" + resUrl);
        }
        SaveHashFileTxtByThread(PathOf(version), newReslist, useNewReslist, version, tag, isBgDownNewResVersion, resUrl, SaveHashFileTxtComplete, completeForLuaAction);
    }

    /// <summary>
    /// Clear keeps the dictionary and its capacity for the next round. A save already started is
    /// not affected, because it holds its own copy.
    /// </summary>
    public static void BeginUseNewResList() => newReslistTmp?.Clear();

    public static void AddNewResList(Dictionary<string, string[]> newReslistAdd)
    {
        if (newReslistAdd is null) return;
        newReslistTmp ??= new(NewResourcesExpected);
        // The indexer lets a later entry replace an earlier one of the same name, where Add would
        // throw. The arrays are shared with the caller until a save copies them.
        foreach ((string name, string[] entry) in newReslistAdd) newReslistTmp[name] = entry;
    }

    public static void EndUseNewResList() => newReslistTmp?.Clear();

    public static void SaveHashFileTxtByThread(string hashFileSavePath, Dictionary<string, string[]> newReslist, bool useNewReslist, int currentResVersion, string tag, bool isBgDownNewResVersion, string remoteFileUrl, Action<SaveHashFileParam> completeAction, Action completeForLuaAction)
    {
        // Without a path or a completion nothing is saved, and neither action is called.
        if (string.IsNullOrEmpty(hashFileSavePath) || completeAction is null) return;
        var save = new SaveHashFileParam
        {
            currentResVersion = currentResVersion, tag = tag, isBgDownNewResVersion = isBgDownNewResVersion, remoteFileUrl = remoteFileUrl, savePath = hashFileSavePath,
            // A copy: the callers go on filling and clearing theirs.
            newReslist = DeepCopyDictionary(useNewReslist ? newReslistTmp : newReslist),
            completeAction = completeAction, completeForLuaAction = completeForLuaAction,
        };
        // Subscribed before the thread starts, so that a shutdown during the save is noticed from
        // its first step.
        AssetBundleManager.OnDestroyAction += save.Stop;
        Background.Start("Older versions", () => SaveHashFileTxtOnThread(save), ThreadPriority.BelowNormal);
    }

    public static void SaveHashFileTxtOnThread(object param)
    {
        if (param is not SaveHashFileParam save) return;
        try
        {
            save.CHashCheck = CreateHashRemoteFileVirtual(save.newReslist);
            // Runs before the file is written, so the receiver gets the list even if the save is
            // stopped right afterwards.
            createVirtualRemoteCallback?.Invoke(save.CHashCheck);
            if (save.isStopped) return;
            AssetBundleManager.SaveFile(save.savePath, save.CHashCheck.GetFile2Json(), "");
            if (save.isStopped) return;
            // Posted to the dispatcher instead of run on this thread. A stop or an exception
            // before this point means that neither action is called and no version is remembered.
            Dispatcher.Post(() =>
            {
                // Lets go of the finished request, which the event would otherwise keep alive.
                AssetBundleManager.OnDestroyAction -= save.Stop;
                save.completeAction(save);
                save.completeForLuaAction?.Invoke();
            });
        }
        catch (Exception e) { Log.Error(e.ToString()); }
    }

    static void Remember(string tag, int version)
    {
        // A preload goes under its own key and waits there until ChooseVersion finds that the
        // servers have reached it; other tags set the version to open directly.
        Preferences.SetInt(tag == PreloadTag ? PreloadVersion : MaxVersion, version);
        Step("UseOldResVersion: SaveHashFile 模拟hash存储成功 resVersion：{0}", version);
    }

    public static void SaveHashFileTxtComplete(SaveHashFileParam param)
    {
        Remember(param.tag, param.currentResVersion);
        AssetBundleManager.TrackEvent("old_res_version__create_hash_remote_virtual", new()
        {
            ["tag"] = param.tag, ["isBgDownNewResVersion"] = param.isBgDownNewResVersion, ["remoteFileUrl"] = param.remoteFileUrl, ["resVersion"] = param.currentResVersion,
            ["streamingLocalFilesVer"] = streamingLocalFilesVer, ["isUsedOldResVersion"] = IS_OLD_RES_VERSION, ["useOldResTag"] = openTag,
            ["isUseStreamingAssets"] = isUseStreamingAssets, ["isWholepackage"] = isWholepackage,
        }, JsonModule.Indented);
    }

    /// <summary>Saves a list at once.</summary>
    public static void SaveHashFileTxtBy(string savePath, hashCheck hashFile, int resVersion, string tag)
    {
        if (hashFile is null) return;
        try
        {
            // Saving comes before remembering, so a failed write leaves the remembered version as
            // it was.
            AssetBundleManager.SaveFile(savePath, hashFile.GetFile2Json(), "");
            Remember(tag, resVersion);
        }
        catch (Exception e) { Log.Error(e.ToString()); }
    }

    /// <summary>The present server list with the place of each bundle.</summary>
    /// <param name="newReslist">Bundles that lie among the background downloads, whatever the list says.</param>
    public static hashCheck CreateHashRemoteFileVirtual(Dictionary<string, string[]> newReslist)
    {
        hashCheck remote = AssetBundleManager.hashRemote, full = null;
        // The full list costs another parse of the whole server list, so it is made only when a
        // fill switch is on. Otherwise it stays null and AddMarked adds nothing.
        if (isOpenVirtualRemoteFillGame || isOpenVirtualRemoteFillLang || isOpenVirtualRemoteFillAudio)
        {
            full = hashCheck.Parse(remote.GetFile2Json(), "", "", "");
            // GetPathTypeBy goes by this name when a bundle stands only in the full list.
            full.name = remote.name;
        }
        var places = new Dictionary<string, string[]>();
        void Add(hashCheck list, string name, string who)
        {
            // WithType returns a new array, so the server list's own entries are not changed. A
            // name without an entry is logged and left out.
            if (list.GetListKeyContent(name) is { } entry) places[name] = WithType(entry, GetPathTypeBy(name, full));
            else Log.Error("OldResVersionManager.CreateHashRemoteFileVirtual " + who + " list not exsit, abName=" + name);
        }
        foreach (string name in remote.Names()) Add(remote, name, "hashRemote");
        void AddMarked(bool wanted, Dictionary<string, string[]> marks)
        {
            if (!wanted || marks is null) return;
            foreach (string[] names in marks.Values)
                foreach (string name in names) Add(full, name, "addABAction");
        }
        AddMarked(isOpenVirtualRemoteFillGame, full?.mark2list);
        AddMarked(isOpenVirtualRemoteFillLang, full?.langmark2list);
        AddMarked(isOpenVirtualRemoteFillAudio, full?.audiomark2list);
        // Comes last so that these entries win: a bundle marked 4 for REMOTE above becomes 3 for
        // NEW_CACHING once it is among the downloads.
        foreach ((string name, string[] entry) in newReslist ?? new()) places[name] = WithType(entry, (int)FILE_PATH_TYPE.NEW_CACHING);
        // Only the entries are new; the mark tables are handed over from the server list as they
        // are.
        return new hashCheck
        {
            list = places, key2mark = remote.key2mark, mark2list = remote.mark2list, langkey2mark = remote.langkey2mark,
            langmark2list = remote.langmark2list, audiokey2mark = remote.audiokey2mark, audiomark2list = remote.audiomark2list,
        };
    }
}
