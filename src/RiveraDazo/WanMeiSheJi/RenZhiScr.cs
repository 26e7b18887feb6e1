namespace WanMeiSheJi;

/// <summary>A hostage: stands, or walks in a round. Nobody may hit her.</summary>
public class RenZhiScr : Component
{
    const float Near = 0.1f;

    /// <summary>The round that she walks.</summary>
    [NotStored] public List<Vector3> dianarr = new();
    [NotStored] public bool isdie;
    public Animator isani;
    public ParticleSystem stars;

    /// <summary>Rise while she is well.</summary>
    public GameObject hearts;

    /// <summary>The next point.</summary>
    [NotStored] public int xiabiao = 1;
    [NotStored] public bool ismove;

    /// <summary>Metres a second.</summary>
    public float speed = 0.7f;

    public void Onset(List<Vector3> points)
    {
        dianarr = points;
        if (points.Count >= 2) StarMove();
        if (isani != null) isani.Play(ismove ? "walk" : "stand");
    }

    public void StarMove() => ismove = true;

    public override void Update()
    {
        // Whoever lies on the ground does not walk on.
        if (!ismove || isdie) return;
        Vector3 way = dianarr[xiabiao] - transform.position;
        way.y = 0;
        if (way.magnitude < Near)
        {
            xiabiao = (xiabiao + 1) % dianarr.Count;
            return;
        }
        transform.forward = way;
        transform.position += way.normalized * (speed * Clock.deltaTime);
    }

    public void Beattack()
    {
        if (isdie) return;
        SoundManager.Ins.PlaySoundByType((int)SoundType.yuanchengboss, false, gameObject, 1);
        if (isani != null) isani.Play("die");
        isdie = true;
        hearts.SetActive(false);
        stars.Play();
        // A crossbow may have hit her, and then no shot waits for its judgement.
        CallLater(nameof(Judge), 0.1f);
    }

    public void Judge() => GameManager.Getinstance.JudgeEnd();
}
