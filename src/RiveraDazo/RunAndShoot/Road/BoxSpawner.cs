namespace RunAndShootEnter;

/// <summary>Places treasure boxes beside the hero.</summary>
public class BoxSpawner : Component
{
    public static BoxSpawner Instance;

    public override void Awake() => Instance = this;
}
