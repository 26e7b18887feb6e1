namespace RiveraDazo.Kits;

/// <summary>A component of which each level has one, and by which the others find it: the newest, or none once that has ended.</summary>
public abstract class LevelPart<TSelf> : Component where TSelf : LevelPart<TSelf>
{
    public static TSelf Instance { get; private set; }

    public override void Awake() => Instance = (TSelf)this;

    public override void OnDestroy()
    {
        if (ReferenceEquals(Instance, this)) Instance = null;
    }
}
