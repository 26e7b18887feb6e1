/// <summary>A pad that sends the runner somewhere else.</summary>
public class CubeTeleport : Component
{
    /// <summary>From the pad's parent.</summary>
    public Vector3 target;

    public Vector3 GetGlobalPos() => transform.parent.position + target;
}
