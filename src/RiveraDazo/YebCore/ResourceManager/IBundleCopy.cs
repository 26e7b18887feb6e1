using vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>What a copy of the framework adds to the shared <see cref="AssetBundles{TCopy, TList}"/>: its files and timers, and its own names for things.</summary>
public interface IBundleCopy
{
    /// <returns>Empty when there is no such file.</returns>
    static abstract string FullPathForFilename(string path);

    /// <returns>Null when there is no such file.</returns>
    static abstract byte[] GetDataFromFile(string path);

    static virtual void AddTimer(float interval, Action<object> callback) => Timers.Add(interval, 0, callback);
    static virtual void RemoveTimer(Action<object> callback) => Timers.Remove(callback);

    static virtual AssetBundleInfo Make(string abName) => new(abName);
    static virtual ABListener Listen(GameObject go) => go.AddCompIfNull<ABListener>();
}
