/*
 * Builds download addresses and chooses between mirrors. InitResUrls sets the shared bases and
 * must run first; GetResUrl then uses the current base, which NEXT_DNS changes for all bundles.
 * GetResUrlOffset shifts the choice for one bundle alone, by the failures that RetryTimes has
 * counted for it.
 */
namespace Ostrel.Base;

public partial class AssetBundleManager
{
    static readonly int[] time_list = [5, 10, 15, 20];
    static readonly Dictionary<string, int> cacheRetryTimesDic = new();

    /// <summary>Sets the download base, and a second one when the update addresses tell how mirrors differ.</summary>
    public static void InitResUrls(string res, string[] urls)
    {
        resource_url = res;
        resource_urls = [res];
        if (urls is null || urls.Length <= 1) return;
        URL_LENGTH = urls.Length;
        int end1 = urls[0].LastIndexOf('/'), end2 = urls[1].LastIndexOf('/');
        if (end1 < 0 || end2 < 0) return;
        int k = UtilityTool.GetDiffStr(urls[0][..end1], urls[1][..end2], out string d1, out string d2);
        if (d1.Length == 0 || d2.Length == 0 || k < 0 || res is null || k > res.Length) return;
        string head = res[..k], tail = res[k..];
        // Replaces one mirror's part by the other's. If d1 is "one" and d2 is "two", a base with
        // either of them yields the pair in that order, itself among them. If neither fits, both
        // entries are res.
        string With(string mine, string other) => tail.StartsWith(other, StringComparison.Ordinal) ? head + mine + tail[other.Length..] : res;
        resource_urls = [With(d1, d2), With(d2, d1)];
        resource_url = resource_urls[DNS_IND % 2];
        LogHelpBase.LogMessage("resource_urls:" + ToJson(resource_urls));
    }

    public static void NEXT_DNS()
    {
        if (DNS_LIST is null) return;
        // With 3 names the index goes 0, 1, 2, 0; with an empty list it just rises. At an index
        // past the last base, resource_url keeps its value.
        DNS_IND = DNS_LIST.Count == 0 ? DNS_IND + 1 : (DNS_IND + 1) % DNS_LIST.Count;
        if (resource_urls is not null && DNS_IND < resource_urls.Length) resource_url = resource_urls[DNS_IND];
        LogHelpBase.LogMessage(string.Format("NEXT_DNS:{0},resource_url:{1}", DNS_IND, resource_url));
    }

    /// <summary>Seconds for an attempt.</summary>
    public static int GetTimeout(int i)
    {
        // Attempts 0 to 3 get 5, 10, 15 and 20 seconds, and attempt 4 gets 5 again.
        int timeout = time_list[i % time_list.Length];
        Log.Warning(string.Format("GetTimeout:{0} time_list.Length:{1} timeout:{2}", i, time_list.Length, timeout));
        return timeout;
    }

    /// <summary>
    /// Puts the file's version from the server's list into the base, or "current" when there is
    /// none.
    /// </summary>
    static string Address(string baseUrl, string stored) => baseUrl?.Replace("$file_ver", hashRemote?.GetVer(stored) ?? "current") + stored;

    static bool Unknown(string stored) => hashRemote is not null && hashRemote.GetListKeyContent(stored) is null;

    /// <summary>Where a bundle is downloaded from; null when the server does not list it.</summary>
    public static string GetResUrl(string stored) => Unknown(stored) ? null : Address(resource_url, stored);

    /// <summary>The same on the mirror that its failures lead to.</summary>
    public static string GetResUrlOffset(string stored)
    {
        if (Unknown(stored)) return null;
        if (resource_urls is not { Length: > 0 }) return GetResUrl(stored);
        // With DNS_IND 1, one failure and two bases this takes base 0, while other bundles stay
        // where they are.
        return Address(resource_urls[(DNS_IND + cacheRetryTimesDic.GetValueOrDefault(stored)) % resource_urls.Length], stored);
    }

    public static void RetryTimes(string stored) => cacheRetryTimesDic[stored] = cacheRetryTimesDic.GetValueOrDefault(stored) + 1;

    public static WWW makeWWW(string url, int timeout)
    {
        LogHelpBase.LogMessage("makeWWW:" + url);
        return new WWW(url, timeout);
    }

    public static WWW makeWWWPure(string url, int timeout)
    {
        LogHelpBase.LogMessage("makeWWWPure:" + url);
        return new WWW(url, timeout);
    }

    public static WWW LoadFromCacheOrDownload(LoadedAssetBundle la, string url, CachedAssetBundle cachedBundle, uint crc) => WWW.LoadFromCacheOrDownload(url, cachedBundle, crc);
}
