using System.Collections;
using System.Text.RegularExpressions;
using Ostrel.Base;
using Ostrel.Common;

// Patches: archives that bring the persistent folder from one version to the next.
public partial class AssetsUpdator
{
    const float SecondsBetweenReports = 0.1f;

    /// <summary>Applies the patches of all versions above the first up to the last, and starts the client anew.</summary>
    /// <param name="patchUrl">The address of a version's patch list, with "$platform" and "$version".</param>
    protected IEnumerator HandlePatchsFromServer(string patchUrl, long minVersion, long maxVersion)
    {
        IsUpdateDll?.Invoke(true);
        var versionPatchJson = new SortedDictionary<long, string>();
        yield return CollectPatches(patchUrl, minVersion, maxVersion, versionPatchJson);
        // Nothing changed, so there is no reason to start anew.
        if (versionPatchJson.Count == 0)
        {
            yield return OnUpdateCompleted();
            yield break;
        }
        hasUnpackFailed = false;
        long? patchSize = null;
        foreach ((long version, string text) in versionPatchJson)
        {
            Dictionary<string, object> patch = Json.ReadMap(text);
            hashCheck bundles = hashCheck.Parse(text, "", "", "");
            if (bundles?.list is null || patch.GetValueOrDefault("patch_list") is not List<object> archives || !patch.ContainsKey("total_size"))
            {
                LogErrorFormat("The patch list of version {0} lacks a part", version);
                yield break;
            }
            Log(AssetsSync.ToJson(bundles.list));
            patchSize = patch["total_size"] is null ? null : Number(patch, "total_size", 0);
            foreach (string template in archives.Select(Text))
            {
                var archive = new Download();
                yield return DownloadPatch(template, version, patchSize, archive);
                if (archive.bytes is null) yield break;
                totalZip++;
                UnpackResToPersistentDataPath(archive.bytes, () => unpackedZip++);
            }
            while (unpackedZip < totalZip && !hasUnpackFailed) yield return null;
            if (hasUnpackFailed)
            {
                LogErrorFormat("The patches of version {0} cannot be unpacked; the version stays as it was", version);
                yield break;
            }
            // Only now does each name in the list have its file.
            foreach ((string name, string[] entry) in bundles.list) hashPersistent.Update(name, entry);
        }
        ReportPatch(100, patchSize, patchSize ?? 0);
        CurrStatus = Status.WaitingForExtraction;
        Log("Updator:PatchZipFinish");
        // The restart would come before the next frame's save.
        AssetsSync.Instance.UpdateFileTxt(hashPersistent);
        Activity.Call("toastMessage", I18NManager.GetText("reboot_app"));
        Activity.Call("reboot");
        yield return OnUpdateCompleted();
    }

    /// <summary>Newest first: a version that only names bundles of newer ones is left out.</summary>
    IEnumerator CollectPatches(string patchUrl, long minVersion, long maxVersion, SortedDictionary<long, string> versionPatchJson)
    {
        var totalSet = new HashSet<string>();
        for (long version = maxVersion; minVersion < version; version--)
        {
            string url = GetUrlByPlatform(patchUrl, version);
            using Engine.WebRequest request = WWWFromServer(url);
            CurrStatus = Status.RequestingPatchInfo;
            yield return request;
            if (request.error is not null)
            {
                RaiseError(ErrCode.ERequestPatchList, url + request.error);
                continue;
            }
            if (Json.ReadMap(request.text)?.GetValueOrDefault("list") is not Dictionary<string, object> list)
            {
                RaiseError(ErrCode.ERequestPatchList, url + " is no patch list");
                continue;
            }
            int before = totalSet.Count;
            totalSet.UnionWith(list.Keys);
            if (totalSet.Count > before || versionPatchJson.Count == 0) versionPatchJson[version] = request.text;
        }
    }

    /// <summary>What a download brought; null when it failed for good.</summary>
    sealed class Download { public byte[] bytes; }

    IEnumerator DownloadPatch(string template, long version, long? patchSize, Download into)
    {
        StartDownloadApk?.Invoke(Regex.Match(template, @"(\d+/[^/]*)\.zip$").Groups[1].Value);
        CurrStatus = Status.DownloadingPatch;
        string url = GetUrlByPlatform(template, version);
        LogFormat("Downloading patch from [{0}]", url);
        for (int retryTimes = DOWNLOAD_RETRY_TIMES; ; retryTimes--)
        {
            ReportPatch(0, patchSize, 0);
            using Engine.WebRequest request = WWWFromServer(url);
            while (!request.isDone)
            {
                if (request.progress > 0) ReportPatch((int)(request.progress * 100), patchSize, request.bytesReceived);
                yield return Wait.Seconds(SecondsBetweenReports);
            }
            if (request.error is null)
            {
                LogFormat("Download url[{0}] success!", request.url);
                into.bytes = request.bytes;
                yield break;
            }
            if (retryTimes == 0)
            {
                RaiseError(ErrCode.EDownloadPatch, string.Format("Retry download path from [{0}] failed", url));
                yield break;
            }
            LogFormat("Retry downloading patch from [{0}]", url);
            yield return Wait.Seconds(DOWNLOAD_RETRY_INTERVAL);
        }
    }

    /// <summary>In bytes where the size is known, else in per cent.</summary>
    static void ReportPatch(int percent, long? size, long bytes)
    {
        if (size is { } total) OnProgress?.Invoke((int)bytes, (int)total);
        else OnProgress?.Invoke(percent, 100);
    }
}
