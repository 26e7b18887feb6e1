/*
 * Reacts to a figure that bumps into a solid collider or enters a trigger. Both ways look for the
 * PlayerController above what was touched, ignore everything else, show the effect at the place of
 * the hit and then tell the player, who dies or lets go depending on the stored flag.
 */
using static YebEscapeAscension.GameDefine;

namespace YebEscapeAscension;

/// <summary>Kills the figure, or makes it let go of the handle.</summary>
public class DamageObstacle : Component
{
    /// <summary>Seconds that a hit is to be seen.</summary>
    const float Shown = 1;

    [Stored("mIsTriggerDead")] bool mIsTriggerDead;
    [Stored("mFxHitType")] EFxHitType mFxHitType;

    public override void OnCollisionEnter(Collision touch)
    {
        if (touch.body == null || !touch.body.GetComponentInParent<PlayerController>().Exists(out PlayerController player)) return;
        // Without a contact point there is no place for the effect, but the hit still counts.
        if (touch.contacts.Length > 0) AddHitFx(touch.contacts[0].point, player.transform.parent);
        Hit(player);
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (!other.GetComponentInParent<PlayerController>().Exists(out PlayerController player)) return;
        // A trigger reports no contact points, so the point of the figure's collider nearest to
        // this object's position stands in.
        AddHitFx(other.ClosestPoint(transform.position), player.transform.parent);
        Hit(player);
    }

    void Hit(PlayerController player)
    {
        if (mIsTriggerDead) player.OnTriggerDead(mFxHitType);
        else player.OnTriggerBreak();
    }

    void AddHitFx(Vector3 pos, Transform parentTrans)
    {
        // A type without a path shows nothing.
        if (FxPath(mFxHitType) is not { } path) return;
        GameObject fx = PrefabPoolManager.Instance.Get(path);
        fx.transform.SetParent(parentTrans, false);
        fx.transform.SetPose(pos, Rotation.identity);
        PrefabPoolManager.Instance.Recycle(fx, Shown);
    }
}
