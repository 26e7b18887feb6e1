namespace RiveraDazo.Kits.Gandry;

/// <summary>What an attack looks like: a swing with its effect, and things that fly. Whom it hurts is each game's own.</summary>
public abstract class GandryAttack<THandler, TCopy> : Component where THandler : DelayEventHandler<TCopy> where TCopy : IGandryCopy
{
    const float FlashSeconds = 3, WaveSeconds = 0.7f, WaveMetres = 2;

    /// <summary>Seconds from the swing to its effect, and to the hit.</summary>
    public float attackEffectTriggerDelay = 0.5f, attackDamageTriggerDelay = 0.7f;
    public GameObject attackEffect;

    protected void After(float seconds, Action then) => Delays<THandler, TCopy>.NewDelay(this, seconds, then, false);

    protected void PlayEffect()
    {
        if (attackEffect != null && attackEffect.TryGetComponent(out ParticleSystem effect)) effect.Play();
    }

    /// <summary>The effect comes where the blow will land.</summary>
    protected void PlayEffect(Vector3 at)
    {
        PlayEffect();
        attackEffect.transform.position = at;
    }

    /// <summary>Sends a copy of the projectile along an arch, beside this object. Whoever is told of its arrival may still ask where it is.</summary>
    /// <param name="lift">Of the arch's middle above the straight way.</param>
    /// <param name="speed">Metres a second.</param>
    protected void Shoot(GameObject projectile, Transform from, Vector3 to, float lift, float speed, Action<GameObject> arrived)
    {
        Vector3 start = from.position, middle = (start + to) / 2 + Vector3.up * lift, last = start;
        GameObject shot = Copy(projectile, start, from.rotation, transform.parent);
        shot.SetActive(true);
        Transform flying = shot.transform;
        flying.TweenPath([middle, to], new SplineLine([start, middle, to]).length / speed).Ease(Ease.Linear).OnUpdate(() =>
        {
            Vector3 way = flying.position - last;
            if (way != Vector3.zero) flying.right = way;
            last = flying.position;
        }).OnEnd(() =>
        {
            shot.SetActive(false);
            arrived(shot);
            Destroy(shot);
        });
    }

    protected void Explode(GameObject explosion, Vector3 at)
    {
        GameObject flash = Copy(explosion, at, Rotation.identity, transform.parent);
        flash.SetActive(true);
        Delays<THandler, TCopy>.Delay(flash, FlashSeconds, () => Destroy(flash), true);
    }

    /// <summary>A wave that rolls ahead and is gone.</summary>
    protected GameObject Roll(GameObject wave)
    {
        GameObject rolling = Copy(wave, transform.position, Rotation.identity, transform);
        rolling.transform.TweenLocalPositionAxis(0, rolling.transform.localPosition.x - WaveMetres, WaveSeconds).Ease(Ease.Linear).OnEnd(() => Destroy(rolling));
        return rolling;
    }
}
