/*
 * Keeps an enemy's health and decides what each hit does to it. Awake finds the animator, and
 * Start fills the health, makes the bar and begins the growls; TakeDamage turns hits away until
 * that bar exists. A hit goes from TakeDamage through Lose, and then to Die, to an effect or to
 * Hit. Poison takes health through Lose as well, while CheckDamagePerFrame takes it directly.
 * SmartEnemyGrounded adds walking and fighting by overriding virtual methods.
 */
using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>Health of an enemy, what hits do to it, and its end.</summary>
public partial class Enemy : Component, ICanTakeDamage
{
    public float walkSpeed = 3, multipleSpeed = 1;
    public int health = 100;
    /// <summary>
    /// BLOWUP works by way of TakeDamage, which marks EXPLOSION before Die; a death by poison or by
    /// CheckDamagePerFrame sets no such mark.
    /// </summary>
    public DIEBEHAVIOR dieBehavior;

    /// <summary>Templates of the pool.</summary>
    public GameObject hitFX, disableFX, bloodPuddleFX;
    public GameObject[] explosionFX = [];
    public Transform spawnDisableFX;

    /// <summary>How far from the hit or the enemy such effects may lie.</summary>
    public Vector2 randomHitPoint = new(0.2f, 0.2f), randomBloodPuddlePoint = new(0.5f, 0.25f);
    public Vector2 healthBarOffset = new(0, 1.5f);

    public SoundClip[] soundHit = [], soundDie = [], soundDieBlow = [], soundAggressive = [];
    public float soundHitVol = 0.5f, soundDieVol = 0.5f, soundDieBlowVol = 0.5f, soundAggressiveVolume = 0.5f;

    /// <summary>Seconds between two growls.</summary>
    public float soundAggressiveDelayMin = 2, soundAggressiveDelayMax = 8;
    /// <summary>
    /// Drawn after each pause: with pauses of 2 to 8 seconds and 0.5, a growl comes about every 10
    /// seconds.
    /// </summary>
    public float chanceToPlayAggressive = 0.5f;

    [NotStored] public ENEMYSTATE enemyState;
    [NotStored] public ENEMYEFFECT enemyEffect;
    [NotStored] public int currentHealth;
    [NotStored] public Vector2 hitPos;
    [NotStored] public bool isStunning;
    [NotStored] public HealthBarEnemyNew healthBar;
    [NotStored] public Animator anim;
    [NotStored] public float moveSpeed;

    /// <summary>Of the last hit.</summary>
    [NotStored] public BODYPART _bodyPart;
    [NotStored] public Vector2 _bodyPartForce;
    [NotStored] public float _damage;

    public bool isPlaying { get; set; }
    public bool isStopping { get; set; }

    // Not in Start: the level may end in the frame in which he comes.
    public override void Awake() => anim = GetComponent<Animator>();

    public override void OnEnable() => isPlaying = true;

    public override void Start()
    {
        currentHealth = health;
        moveSpeed = walkSpeed;
        // The bar becomes a sibling of the enemy, so it does not take on his scale or turning;
        // Init makes it follow him.
        healthBar = Copy(MenuManager.Instance.healthBarObj, transform.parent);
        healthBar.Init(transform, healthBarOffset);
        enemyState = ENEMYSTATE.WALK;
        StartTask(PlayAggressive());
        HideEffects();
    }

