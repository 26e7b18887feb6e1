namespace ZivaraRurizuMiniGame;

/// <summary>The component of its class that woke last.</summary>
public abstract class SorvuSingleton<T> : Component where T : SorvuSingleton<T>
{
    static T _instance;

    public static T instance => _instance;

    public override void Awake() => _instance = (T)this;
}
