using System.Collections;
using System.Globalization;
using System.IO;
using System.Text.RegularExpressions;
using Ostrel.Base;
using Ostrel.Common;
using Library = Ostrel.Script.Utility;

// A newer package of the client: it is downloaded and offered, never run.
public partial class AssetsUpdator
{
    const int partSize = 6;

    IEnumerator UpdateApk(Dictionary<string, object> serverUpdateInfo, string basePersistentPath)
    {
        shouldInstallApk = false;
        string url = Text(serverUpdateInfo, "downdload_url");
        Match version = Regex.Match(url, @"[^/\\]+?(\d+[\d.]+)\.(apk|ipa)$");
        if (!version.Success || !Library.VersionIsHigher(version.Groups[1].Value, Application.version))
        {
            Log("Updator:downdload_url");
            yield break;
        }
        if (enableLuaApk) yield break;
        if (Directory.Exists(basePersistentPath + "dlls")) Directory.Delete(basePersistentPath + "dlls", true);
        StartDownloadApk?.Invoke(version.Groups[1].Value);
        string complete_url = url.Replace("$CHANNEL_ID", ChannelStr);
        if (serverUpdateInfo.GetValueOrDefault("md5") is Dictionary<string, object> { Count: > 0 } md5) yield return DownloadInParts(complete_url, md5, basePersistentPath);
        else yield return DownloadApk(complete_url, static (current, total) => OnDownload?.Invoke(current, total));
        shouldInstallApk = true;
        // The old client may not go on, so the player must at least read why.
        if (cachefullfileName is null) RaiseError(ErrCode.EDownloadPatch, complete_url + " cannot be offered");
    }

    static string PackageName(string url) => Regex.Match(url, @"([^/\\]+\.apk)$").Value;

    static void DeletePackages(string folder)
    {
        foreach (string path in Directory.GetFiles(folder, "*.apk").Where(p => p.EndsWith(".apk", StringComparison.Ordinal))) Delete("delete exist apk ", path);
    }

    static void Delete(string what, string path)
    {
        Log(what + path);
        File.Delete(path);
    }

    /// <summary>Each part is measured and kept, so a start that was broken off goes on where it was.</summary>
    IEnumerator DownloadInParts(string url, Dictionary<string, object> md5, string folder)
    {
        (string suffix, string sum)[] parts = md5.Select(p => (p.Key, Text(p.Value))).OrderBy(p => p.Key, StringComparer.Ordinal).ToArray();
        if (Array.Exists(parts, p => p.suffix.AsSpan().ContainsAny('/', '\\')))
        {
            LogError("The parts of " + url + " have no proper names");
            yield break;
        }
        string whole = folder + PackageName(url);
        int totalM = parts.Length * partSize;
        DeletePackages(folder);
        for (int index = 0; index < parts.Length; index++)
        {
            (string suffix, string sum) = parts[index];
            // One of another version may have the same name.
            if (File.Exists(whole + suffix) && AlgorithmUtils.HashMD5(File.ReadAllBytes(whole + suffix)) == sum)
            {
                Log(suffix + " exist!!!");
                continue;
            }
            File.Delete(whole + suffix);
            int inner = index;
            yield return DownloadApk_md5(url, (val, total) => OnDownload?.Invoke(((total == 0 ? 0 : val * partSize / total) + partSize * inner) * 100 / totalM, 100),
                whole, suffix, sum, index, index + 1 == parts.Length);
            // A full disk, for example: the others would not find room either.
            if (!File.Exists(whole + suffix)) yield break;
        }
        byte[] buffer = null;
        using (FileStream file = File.Create(whole))
            foreach ((string suffix, _) in parts) buffer = AppendFile(file, whole + suffix, buffer);
        // The pattern alone also fits the whole package.
        foreach (string path in Directory.GetFiles(folder, "*.apk??").Where(p => Regex.IsMatch(p, @"\.apk..$"))) Delete("delete exist apk-part ", path);
        OfferPackage(whole);
    }

    void OfferPackage(string path)
    {
        cachefullfileName = path;
        ShowGoToInstall(true);
    }

    /// <summary>Tells how far a request is, in per cent.</summary>
    static IEnumerator Follow(Engine.WebRequest request, UpdateProgress downloadProgress)
    {
        while (!request.isDone)
        {
            // A failure here would pass for the end of the request.
            if (request.progress > 0) Guard.Each(downloadProgress, one => one((int)(request.progress * 100), 100));
            yield return Wait.Seconds(SecondsBetweenReports);
        }
    }

    /// <summary>Downloads one part, until its sum is right.</summary>
    public static IEnumerator DownloadApk_md5(string url, UpdateProgress downloadProgress, string saveName, string suffix, string md5Value, int partIndex, bool isTail)
    {
        long from = (long)partIndex * _6M;
        string range = string.Format(CultureInfo.InvariantCulture, "bytes={0:D}-", from) + (isTail ? "" : (from + _6M - 1).ToString(CultureInfo.InvariantCulture));
        while (true)
        {
            using Engine.WebRequest request = Engine.WebRequest.Get(url);
            request.SetHeader("Range", range);
            yield return Follow(request.Send(), downloadProgress);
            if (request.error is not null)
            {
                yield return Wait.Seconds(2);
                Engine.Log.Error(url + request.error);
                continue;
            }
            string md5 = AlgorithmUtils.HashMD5(request.bytes);
            if (md5 == md5Value)
            {
                SafeFile.Write(saveName + suffix, request.bytes);
                yield break;
            }
            yield return Wait.Seconds(1.6f);
            Log(md5 + " != " + md5Value);
        }
    }

