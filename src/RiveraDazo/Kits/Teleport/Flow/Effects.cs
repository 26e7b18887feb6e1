namespace RiveraDazo.Kits.Teleport;

/// <summary>Effects, and small things that these games do to bodies.</summary>
static class Effects
{
    /// <summary>Made at its first use and kept, beside its owner so that it does not move with it.</summary>
    internal static ParticleSystem Once(ParticleSystem made, ParticleSystem template, Transform parent) =>
        made != null ? made : Copy(template.gameObject, parent).GetComponent<ParticleSystem>();

    /// <summary>A new copy where something is now, which outlives it.</summary>
    internal static void Leave(ParticleSystem template, Transform where)
    {
        GameObject made = Copy(template.gameObject, where.position, where.rotation);
        made.transform.SetParent(where.parent);
        made.GetComponent<ParticleSystem>().Play();
    }

    internal static void PlayAt(this ParticleSystem effect, Vector3 point)
    {
        effect.transform.position = point;
        effect.Play();
    }

    internal static void Halt(this Body body)
    {
        body.isKinematic = false;
        body.velocity = body.angularVelocity = default;
    }

    /// <summary>Nothing leads the figure any more.</summary>
    internal static void GoLimp(this LedFigure figure)
    {
        figure.gameObject.SetActive(true);
        (figure.place, figure.joints, figure.picture) = (0, 0, 1);
    }

    /// <summary>Whether the clip of this state has played through at least once.</summary>
    internal static bool HasPlayed(this Animator animator, string name) => animator.GetCurrentState() is { normalizedTime: >= 1 } state && state.IsName(name);

    internal static PlayerController Hero(this Collider part) => part.GetComponentInParent<PlayerController>();

    /// <summary>The hero, if one of his limbs is in the ball. Nobody looks for him any more once he is dead.</summary>
    internal static PlayerController FindHero(Vector3 center, float radius)
    {
        Collider[] found = Physics.Overlap(Probe.Sphere(center, radius), 1 << Layer.Hero);
        PlayerController hero = found.Length == 0 ? null : found[0].Hero();
        return hero == null || hero.playerDie ? null : hero;
    }

    /// <summary>An explosion reaches the hero.</summary>
    internal static void Blast(Vector3 center, float radius)
    {
        foreach (Collider part in Physics.Overlap(Probe.Sphere(center, radius), 1 << Layer.Blasted))
            if (part.Hero().Exists(out PlayerController hero)) hero.PlayerDead(hero.transform.position - center);
    }

    /// <summary>What a figure held falls beside it.</summary>
    internal static void Drop(EnemyWeaponPosTag mount, Transform parent)
    {
        mount.transform.SetParent(parent);
        if (mount.GetComponentInChildren<Body>().Exists(out Body body)) body.isKinematic = false;
        if (mount.GetComponentInChildren<Collider>().Exists(out Collider shape)) shape.isTrigger = false;
    }
}
