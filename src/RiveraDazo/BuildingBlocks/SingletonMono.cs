namespace BuildingBlocks;

/// <summary>The component of its class that was made last; null once that is gone.</summary>
public abstract class SingletonMono<T> : Component where T : SingletonMono<T>
{
    protected static T instance;

    public static T Instance => instance;

    public override void Awake() => instance = (T)this;
}
