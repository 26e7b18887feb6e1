using System.Collections;
using System.Globalization;
using System.IO;
using System.Text;
using Ostrel.Base;
using Ostrel.Common;

// The update files: those that came with the client, the copy in the persistent folder, and the one on the servers.
public partial class AssetsUpdator
{
    const float skipTimeout = 4;
    const int RequestSeconds = 20;
    const string updateJsonKey = "update.json";

    /// <summary>One try to get an update file; it has worked when <see cref="UpdateConfig"/> is there.</summary>
    IEnumerator Load()
    {
        string persistent = PersistentFolder;
        Log("Updator:StartCheckLoad");
        assetsUpdateInfo = new();
        using (Engine.WebRequest package = AskPackage(PACKAGE_JSON))
        {
            yield return package;
            if (package.error is null) Merge(package.bytes, isGarblePackageJson, PACKAGE_JSON);
            else LogFormat("Load:{0},error:{1}", package.url, package.error);
        }
        CurrStatus = Status.LoadingLocalVersionInfo;
        string localText;
        using (Engine.WebRequest packaged = AskPackage(AssetBundleManager.UPDATE_CONFIG))
        {
            yield return packaged;
            if (packaged.error is not null)
            {
                LogFormat("Load:{0},error:{1}", packaged.url, packaged.error);
                RaiseError(ErrCode.ELoadStreamAssetsVersion, packaged.error);
                yield break;
            }
            localText = Merge(packaged.bytes, isGarbleUpdateJson, AssetBundleManager.UPDATE_CONFIG);
        }
        yield return AskExtParams();
        if (ExtParams is null) Track("assets_get_ext_params_fail");
        if (Application.isEditor) SimulateSwitches();
        if (new[] { "version", "update_url", "files_url" }.FirstOrDefault(key => !assetsUpdateInfo.ContainsKey(key)) is { } missing)
        {
            // The package is damaged: nothing can be asked with it.
            RaiseError(ErrCode.ELoadStreamAssetsVersion, AssetBundleManager.UPDATE_CONFIG + " lacks '" + missing + "'");
            yield break;
        }
        ApkUpdateConfig = assetsUpdateInfo;
        Config.AddConfigs(assetsUpdateInfo);
        int packagedVersion = GetFileVer(Text(assetsUpdateInfo, "files_url"));
        local_config["GetStreamingAssetsPath_filesVer"] = packagedVersion;
        local_config["wholepackage"] = assetsUpdateInfo.GetValueOrDefault("wholepackage", "false");
        OldResVersionManager.SetWholepackage(Text(local_config, "wholepackage") == "true", packagedVersion);

        Log("Updator:streaming_update_json");
        Dictionary<string, object> source = assetsUpdateInfo;
        assetsVersion = Number(source, "version", 0);
        Dictionary<string, object> localCopy = ReadLocalUpdateInfo(persistent);
        if (localCopy is not null)
        {
            long version = Number(localCopy, "version", 0);
            LogWarning("localUpdateConfigPath localVersion: " + version);
            if (assetsVersion < version && AddressesIn(localCopy).Length > 0)
            {
                (source, assetsVersion) = (localCopy, version);
                LogWarning("localUpdateConfigPath assetsVersion: " + version);
            }
        }
        Log("local update.json:" + Json.Write(localCopy ?? assetsUpdateInfo));
        Log("Updator:basePersistentPath_update_json");
        try { Directory.CreateDirectory(persistent); }
        catch (Exception e) { Engine.Log.Error(e.ToString()); }
        Track("update_config_start");

        RockHttp rock = AskServers(AddressesIn(source));
        float start = Clock.realtimeSinceStartup;
        isUseLocalUpdateJson = GetConfigByDomainOrLocal("use_local_update_json_new") == "true";
        this.print("isUseLocalUpdateJson", isUseLocalUpdateJson);
        bool open = GetConfigByDomainOrLocal("is_open_old_res_version") == "true", save = GetConfigByDomainOrLocal("is_save_hash_remote_virtual") == "true";
        OldResVersionManager.SetIsOpenOldResVersion(open);
        OldResVersionManager.SetIsSaveHashRemoteVirtual(save);
        Track("old_res_version__toggle", new() { ["is_open_old_res_version"] = open, ["is_save_hash_remote_virtual"] = save });

        while (UpdateConfig is null)
        {
            if (rock is null || (isUseLocalUpdateJson && Clock.realtimeSinceStartup - start > skipTimeout))
            {
                Log("download_updateJson_timeout");
                if (rock is not null)
                {
                    rock.finish = true;
                    // What comes later must not change the configuration under the steps that follow.
                    rock.callback = null;
                }
                usedLocalUpdateJson = true;
                ParseUpdateJson(localText, localCopy ?? assetsUpdateInfo);
                Track("update_config_finish", new()
                {
                    ["url"] = "use local update.json", ["res_key"] = ApkUpdateConfig.GetValueOrDefault("res_key"), ["last_role_id"] = LastRole, ["json"] = localText,
                });
                yield break;
            }
            yield return null;
        }
    }

