/*
 * Start freezes the body and subscribes to the manager's RBFreezeNone event, which the player
 * raises when its beam hits something. Touching a villain or hostage sets IsBoom on the blast
 * trigger, which does the killing itself while bodies stay inside it. Delay destroys the bomb 0.3
 * seconds later, which ends the blast.
 */
namespace LaserBeam3D;

/// <summary>Hangs in the air until the beam first hits something, then falls. It goes off on whoever it touches.</summary>
public class LaserBeam3DBomb : LaserBeam3DHazard
{
    const float BoomSeconds = 0.3f;

    public ParticleSystem m_particleSystem;
    public GameObject BombObj;
    public LaserBeam3DBoom m_LaserBeam3DBoom;

    /// <summary>It went off; it may fall.</summary>
    [NotStored] public bool isBomb, isFreezeNone;
    [NotStored] public Body2D rb;

    public override void Start()
    {
        Tweens.Stop(BombObj.transform);
        BombObj.transform.localScale = Vector3.one;
        BombObj.transform.TweenScale(0.9f, 0.2f).Loop(-1, true);
        rb = GetComponent<Body2D>();
        rb.freeze = Freeze.All;
        LaserBeam3DGameManager.Ins.AddEventListener("RBFreezeNone", RBFreezeNone);
    }

    public void RBFreezeNone()
    {
        // The event comes again in each physics step in which the beam hits; a repeat would undo
        // the RotationZ freeze set by the explosion.
        if (isFreezeNone) return;
        isFreezeNone = true;
        rb.freeze = Freeze.None;
    }

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (isBomb || !IsPerson(collision.collider)) return;
        isBomb = true;
        Tweens.Stop(transform);
        BombObj.SetActive(false);
        rb.kind = BodyKind.Kinematic;
        rb.freeze = Freeze.RotationZ;
        m_particleSystem.transform.rotation = Rotation.Euler(-90, 0, 0);
        m_particleSystem.Play();
        m_LaserBeam3DBoom.IsBoom = true;
        CallLater(nameof(Delay), BoomSeconds);
    }

    public void Delay() => Destroy(gameObject);
}
