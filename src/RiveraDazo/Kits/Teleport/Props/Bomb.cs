namespace RiveraDazo.Kits.Teleport;

/// <summary>A mine: kills the hero, whoever touches it. Some float to and fro.</summary>
public class Bomb : PropBase
{
    /// <summary>Seconds for one way, and where it leads to, as x in the level.</summary>
    public float internalTime = 1, moveLength;
    public bool canMove;
    public ParticleSystem explodeparticle;
    public float explodeRange = 2;

    public override void Start()
    {
        if (canMove) transform.TweenPositionAxis(0, moveLength, internalTime).Ease(Ease.Linear).Loop(-1, backAndForth: true);
    }

    public override void OnDestroy() => Tweens.Stop(transform);
    public override void TakeEffect() => Explode();

    public override void OnCollisionEnter(Collision other)
    {
        if (KillsHero(other) || other.gameObject.layer == Layer.Enemy) Explode();
    }

    public void Explode()
    {
        if (!gameObject.activeSelf) return;
        AudioManager.Instance.PlaySound("05bang", false);
        Effects.Leave(explodeparticle, transform);
        Effects.Blast(transform.position, explodeRange);
        gameObject.SetActive(false);
        Tweens.Stop(transform);
    }
}
