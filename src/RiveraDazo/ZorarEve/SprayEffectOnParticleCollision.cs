/*
 * Turns the collisions of a spray's particles into damage, splashes and sound. Start gathers the
 * components, and until it has run collisions are ignored. Three timers count up in Update and
 * FixedUpdate; OnParticleCollision sets them back, and two of them limit how often it strikes and
 * splashes.
 */
namespace ZorarEve;

/// <summary>What a fighter's spray does where it lands: hurts rivals around, splashes and hisses.</summary>
public class SprayEffectOnParticleCollision : Component
{
    const float AttackEvery = 0.05f, SplashEvery = 0.04f, Radius = 0.5f;

    /// <summary>The hiss ends so long after the last drop.</summary>
    const float Hiss = 0.3f;

    /// <summary>
    /// A turret takes a third of it in whole numbers, so a strike moves its gauge by 3; a base
    /// takes the full 10.
    /// </summary>
    const int Attack = 10;

    /// <summary>Seconds since the last time it hurt.</summary>
    public float attackInterTime;
    [NotStored] public CharacterFireController _characterFireController;

    /// <summary>Seconds since the last splash.</summary>
    public float splashEffectInterTime;
    [NotStored] public List<RayHit> collisionEvents;
    [NotStored] public ParticleSystem _particleSystem;

    /// <summary>Seconds since a drop landed.</summary>
    public float playerAudioInterTime;
    [NotStored] public SoundSource audioSource;
    [NotStored] public Collider[] attackCollider = new Collider[10];

    public override void Start()
    {
        _particleSystem = GetComponent<ParticleSystem>();
        _characterFireController = GetComponentInParent<CharacterFireController>();
        collisionEvents = new();
        audioSource = AudioManager.Instance.PlayAudio(transform, Chance.Range(0, 4), -1);
    }

    public override void Update()
    {
        playerAudioInterTime += Clock.deltaTime;
        if (playerAudioInterTime > Hiss && audioSource.isPlaying) audioSource.Stop();
        audioSource.transform.position = transform.position;
    }

    public override void FixedUpdate()
    {
        attackInterTime += Clock.deltaTime;
        splashEffectInterTime += Clock.deltaTime;
    }

    public override void OnDisable()
    {
        if (audioSource != null) audioSource.Stop();
    }

    public override void OnParticleCollision(GameObject other)
    {
        // Start sets this field last, so the check covers the particle system and the fire
        // controller too.
        if (audioSource == null) return;
        playerAudioInterTime = 0;
        if (!audioSource.isPlaying) audioSource.Play();
        _particleSystem.GetCollisions(other, collisionEvents);
        int team = _characterFireController.characterTeamIndex;
        if (attackInterTime > AttackEvery && collisionEvents.Count > 0)
        {
            attackInterTime = 0;
            Strike(other, team);
        }
        if (splashEffectInterTime <= SplashEvery) return;
        // The wait begins anew even when no collision point was reported.
        splashEffectInterTime = 0;
        if (collisionEvents.Count > 0) SplashEffect.Show(ObjectPoolKey.SplashEffect, collisionEvents[0].point, team);
    }

    void Strike(GameObject other, int team)
    {
        int found = Physics.Overlap(Probe.Sphere(collisionEvents[0].point, Radius), attackCollider, CharacterFireController.Bodies);
        for (int i = 0; i < found; i++)
        {
            // Entry i matches itself at the latest, so the search ends there and never reads what
            // an earlier call left beyond found. With one body at 0 and 2, entry 2 finds 0 and is
            // skipped.
            Body body = attackCollider[i].body;
            // A standing fighter has two colliders, and one body to be hurt.
            bool isStruck = Array.FindIndex(attackCollider, c => c.body == body) < i;
            // No team is compared here: the target decides by the team it is handed, as a base
            // fills from its own and drains from a rival.
            if (!isStruck && body != null && body.TryGetComponent(out ICanBeAttackedByColor target))
                target.BeAttack(team, new OneAttack { Attacker = _characterFireController.gameObject, BeAttacker = other, ATK = Attack });
        }
    }
}
