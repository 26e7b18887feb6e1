namespace YebMultiMaze;

/// <summary>Numbers stay readable however the maze is turned.</summary>
[ClassOrder(100)]
public class Upright : Component
{
    public override void LateUpdate() => transform.rotation = Rotation.identity;
}
