namespace ThePuppyDeteclive;

/// <summary>A component of which each level has one. It ends with its level.</summary>
public abstract class LevelSingle<T> : Component where T : LevelSingle<T>
{
    public static T Instance { get; private set; }

    /// <summary>Any but the first is taken away.</summary>
    protected void BecomeInstance()
    {
        if (IsNone(Instance)) Instance = (T)this;
        else Destroy(gameObject);
    }
}
