namespace ThePuppyDeteclive;

/// <summary>A component of which each level has one. It ends with its level.</summary>
public abstract class LevelSingle<T> : Component where T : LevelSingle<T>
{
    public static T Instance { get; private set; }

    /// <returns>Whether this is the level's one; any other is taken away.</returns>
    protected bool BecomeInstance()
    {
        if (IsNone(Instance)) Instance = (T)this;
        else Destroy(gameObject);
        return Instance == this;
    }
}