    /// <summary>All mirrors of the update file that a version file names, or its one address. None in a file that names neither.</summary>
    static string[] AddressesIn(Dictionary<string, object> file)
    {
        if (file.GetValueOrDefault("update_urls") is List<object> { Count: > 0 } mirrors) return mirrors.ConvertAll(Text).ToArray();
        return Text(file, "update_url") is { Length: > 0 } url ? [GetUrlByPlatform(url, 0)] : [];
    }

    static Engine.WebRequest AskPackage(string name) => Engine.WebRequest.Get(BaseLoader.GetStreamingAssetsPath() + name).Send();

    /// <summary>Adds the values of a packaged file to what is known.</summary>
    /// <returns>The file's text.</returns>
    string Merge(byte[] bytes, bool scrambled, string name)
    {
        string text = "";
        try
        {
            text = scrambled ? Decryptor(bytes, name) : Encoding.UTF8.GetString(bytes);
            foreach ((string key, object value) in (Dictionary<string, object>)Json.Read(text)) assetsUpdateInfo[key] = value;
        }
        catch (Exception e) { Engine.Log.Error(name + ": " + e.Message); }
        return text;
    }

    static long Number(Dictionary<string, object> map, string key, long otherwise) =>
        long.TryParse(Text(map, key), NumberStyles.Integer, CultureInfo.InvariantCulture, out long value) ? value : otherwise;

    void SimulateSwitches()
    {
        foreach (string key in new[] { "newVerRes_load_switch", "is_open_old_res_version", "is_save_hash_remote_virtual", "use_local_update_json_new" })
            operationConfig[key] = Preferences.GetInt("simulate_" + key) == 1;
        operationConfig["newVerRes_preload_before_login"] = Preferences.GetInt("simulate_newVerRes_preload_before_login");
        operationConfig["newVerRes_preload_filesUrl"] = Preferences.GetText("simulate_newVerRes_preload_filesUrl", "");
    }

    static bool IsScrambled => Config.IsTrue("p_encryptUpdateAndServerInfo", false);

    /// <summary>Scrambled files have an ending of their own.</summary>
    static string StoredUrl(string url) => IsScrambled ? url.Replace(".json", ".data") : url;

    static string Unscramble(byte[] bytes) =>
        Encoding.UTF8.GetString(IsScrambled ? AlgorithmUtils.XorEncrypt(bytes, byte.Parse(Settings.Need("update_scramble_byte"), CultureInfo.InvariantCulture)) : bytes);

    /// <summary>Null where nobody is to be asked.</summary>
    RockHttp AskServers(string[] addresses)
    {
        if (AssetBundleManager.s_IsLocalReviewing) return null;
        var rock = new RockHttp { timeout = RequestSeconds, callback = r => TakeUpdateFile((RockHttp)r) };
        rock.SetUrls(updateJsonKey, Array.ConvertAll(addresses, StoredUrl));
        rock.Start();
        return rock;
    }

    void TakeUpdateFile(RockHttp rock)
    {
        CCallbackResponse answer = rock.Cache.GetValueOrDefault(updateJsonKey);
        if (answer is null)
        {
            this.PrintError("RockHttp 获取update.json数据异常");
            return;
        }
        string text = IsScrambled ? Unscramble(answer.data ?? []) : answer.text;
        this.print("json", text);
        if (!UpdateInfo.IsOne(text) || Json.ReadMap(text) is not { } parsed)
        {
            // A hotel's log-in page, for example. Another mirror may know better.
            LogErrorFormat("update.json Read failed! error: [{0}]", answer.url + " sent something else");
            rock.AskAgain(updateJsonKey);
            return;
        }
        Dispatcher.Post(() =>
        {
            // The local file may have taken its place in this very frame.
            if (UpdateConfig is null) ParseUpdateJson(text, parsed);
        });
        Dispatcher.Post(() => Track("update_config_finish", new() { ["url"] = answer.url, ["res_key"] = ApkUpdateConfig?.GetValueOrDefault("res_key"), ["last_role_id"] = LastRole }));
    }

