/*
 * Gives the shared list and dictionary wrappers names in this namespace; the constructors only
 * pass the target on.
 */
namespace ZizedOzoziru.QoppCore;

[Serializable] public class Serialization<T> : vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils.Serialization<T>
{
    /// <summary>
    /// The constructor below removes the implicit empty one, so it is written out.
    /// </summary>
    public Serialization() { }
    public Serialization(List<T> target) : base(target) { }
}

[Serializable] public class Serialization<TKey, TValue> : vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils.Serialization<TKey, TValue>
{
    public Serialization() { }
    public Serialization(Dictionary<TKey, TValue> target) : base(target) { }
}
