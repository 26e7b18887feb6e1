namespace RiveraDazo.Kits;

/// <summary>A level part that stays when a second one wakes: that one destroys its own object.</summary>
public abstract class OnlyPart<T> : LevelPart<T> where T : OnlyPart<T>
{
    public override void Awake()
    {
        if (Instance != null && Instance != this) Destroy(gameObject);
        else base.Awake();
    }
}
