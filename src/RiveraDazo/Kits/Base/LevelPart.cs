namespace RiveraDazo.Kits;

/// <summary>A component of which each level has one, and by which the others find it.</summary>
public abstract class LevelPart<T> : Component where T : LevelPart<T>
{
    public static T Instance;

    public override void Awake() => Instance = (T)this;

    public override void OnDestroy()
    {
        if (ReferenceEquals(Instance, this)) Instance = null;
    }
}
