using System.Collections;

namespace DrawPunchEnter;

/// <summary>The form of a weapon for one kind. Broken off, it lies on the ground and can soon be picked up.</summary>
public class ColliderSize : Component
{
    const float RestSeconds = 0.75f, TurnSeconds = 0.5f;

    /// <summary>The hit box of the whole weapon. Without a size the form uses its own.</summary>
    public Vector3 centerPos, sizePos;

    public EnemyWeaponType EnemyWeaponType;

    /// <summary>Touching it hurts.</summary>
    public bool isCanReach;

    public bool isConnect = true;

    /// <summary>It can be picked up.</summary>
    [NotStored] public bool isBreak;

    [NotStored] public Rotation rotateAngle;
    public float turnSpeed = 6;

    public override void Awake()
    {
        rotateAngle = transform.rotation;
        if (!isConnect && transform.parent.GetComponent<FixedJoint>().Exists(out FixedJoint joint)) Destroy(joint);
    }

    public List<Transform> GetBulletPos() => [.. transform.Cast<Transform>().Where(child => child.name.Contains("BulletPos"))];

    public void SetBreak() => StartTask(CoDelayBreak());

    IEnumerator CoDelayBreak()
    {
        yield return Wait.Seconds(RestSeconds);
        isBreak = true;
    }

    public void Rotate(Vector3 target)
    {
        rotateAngle = Rotation.LookRotation((target - transform.position) with { y = 0 });
        transform.TweenRotation(rotateAngle.eulerAngles, TurnSeconds);
    }
}
