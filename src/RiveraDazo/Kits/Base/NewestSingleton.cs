namespace RiveraDazo.Kits;

/// <summary>A component that is alone of its kind: the last one that woke. Nobody makes it on demand.</summary>
public abstract class NewestSingleton<T> : Component where T : Component
{
    public static T instance;

    public override void Awake() => instance = this as T;
}
