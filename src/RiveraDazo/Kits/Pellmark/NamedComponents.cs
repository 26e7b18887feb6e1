using Pellmark.Comp;

namespace RiveraDazo.Kits.Pellmark;

/// <summary>Components that are alone of their name, each on an object of that name. Games know them as "Singletons".</summary>
/// <typeparam name="TSelf">The game's own class, so that each has a list of its own.</typeparam>
public abstract class NamedComponents<TSelf>
{
    static readonly Dictionary<string, BaseBehavior> m_singletons = new();

    /// <summary>Made when it is missing or was destroyed.</summary>
    public static T Get<T>(string name) where T : BaseBehavior
    {
        if (!m_singletons.TryGetValue(name, out BaseBehavior found) || found == null)
            m_singletons[name] = found = new GameObject(name).AddComponent<T>();
        return found as T;
    }

    public static void Destroy(string name)
    {
        if (m_singletons.Remove(name, out BaseBehavior found) && found != null) DestroyNow(found.gameObject);
    }

    public static void Clear()
    {
        foreach (string name in m_singletons.Keys.ToArray()) Destroy(name);
    }
}
