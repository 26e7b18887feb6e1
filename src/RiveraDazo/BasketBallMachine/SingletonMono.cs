namespace BasketBallMachine;

/// <summary>The component of its class that was created last.</summary>
public abstract class SingletonMono<T> : Component where T : SingletonMono<T>
{
    public static T Instance { get; private set; }

    public override void Awake() => Instance = (T)this;
}
