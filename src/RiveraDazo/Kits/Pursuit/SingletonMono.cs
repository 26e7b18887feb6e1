namespace RiveraDazo.Kits.Pursuit;

/// <summary>The newest component of its class; none is made on demand.</summary>
public abstract class SingletonMono<T> : Component where T : SingletonMono<T>
{
    public static T instance;

    public static T Instance => instance;

    public override void Awake() => instance = (T)this;

    public override void OnDestroy()
    {
        if (ReferenceEquals(instance, this)) instance = null;
    }
}
