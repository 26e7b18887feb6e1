using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>
/// Holds one instance from the object pool for a loader. An instance that arrives after <see cref="Release"/> goes straight
/// back, also when the same thing was asked for again meanwhile.
/// </summary>
sealed class PooledHold
{
    GameObject held;
    int requests;

    /// <param name="path">The template; must not be empty.</param>
    /// <param name="take">Gets the instance in a later frame, or null when there is none to be had; that is logged already.</param>
    public void Load(string path, Action<GameObject> take)
    {
        Release();
        int request = requests;
        GameObjectPool.GetAsync(path, null, (arrived, _) =>
        {
            if (request != requests)
            {
                if (arrived != null) GameObjectPool.Release(arrived);
                return;
            }
            held = arrived as GameObject;
            if (held == null)
            {
                if (arrived != null) GameObjectPool.Release(arrived);
                Log.Error("The battle plays without '" + path + "': it is missing or no template");
            }
            take(held);
        }, false);
    }

    public void Release()
    {
        requests++;
        if (held != null) GameObjectPool.Release(held);
        held = null;
    }
}
