/*
 * Reads the text assets of a bundle into a dictionary and serves them to a data center as if they
 * were files. GameSchemeMgr opens its data set in the callback of Init, because lookups find
 * nothing before that.
 */
using System.Collections;
using basetools;
using Ostrel.Base;

namespace Ostrel.Script;

public partial class GameSchemeMgr
{
    /// <summary>The files of one bundle in memory, by their plain names.</summary>
    [ScriptSlots]
    public class AssetBundleFileSystem : IExternalFileSystem
    {
        readonly Dictionary<string, byte[]> schemeBytes_ = new();

        public void Init(string bundleName, Action callback) => AssetLoader.LoadAssetBundleLoadAllAssetsAsync(bundleName, assets =>
        {
            // Null or a single object instead of a list counts as no files, and the callback still
            // comes.
            foreach (TextAsset file in (assets as IEnumerable ?? Array.Empty<object>()).OfType<TextAsset>()) schemeBytes_[file.name] = file.bytes;
            AssetBundleManager.UnloadAssetBundle(bundleName, false);
            callback?.Invoke();
        });

        /// <summary>
        /// Gives null for an unknown name, and otherwise the stored array itself, so a caller must
        /// not change it.
        /// </summary>
        public byte[] ReadAllBytes(string strFilePath) => schemeBytes_.GetValueOrDefault(strFilePath);
        public bool IsFileExist(string strFilePath) => schemeBytes_.ContainsKey(strFilePath);

        /// <summary>Kept: stores nothing and says that it did.</summary>
        public bool WriteAllBytes(string strFilePath, byte[] arrMBS) => true;
        public string GetLastError() => "";
    }
}
