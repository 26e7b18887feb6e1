// Shared classes under the names that this game knows them by.
using RiveraDazo.Common;
using vusk.MiniGameBase;

namespace vusk.RoveRazOvuzidUrudur;

public class AnimatorEvent<T> : NamedEvent<T>;

public class AnimatorEventListener : AttackEvents
{
    protected override NamedEvent<T> Make<T>() => new AnimatorEvent<T>();

    /// <summary>The listener of an object, which gets one if it has none.</summary>
    public static AnimatorEventListener Get(GameObject obj) => On<AnimatorEventListener>(obj);
}

public class ItemContain : AttackItem;
