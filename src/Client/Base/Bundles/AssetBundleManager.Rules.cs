/*
 * Holds the interchangeable functions that begin loading a bundle from a plain file, an offset
 * file, the package or a download. Each puts the record at the front of m_BundleToLoading and
 * starts work that the record then carries. The package variant chooses by the build's settings
 * and hands over to one of the file variants where it can.
 */
namespace Ostrel.Base;

public partial class AssetBundleManager
{
    /// <summary>
    /// A checksum of 0 is only warned about and still handed on. The cast keeps the bits, so -1
    /// becomes 4294967295.
    /// </summary>
    static uint EngineCrc(hashCheck hc, string name)
    {
        uint crc = unchecked((uint)hc.GetEngineCrc(name));
        if (crc == 0) Log.Warning("crc==0 " + name);
        return crc;
    }

    static string RealPath(hashCheck hc, string name)
    {
        GetMixedRealABPath(hc.pathFunc(name), out string path);
        return path;
    }

    /// <summary>A plain file.</summary>
    public static HashCheckLoadFunc loadFuncLocal = (hc, name, lab, isManifest, isEnc) =>
    {
        uint crc = EngineCrc(hc, name);
        m_BundleToLoading.AddFirst(lab);
        lab.m_AssetBundleRequest = LoadFromFileAsync(lab, RealPath(hc, name), crc, 0);
    };

    /// <summary>A packaged file with filler before the bundle.</summary>
    public static HashCheckLoadFunc loadFuncLocalSteamingOffset = (hc, name, lab, isManifest, isEnc) =>
    {
        uint crc = EngineCrc(hc, name);
        m_BundleToLoading.AddFirst(lab);
        lab.m_AssetBundleRequest = LoadFromFileAsync(lab, RealPath(hc, name), crc, (ulong)GetABOffset(m_abBaseOffset, m_abNameMod, name));
    };

    /// <summary>The package, in whichever form the build stored it.</summary>
    public static HashCheckLoadFunc loadFuncLocalSteaming = (hc, name, lab, isManifest, isEnc) =>
    {
        // Called only for its warning, since the encrypted reader below is given no checksum.
        EngineCrc(hc, name);
        // Filler takes precedence over m_workparam. The file variants queue the record themselves,
        // so only the encrypted branch does it here.
        if (m_abBaseOffset >= 1 && m_abNameMod > 0) loadFuncLocalSteamingOffset(hc, name, lab, isManifest, isEnc);
        else if (m_workparam > 0)
        {
            lab.m_WWW = new EncryptResourceLoader(name, hc.pathFunc(name), false);
            m_BundleToLoading.AddFirst(lab);
            m_EncryptResourceWorker.RequestLoad(lab.m_WWW);
        }
        else loadFuncLocal(hc, name, lab, isManifest, isEnc);
    };

    /// <summary>A download.</summary>
    public static HashCheckLoadFunc remoteLoadFunc = (hc, name, lab, isManifest, isEnc) =>
    {
        m_BundleToLoading.AddFirst(lab);
        string address = hc.pathFunc(name);
        if (isEnc) lab.m_cWWW = makeWWWPure(address, CONST_MAX_TIME_OUT);
        else LoadBackground(lab, address, lab.m_cachedAssetBundle, EngineCrc(hc, name), false);
        // Listeners hear of it only after the download was asked for, and only for names the cache
        // list lacks.
        if (!IsInCaching(name) && OnTryLoad is { } told) Guard.Run(told, name);
    };
}
