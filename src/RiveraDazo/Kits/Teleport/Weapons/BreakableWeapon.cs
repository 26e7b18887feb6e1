namespace RiveraDazo.Kits.Teleport;

/// <summary>Flies until it touches something, then falls to pieces: its first child is the whole, its second one the pieces.</summary>
public abstract class BreakableWeapon : EnemyWeaponBase
{
    Body[] allRigs;

    public override void Awake()
    {
        base.Awake();
        allRigs = GetComponentsInChildren<Body>(true);
    }

    public override void OnCollideSence(Collision other)
    {
        base.OnCollideSence(other);
        DestroyWeapon();
    }

    public override void OnCollidePlayerWeapon(Collision other)
    {
        base.OnCollidePlayerWeapon(other);
        DestroyWeapon();
    }

    public void DestroyWeapon()
    {
        if (isDestory) return;
        isDestory = true;
        transform.GetChild(0).gameObject.SetActive(false);
        transform.GetChild(1).gameObject.SetActive(true);
        LetGo();
        Broken();
        foreach (Body piece in allRigs)
        {
            if (piece == rig) continue;
            piece.isKinematic = false;
            piece.AddForce(Chance.insideUnitCircle * 2, ForceMode.VelocityChange);
            piece.transform.TweenScale(0.1f, 2);
        }
        Explode();
        Destroy(gameObject, 2.2f);
    }

    protected virtual void Broken() { }
    public virtual void Explode() { }
}
