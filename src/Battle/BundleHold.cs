using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>
/// Holds what one owner loads from a bundle: at most one thing at a time. What arrives after <see cref="Release"/> or
/// another <see cref="Load"/> is given back unseen.
/// </summary>
public sealed class BundleHold
{
    string held;
    int requests;

    /// <summary>Whether the asked-for thing is there, or turned out to be of no use.</summary>
    public bool arrived { get; private set; }

    /// <param name="path">The bundle; must not be empty.</param>
    /// <param name="take">Gets what the bundle holds, in a later frame. It is never called for a bundle that does not come.</param>
    public void Load(string path, Action<object> take)
    {
        Release();
        int request = requests;
        AssetLoader.LoadAssetAsync(path, null, asset =>
        {
            if (request != requests)
            {
                AssetLoader.UnloadAssetBundle(path, false);
                return;
            }
            held = path;
            arrived = true;
            take(asset);
        });
    }

    public void Release()
    {
        requests++;
        arrived = false;
        if (held is null) return;
        AssetLoader.UnloadAssetBundle(held, false);
        held = null;
    }
}
