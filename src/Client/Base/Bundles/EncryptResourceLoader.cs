namespace Ostrel.Base;

/// <summary>A bundle file that the decryption worker reads.</summary>
[ScriptSlots]
public class EncryptResourceLoader(string assetBundleName, string assetBundlePath, bool isEncry) : IDisposable
{
    public string assetBundleName = assetBundleName, assetBundlePath = assetBundlePath;
    public bool isEncry = isEncry;

    /// <summary>In: bytes that were downloaded already. Out: the result, written before <see cref="isDone"/>.</summary>
    public byte[] bytes;
    public volatile string error;
    public volatile bool isDone;

    public void Dispose()
    {
        isDone = false;
        assetBundlePath = error = null;
        bytes = null;
    }
}
