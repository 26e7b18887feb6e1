namespace DrawLinesToEscape;

/// <summary>
/// What dogs, cats and mice have in common. They hang or stand until they touch the ground, then run to the right. The tag of
/// whatever they meet says what happens.
/// </summary>
public abstract class Animal : Component
{
    protected const string DogTag = "tag2", GroundTag = "tag3", HomeTag = "tag4", DeadlyTag = "tag6", CatTag = "tag7", MouseTag = "tag8";

    /// <summary>Metres a second.</summary>
    public Vector3 speed;
    public SoundClip DeadClip;

    /// <summary>What is heard and seen where it comes down.</summary>
    public SoundClip landClip;
    public GameObject landEffect;

    /// <summary>Rises where it was eaten.</summary>
    public GameObject soul;

    [NotStored] public bool canMove, die;
    [NotStored] public float soundVol = 1;

    protected Animator animator;
    protected SoundSource audioSource;
    protected BoxCollider2D shape;
    protected Body2D rigidbody2D;
    ParticleSystem yanwu;
    bool audioPlay;

    /// <summary>How its animations are called.</summary>
    protected abstract string kind { get; }

    public override void Start()
    {
        (animator, audioSource, shape, rigidbody2D) = (GetComponent<Animator>(), GetComponent<SoundSource>(), GetComponent<BoxCollider2D>(), GetComponent<Body2D>());
        audioSource.volume = DrawLinesToEscapeEnter.effectVolume;
        Transform smoke = transform.Find("fx_qgtt_yanwu");
        if (smoke == null) return;
        smoke.gameObject.SetActive(true);
        yanwu = smoke.GetComponent<ParticleSystem>();
    }

    public override void Update()
    {
        if (!die || audioPlay) return;
        audioPlay = true;
        CryOut();
    }

    protected virtual void CryOut() => audioSource.PlayOnce(DeadClip);

    public override void FixedUpdate()
    {
        if (canMove && !die) rigidbody2D.MoveTo(rigidbody2D.position + (Vector2)speed * Clock.deltaTime);
    }

    /// <summary>A deadly thing, in a try that counts.</summary>
    protected bool DiesOf(Collider2D other)
    {
        if (other.tag != DeadlyTag || !PathBrush.counts) return false;
        animator.SetTrigger(kind + (canMove ? "_die2" : "_die"));
        die = true;
        shape.isTrigger = true;
        if (yanwu != null) yanwu.Play();
        return true;
    }

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        Collider2D other = collision.collider;
        if (DiesOf(other))
        {
            canMove = false;
            return;
        }
        switch (other.tag)
        {
            case GroundTag when die: shape.isTrigger = true; break;
            case GroundTag:
                animator.SetBool(kind + "_run", true);
                canMove = true;
                audioSource.PlayOnce(landClip);
                Copy(landEffect, collision.contacts[0].point, Rotation.identity, transform.parent);
                break;
            case HomeTag: Destroy(gameObject); break;
            default: Meet(other); break;
        }
    }

    /// <summary>Another animal, or something without a meaning.</summary>
    protected abstract void Meet(Collider2D other);

    public override void OnTriggerEnter2D(Collider2D other) => DiesOf(other);

    /// <summary>Who lies in the ground stays there.</summary>
    public override void OnTriggerStay2D(Collider2D other)
    {
        if (other.tag == GroundTag) rigidbody2D.kind = BodyKind.Static;
    }
}
