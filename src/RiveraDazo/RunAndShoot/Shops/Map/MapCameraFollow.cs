namespace RunAndShootEnter;

/// <summary>The camera of the level map.</summary>
public class MapCameraFollow : Component
{
    public static MapCameraFollow Instance;

    public bool isFollow;

    public override void Awake() => Instance = this;
}
