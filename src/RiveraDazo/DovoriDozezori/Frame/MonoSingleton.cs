namespace DovoriDozezoriEnter;

/// <summary>A component that is alone of its kind: the last one that woke.</summary>
public class MonoSingleton<T> : Component where T : Component
{
    public static T instance;

    /// <summary>It goes with its scene. Set in the game's template: all of it ends with the game's root.</summary>
    [Stored] bool _isDestory;

    public override void Awake()
    {
        instance = this as T;
        if (!_isDestory) Persist(gameObject);
    }
}
