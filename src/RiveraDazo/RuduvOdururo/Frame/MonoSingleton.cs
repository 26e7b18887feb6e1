namespace RuduvOdururoEnter;

/// <summary>A component that is alone of its kind: the last one that woke. Nobody makes it on demand.</summary>
public class MonoSingleton<T> : Component where T : Component
{
    public static T Instance;

    /// <summary>Templates may set it; nothing reads it.</summary>
    public bool _isDestory;

    public override void Awake() => Instance = this as T;
}
