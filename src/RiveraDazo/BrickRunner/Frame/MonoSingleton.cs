namespace BrickRunnerEnter;

/// <summary>A component that is alone of its kind: the last one that woke.</summary>
public class MonoSingleton<T> : Component where T : Component
{
    public static T instance;

    public override void Awake() => instance = this as T;
}