    IEnumerator PlayAggressive()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(soundAggressiveDelayMin, soundAggressiveDelayMax));
            if (GameManager.isPlaying && Chance.value < chanceToPlayAggressive) SoundManager.PlaySfx(soundAggressive, soundAggressiveVolume);
        }
    }

    public override void Update()
    {
        if (healthBar == null) return;
        Vector3 size = healthBar.transform.localScale;
        // Copies only the sign: an enemy at x -2 turns a bar of 0.5 into -0.5, and 0 counts as
        // negative.
        healthBar.transform.localScale = new Vector3(MathF.Abs(size.x) * (transform.localScale.x > 0 ? 1 : -1), size.y, size.z);
    }

    /// <summary>
    /// Compares exactly: 180 degrees is right, and any other angle is not.
    /// </summary>
    public bool isFacingRight() => transform.eulerAngles.y == 180;

    public void AnimSetTrigger(string name) => anim.SetTrigger(name);
    public void AnimSetBool(string name, bool value) => anim.SetBool(name, value);
    public void AnimSetFloat(string name, float value) => anim.SetFloat(name, value);
    public void SetEnemyState(ENEMYSTATE state) => enemyState = state;
    public void SetEnemyEffect(ENEMYEFFECT effect) => enemyEffect = effect;

    public virtual void TakeDamage(float damage, Vector2 force, Vector2 hitPoint, GameObject instigator, BODYPART bodyPart = BODYPART.NONE, WeaponEffect weaponEffect = null, WEAPON_EFFECT forceEffect = WEAPON_EFFECT.NORMAL)
    {
        // Fire may reach him before his first frame.
        if (healthBar == null || enemyState == ENEMYSTATE.DEATH || !GameManager.isPlaying || isStopping) return;
        (_bodyPart, _bodyPartForce, _damage, hitPos) = (bodyPart, force, damage, hitPoint);
        // The fraction is cut off: 20.9 costs 20.
        Lose((int)damage);
        Put(hitFX, hitPoint, randomHitPoint);
        Put(bloodPuddleFX, transform.position, randomBloodPuddlePoint);
        if (currentHealth < 1)
        {
            // Must be set before Die, which reads it to choose between a plain death and an
            // explosion.
            if (dieBehavior == DIEBEHAVIOR.BLOWUP) enemyEffect = ENEMYEFFECT.EXPLOSION;
            Die();
            return;
        }
        // forceEffect replaces the weapon's own type unless it is NORMAL, but the frost time and
        // the poison's time and damage still come from weaponEffect, so without one no effect
        // starts.
        if (weaponEffect is not null)
            switch (forceEffect == WEAPON_EFFECT.NORMAL ? weaponEffect.effectType : forceEffect)
            {
                case WEAPON_EFFECT.LIGHTING:
                    // Holds for a fixed half second and then goes on to Hit; frost and poison
                    // return first, so they bring no hit sound or animation.
                    Lighting(0.5f, instigator);
                    break;
                case WEAPON_EFFECT.FREEZE:
                    Freeze(weaponEffect.freezeTime, instigator);
                    return;
                case WEAPON_EFFECT.POISON:
                    Poison(weaponEffect.poisonDamagePerSec, weaponEffect.poisonTime, instigator);
                    return;
            }
        Hit(force, false, false, false);
    }

    /// <summary>Shows the loss on the bar, and as a number.</summary>
    void Lose(int damage)
    {
        currentHealth -= damage;
        FloatingTextManager.Instance.ShowText(damage.ToString(), healthBarOffset, Color.red, transform.position);
        // The cast keeps the fraction: 70 of 100 gives 0.7, where whole numbers would give 0.
        healthBar.UpdateValue((float)currentHealth / health);
    }

    /// <summary>An effect of the pool somewhere near a point.</summary>
    static void Put(GameObject effect, Vector2 at, Vector2 around)
    {
        if (effect != null) SpawnSystemHelper.GetNextObject(effect, at + new Vector2(Chance.Range(-around.x, around.x), Chance.Range(-around.y, around.y)), true);
    }

    /// <summary>Damage that shows no number and asks for no reaction.</summary>
    public void CheckDamagePerFrame(float damage)
    {
        // Start must have run, since it makes the bar that is used below.
        if (enemyState == ENEMYSTATE.DEATH) return;
        currentHealth -= (int)damage;
        healthBar.UpdateValue((float)currentHealth / health);
        if (currentHealth < 1) Die();
    }

    public virtual void Hit(Vector2 force, bool pushBack = false, bool knockDownRagdoll = false, bool shock = false) => SoundManager.PlaySfx(soundHit, soundHitVol);

    /// <summary>
    /// Does nothing here; a subclass gives it a meaning, as with the stuns below.
    /// </summary>
    public virtual void KnockBack(Vector2 force, float stunningTime = 0) { }

    public virtual void Die()
    {
        isPlaying = false;
        // Set early, so that TakeDamage and CheckDamagePerFrame refuse whatever still arrives.
        enemyState = ENEMYSTATE.DEATH;
        // Ends the growls and both effect clocks; otherwise poison could go on hurting a dead
        // enemy.
        StopTasks();
        HideEffects();
        if (TryGetComponent(out GiveCoinWhenDie purse)) purse.GiveCoin();
        if (enemyEffect != ENEMYEFFECT.EXPLOSION)
        {
            SoundManager.PlaySfx(soundDie, soundDieVol);
            return;
        }
        // The bound is drawn anew at each pass and its upper number never comes, so 2 to 4 puddles
        // appear, 3 most often.
        if (bloodPuddleFX != null)
            for (int i = 0; i < Chance.Range(2, 5); i++) Put(bloodPuddleFX, transform.position, randomBloodPuddlePoint * 2);
        if (explosionFX.Length > 0)
            for (int i = 0; i < Chance.Range(1, 3); i++) SpawnSystemHelper.GetNextObject(explosionFX[Chance.Range(0, explosionFX.Length)], transform.position, true);
        SoundManager.PlaySfx(soundDieBlow, soundDieBlowVol);
    }

    public virtual void Stun(float time = 2) { }
    public virtual void StunManuallyOn() { }
    public virtual void StunManuallyOff() { }
}
