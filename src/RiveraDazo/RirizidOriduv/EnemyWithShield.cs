namespace RirizidOriduv;

/// <summary>Can only be hurt from behind.</summary>
public class EnemyWithShield : EnemyVisor
{
    public override void BeAtk(float atk, Vector3 from)
    {
        if (Vector3.Dot(transform.position - from, transform.forward) >= 0)
        {
            base.BeAtk(atk, from);
            return;
        }
        // It rings, so that one sees what was hit.
        Tweens.Stop(mShield.transform, jumpToEnd: true);
        mShield.transform.PunchScale(Vector3.one * 0.4f, 0.35f);
        AudioManager.Instance.audioPlay().AS_Electro.Play();
    }
}