    void ParseUpdateJson(string json, Dictionary<string, object> jsonDic)
    {
        if (jsonDic is null) return;
        string list = Text(jsonDic, "use_file2_zip") == "true" ? "files2.bytes" : "files2.txt";
        foreach (string key in new[] { "files_url", "review_files_url" })
            if (jsonDic.TryGetValue(key, out object url)) jsonDic[key] = Text(url).Replace("files.txt", list);
        this.print("files_url", Text(jsonDic, "files_url"), "review_files_url", Text(jsonDic, "review_files_url"));
        UpdateConfig = jsonDic;
        AssetBundleManager.serverUpdateJson = json;
        local_config["remote_filesVer"] = GetFileVer(Text(jsonDic, "files_url"));
        local_config["use_inner_files"] = jsonDic.GetValueOrDefault("use_inner_files", "false");
        this.print("files_ver", Text(jsonDic, "files_url"));
    }

    /// <summary>The number between "/resource/" and "/files"; 0 when there is none.</summary>
    public static int GetFileVer(string files_url)
    {
        const string Before = "/resource/";
        files_url ??= "";
        int from = files_url.IndexOf(Before, StringComparison.Ordinal) + Before.Length, to = files_url.IndexOf("/files", StringComparison.Ordinal);
        int version = from >= Before.Length && to > from && int.TryParse(files_url.AsSpan(from, to - from), NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
        StringEx.print(null, "GetFileVer", files_url, version);
        return version;
    }

    Dictionary<string, object> ReadLocalUpdateInfo(string basePersistentPath)
    {
        string path = basePersistentPath + AssetBundleManager.UPDATE_CONFIG;
        try
        {
            if (!File.Exists(path)) return null;
            string text = isGarbleUpdateJson ? Decryptor(File.ReadAllBytes(path), AssetBundleManager.UPDATE_CONFIG) : FileEd.ReadAllText(path);
            LogWarning("localUpdateConfigPath: " + text);
            return (Dictionary<string, object>)Json.Read(text);
        }
        catch (Exception e)
        {
            Engine.Log.Error(string.Format("Read [{0}] failed! error: ", path) + e.Message);
            return null;
        }
    }

    static string ReadLocalFile(string path)
    {
        try { return File.Exists(path) ? FileEd.ReadAllText(path) : null; }
        catch (Exception e)
        {
            Engine.Log.Error(string.Format("Read [{0}] failed! error: ", path) + e.Message);
            return null;
        }
    }

    public static string TestReadPerAesUpdateInfo()
    {
        string path = PersistentFolder + AssetBundleManager.UPDATE_CONFIG;
        try
        {
            if (!File.Exists(path))
            {
                Engine.Log.Error("TestReadPerAesUpdateInfo localUpdateConfigPath file path = null!");
                return "";
            }
            string text = isGarbleUpdateJson ? Decryptor(File.ReadAllBytes(path), AssetBundleManager.UPDATE_CONFIG) : FileEd.ReadAllText(path);
            Log(text);
            return text;
        }
        catch (Exception e)
        {
            Engine.Log.Error("Read TestReadPerAesUpdateInfo localUpdateConfigPath failed! error: " + e.Message);
            return "";
        }
    }

    /// <summary>The name under which the package stores a file.</summary>
    public static string IsGarble(string fileName)
    {
        if (ABPathKey.Instance == null) return fileName;
        string stored = ABPathKey.Instance.Get(fileName);
        Log("AssetsUpdator " + (string.IsNullOrEmpty(stored) ? "not find " : "find ") + fileName + " garble key");
        return string.IsNullOrEmpty(stored) ? fileName : stored;
    }

    /// <param name="fileName">The stored name: the key's vector is made from it.</param>
    public static string Decryptor(byte[] bytes, string fileName)
    {
        string text = Encoding.Unicode.GetString(Aes.Decryptor(bytes, AssetBundleManager.UpdateConfigEncryptKey, AssetBundleManager.VectorOf(fileName)));
        // Not what it says: it was stored encrypted for a reason.
        Log("AssetsUpdator decryptor " + fileName + " done. " + text.Length + " characters");
        return text;
    }

    static Engine.WebRequest WWWFromServer(string path) => Engine.WebRequest.Get(UrlStr(path)).Send();

    public static Engine.WebRequest UWRFromServerPure(string path, int tiemout)
    {
        Engine.WebRequest request = Engine.WebRequest.Get(UrlStr(path));
        request.timeout = tiemout;
        return request;
    }

    public static string UrlStr(string path) => IP.Url2IPv6(path);
}
