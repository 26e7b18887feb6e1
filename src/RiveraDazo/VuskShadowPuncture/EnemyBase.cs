/*
 * Kills a guard who strays more than 15 units from his starting place or touches an "airBox".
 * Start sets off CheckDis, which books itself again after a second until he is dead; both causes
 * end in Fall, which slows time and calls EnemyDead. The pupil of level 2 also hands himself to
 * the lesson and ends it when he dies.
 */
namespace VuskShadowPuncture;

/// <summary>Who is pushed far from his post dies, too.</summary>
public partial class EnemyBase
{
    /// <summary>The one that the lesson of level 2 points at.</summary>
    const string Pupil = "EnemyA Root (3)";

    [NotStored] public Vector3 stratPos;
    public ParticleSystem hittedEffect;

    static GameManager lessons => GameManager.Instance;
    bool isPupil => name == Pupil && lessons.levelNum == 2;

    public override void Start()
    {
        base.Start();
        stratPos = transform.position;
        CallLater(nameof(CheckDis), 1);
        if (isPupil) lessons.QZTwoEnamy = gameObject;
    }

    void CheckDis()
    {
        if (isDead) return;
        if (Vector3.Distance(stratPos, transform.position) > 15) Fall(Vector3.zero);
        else CallLater(nameof(CheckDis), 1);
    }

    void Fall(Vector3 way)
    {
        lessons.TimeScaleChangeSlowAndCountDown(true);
        EnemyDead(way, Vector3.zero, 0);
    }

    public override void OnCollisionEnter(Collision other)
    {
        // A dead guard is ignored, so touching the box again does not slow time twice.
        if (other.gameObject.name == "airBox" && VuskShadowPunctureEnter.gamePlay && !isDead) Fall(other.contacts[0].point - transform.position);
    }

    protected override void Dies()
    {
        if (isPupil) lessons.QZLEVEL2Over = true;
    }

    protected override void Bleed() => hittedEffect.Play();
    protected override bool Spares(Renderer drawn) => drawn.name.Contains("blood_");
}
