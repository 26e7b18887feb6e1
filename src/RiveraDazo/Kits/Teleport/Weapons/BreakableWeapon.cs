namespace RiveraDazo.Kits.Teleport;

/// <summary>Flies until it touches something, then falls to pieces: its first child is the whole, its second one the pieces.</summary>
public abstract class BreakableWeapon : FragileWeapon
{
    Body[] allRigs;

    public override void Awake()
    {
        base.Awake();
        allRigs = GetComponentsInChildren<Body>(true);
    }

    protected override void Break()
    {
        transform.GetChild(0).gameObject.SetActive(false);
        transform.GetChild(1).gameObject.SetActive(true);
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
