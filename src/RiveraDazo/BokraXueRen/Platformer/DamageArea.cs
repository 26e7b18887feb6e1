namespace BokraXueRen;

/// <summary>A box beside a character that finds whom it touches.</summary>
public abstract class DamageArea : Component
{
    public int damage = 1;

    /// <summary>From the object to the box's middle, and how large it is; both grow with the object.</summary>
    public Vector2 offset = new(1.5f, 1), size = new(2.5f, 1);

    /// <summary>The box changes sides with the picture.</summary>
    public bool offsetBasedOnSpriteFacing = true;
    public SpriteRenderer spriteRenderer;
    public bool canHitTriggers, disableDamageAfterHit, ignoreInvincibility;

    /// <summary>Kept for templates that set it; a character who falls out of a level has no place to come back to here.</summary>
    public bool forceRespawn;
    public LayerMask hittableLayers;

    protected readonly Collider2D[] m_AttackOverlapResults = new Collider2D[10];
    protected Transform m_DamagerTransform;
    protected Collider2D m_LastHit;
    protected bool m_CanDamage = true;
    bool m_SpriteOriginallyFlipped;

    public Collider2D LastHit => m_LastHit;

    public override void Awake()
    {
        m_DamagerTransform = transform;
        m_SpriteOriginallyFlipped = offsetBasedOnSpriteFacing && spriteRenderer != null && spriteRenderer.flipX;
    }

    public void EnableDamage() => m_CanDamage = true;
    public void DisableDamage() => m_CanDamage = false;

    /// <returns>How many now stand in <see cref="m_AttackOverlapResults"/>.</returns>
    protected int Find()
    {
        Vector2 scale = m_DamagerTransform.lossyScale, middle = offset * scale;
        if (offsetBasedOnSpriteFacing && spriteRenderer != null && spriteRenderer.flipX != m_SpriteOriginallyFlipped) middle.x = -middle.x;
        var box = Probe2D.Box((Vector2)m_DamagerTransform.position + middle, size * scale);
        return Physics2D.Overlap(box, m_AttackOverlapResults, hittableLayers, canHitTriggers);
    }
}
