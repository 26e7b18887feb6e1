using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>An end of a rope.</summary>
public class PRSingleHandle : Component
{
    public const float gridSize = PRSingleHandleGroup.gridSize;

    /// <summary>A rope is no longer than that.</summary>
    public const float Reach = 1.42f;
    const float Far = 3;

    public PRSingleHandle otherHandle;

    /// <summary>The peg that holds it.</summary>
    [NotStored] public PRSingleNode linkedFrontNode;

    /// <summary>Its material tells whether it may be dropped.</summary>
    public LineRenderer linkedRope;

    static PRInputMgr input => VorqGame.GetMgr<PRInputMgr>();

    /// <summary>Goes with the pointer, as far as the rope reaches.</summary>
    public void UpdateHandlePos(Vector3 pos, Vector3 startPos)
    {
        Vector2 from = otherHandle.linkedFrontNode.Pos, way = (Vector2)pos - from;
        if (way.magnitude > Reach) way = way.normalized * Reach;
        transform.position = new Vector3(from.x + way.x, from.y + way.y, transform.position.z);
    }

    public void SwitchRope(bool canDrop) => linkedRope.sharedMaterial = canDrop ? input.defaultRope : input.errorRope;

    /// <summary>Kept for the tools.</summary>
    public bool CheckHandleIsBlockRoad() => MathF.Abs(transform.position.x - otherHandle.transform.position.x) > Far;

    /// <summary>For the tools.</summary>
    public void Snap() => PRSingleHandleGroup.Snap(transform);
}
