namespace vuskPimzoDTZEnter;

/// <summary>Held before an enemy: arrows end at it and hardly scratch it, fire and bombs take it away.</summary>
public class Shield : Component, ICanTakeDamage
{
    public Enemy bearer;

    /// <summary>How many arrows it stands. It darkens with each.</summary>
    public int strength = 8;
    public SpriteRenderer look;
    public SoundClip clank, lost;

    /// <summary>Tells after an arrow what would help, and goes by itself.</summary>
    public GameObject advice;

    /// <summary>Of the pool.</summary>
    public GameObject splinters;

    static readonly Color worn = new(0.45f, 0.36f, 0.4f);

    float whole;

    public override void Awake() => whole = strength;

    public override void Update()
    {
        if (bearer.enemyState == ENEMYSTATE.DEATH) gameObject.SetActive(false);
    }

    public void TakeDamage(float damage, Vector2 force, Vector2 hitPoint, GameObject instigator, BODYPART bodyPart = BODYPART.NONE, WeaponEffect weaponEffect = null, WEAPON_EFFECT forceEffect = WEAPON_EFFECT.NORMAL)
    {
        bool burns = instigator != null && (instigator.TryGetComponent(out Grenade _) || instigator.TryGetComponent(out FlameFireZone _));
        if (!burns && --strength > 0)
        {
            SoundManager.PlaySfx(clank, 0.4f);
            advice.SetActive(true);
            look.color = Color.Lerp(worn, Color.white, strength / whole);
            return;
        }
        SoundManager.PlaySfx(lost);
        SpawnSystemHelper.GetNextObject(splinters, transform.position, true);
        gameObject.SetActive(false);
    }
}