    public IEnumerator DownloadApk(string url, UpdateProgress downloadProgress)
    {
        while (true)
        {
            using Engine.WebRequest request = Engine.WebRequest.Get(url).Send();
            yield return Follow(request, downloadProgress);
            if (request.error is null)
            {
                string name = PackageName(url);
                if (name.Length == 0) yield break;
                string path = PersistentFolder + name;
                SavePackage(path, request.bytes);
                OfferPackage(path);
                yield break;
            }
            bool isLast = ++downloadTryTimes > MaxTry;
            if (!isLast) yield return Wait.Seconds(3);
            Engine.Log.Error(url + request.error);
            if (isLast) yield break;
        }
    }

    public static IEnumerator DownloadApk(string url, UpdateProgress downloadProgress, string saveName)
    {
        using Engine.WebRequest request = Engine.WebRequest.Get(url).Send();
        yield return Follow(request, downloadProgress);
        if (request.error is null)
        {
            SavePackage(saveName, request.bytes);
            yield break;
        }
        yield return Wait.Seconds(2);
        Engine.Log.Error(url + request.error);
    }

    static void SavePackage(string path, byte[] bytes)
    {
        Directory.CreateDirectory(PersistentFolder);
        DeletePackages(PersistentFolder);
        Log("Save Apk: " + path);
        SafeFile.Write(path, bytes);
    }

    /// <param name="completeCallback">Gets 0 when the part is there, else 1, and the part's number.</param>
    public static IEnumerator DownloadApk_Md5ByCoroutine(string url, UpdateProgress downloadProgress, Action<int, int> completeCallback, string saveName, string suffix, string md5Value, int partIndex, bool isTail)
    {
        yield return DownloadApk_md5(url, downloadProgress, saveName, suffix, md5Value, partIndex, isTail);
        completeCallback(File.Exists(saveName + suffix) ? 0 : 1, partIndex);
    }

    public static void DownloadApk_Md5_Async(Component component, string url, UpdateProgress downloadProgress, Action<int, int> completeCallback, string saveName, string suffix, string md5Value, int partIndex, bool isTail) =>
        component.StartTask(DownloadApk_Md5ByCoroutine(url, downloadProgress, completeCallback, saveName, suffix, md5Value, partIndex, isTail));

    public static IEnumerator DownloadApk_ByCoroutine(string url, UpdateProgress downloadProgress, Action<int, int> completeCallback, string saveName)
    {
        yield return DownloadApk(url, downloadProgress, saveName);
        completeCallback(File.Exists(saveName) ? 0 : 1, 0);
    }

    public static void DownloadApk_Async(Component component, string url, UpdateProgress downloadProgress, Action<int, int> completeCallback, string saveName) =>
        component.StartTask(DownloadApk_ByCoroutine(url, downloadProgress, completeCallback, saveName));

    /// <summary>Appends a whole file.</summary>
    /// <param name="bytes">A buffer from the call before, or null.</param>
    /// <returns>The buffer for the next call.</returns>
    public static byte[] AppendFile(FileStream streamWriter, string appendFilePath, byte[] bytes)
    {
        using FileStream part = File.OpenRead(appendFilePath);
        int length = checked((int)part.Length);
        if (bytes is null || bytes.Length < length) bytes = new byte[length];
        part.ReadExactly(bytes, 0, length);
        streamWriter.Write(bytes, 0, length);
        return bytes;
    }

    public static string GetUrlByPlatform(string url, long version) =>
        url.Replace("$platform", BaseLoader.GetPlatformFolderForAssetBundles()).Replace("$version", version.ToString(CultureInfo.InvariantCulture));

    public void CallInstall()
    {
        Log("CallInstall");
        InstallApk(cachefullfileName);
    }

    /// <summary>Asks the phone to install it. A desktop does nothing of the kind.</summary>
    public static bool InstallApk(string apkPath)
    {
        if (string.IsNullOrEmpty(apkPath)) return false;
        Log("install apk:" + apkPath);
        Activity.CallStatic("installApk", apkPath);
        return true;
    }

    public void ShowGoToInstall(bool show)
    {
        if (mConfirmUI == null) mConfirmUI = GameObject.Find("ConfirmRoot");
        if (mConfirmUI != null) mConfirmUI.transform.GetChild(1).gameObject.SetActive(show);
    }

    public void SetCachedFullFileName(string fullFileName) => cachefullfileName = fullFileName;
    public void SkipUpdateJumpAppStore() => shouldInstallApk = false;
    public void ForceUpdateJumpAppStore() => Log("Force update android");
}
