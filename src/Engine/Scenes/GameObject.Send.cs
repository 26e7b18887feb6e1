namespace Engine;

public sealed partial class GameObject
{
    /// <summary>
    /// Runs a callback on every component of this object that overrides it, in component order. A failing one is logged
    /// and the rest still run. Pass a static lambda: then a call allocates nothing.
    /// </summary>
    /// <param name="disabledToo">Contacts, <c>OnMouse...</c> and calls by name reach disabled components, interface events do not.</param>
    /// <returns>Whether any component has the callback.</returns>
    public bool Send<T>(Callback callback, T argument, Action<Component, T> call, bool disabledToo = false)
    {
        bool any = false;
        int count = parts.Count;
        for (int i = 0; i < count && i < parts.Count; i++)
        {
            Component part = parts[i];
            if (!part.info.Has(callback) || part.destroyed || !(disabledToo || part.isActiveAndEnabled)) continue;
            any = true;
            PlayScope before = PlayScope.current;
            PlayScope.current = part.owner;
            try { call(part, argument); }
            catch (Exception e) { Log.Exception(e, part); }
            finally { PlayScope.current = before; }
            if (destroyed) break;
        }
        return any;
    }

    /// <summary>Whether an enabled component here has the callback.</summary>
    public bool Handles(Callback callback, bool disabledToo = false)
    {
        foreach (Component part in parts)
            if (part.info.Has(callback) && !part.destroyed && (disabledToo || part.isActiveAndEnabled)) return true;
        return false;
    }
}
