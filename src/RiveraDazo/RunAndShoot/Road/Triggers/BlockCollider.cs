/*
 * Reports a side hit when the hero enters and colliderPos is SideLeft or SideRight; at other
 * positions nothing happens.
 */
namespace RunAndShootEnter;

/// <summary>A side of a block.</summary>
public class BlockCollider : HeroTrigger
{
    public enum ColliderPos { Void, Front, FrontLeft, FrontRight, SideLeft, SideRight, Top, TopDown }

    public ColliderPos colliderPos;

    protected override void Reach()
    {
        if (colliderPos is ColliderPos.SideLeft or ColliderPos.SideRight) PlayerController.Instance.HitBlockSide();
    }
}
