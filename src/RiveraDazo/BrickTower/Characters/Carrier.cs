using System.Collections;

namespace BrickTower;

/// <summary>What the player and the bots have in common: they carry bricks, and are hurt by arrows.</summary>
public abstract class Carrier : Component
{
    /// <summary>The height at which characters stand.</summary>
    protected const float Ground = -0.08f;

    /// <summary>Damage of an arrow: from the first to less than the second.</summary>
    const int LeastDamage = 5, MostDamage = 10;
    const int MostHealth = 100, Healing = 20;

    /// <summary>The last arrow's.</summary>
    [NotStored] public int damage;

    [NotStored] public Collider[] collBricks = [], collArrows = [];

    /// <summary>Those that hurt.</summary>
    [NotStored] public List<Transform> trueArrowsHit = new();

    /// <summary>Arrows count only now.</summary>
    [NotStored] public bool canGetHit = true;

    /// <summary>Bricks lost by an arrow: from the first to less than the second.</summary>
    [NotStored] public int minLose, maxLose;

    /// <summary>Of what was touched last.</summary>
    [NotStored] public string tempTag, tempName;

    /// <summary>He touches his tower.</summary>
    [NotStored] public bool reachTower;

    /// <summary>Bricks are taken within so many metres.</summary>
    [NotStored] public float footRadius = DATA_PARAMS.characterFootRadius;

    /// <summary>Its children are the carried bricks, the lowest first.</summary>
    [NotStored] public Transform hand;
    [NotStored] public float brickSizeY = DATA_PARAMS.brickThickness;
    [NotStored] public Vector3 bodyRadius = DATA_PARAMS.characterBodyRadius, inHandAngle = DATA_PARAMS.inHandEulerAngle;
    [NotStored] public bool deadAnimeHasPlayed;

    /// <summary>Flies from him when an arrow hits, and sounds.</summary>
    public ParticleSystem splinters;

    protected Body body;
    protected Animator animator;
    protected Transform canvas;
    protected Vector3 canvasOffset;
    protected Slider bar;
    protected Label number;

    public int CurrBrickNum => hand.childCount;

    protected abstract Color brickColor { get; }
    protected abstract string ownTag { get; }
    protected abstract bool isGone { get; }
    protected abstract int life { get; set; }

    public override void Awake()
    {
        hand = FindGameObject.FindChild(transform, DATA_NAME.NAME_CharacterHand);
        // Bricks keep their size, however large he is.
        Vector3 scale = transform.localScale;
        hand.localScale = new Vector3(1 / scale.x, 1 / scale.y, 1 / scale.z);
        body = GetComponent<Body>();
        animator = GetComponent<Animator>();
        canvas = FindGameObject.FindChild(transform.parent, DATA_NAME.NAME_CharacterUI);
        canvasOffset = canvas.position - transform.position;
        bar = FindGameObject.FindChild(transform.parent, DATA_NAME.NAME_CharacterSlider).GetComponent<Slider>();
        number = FindGameObject.FindChild(transform.parent, DATA_NAME.NAME_CharacterHealthText).GetComponent<Label>();
    }

    protected void ShowHealth()
    {
        // A heart may give a rival more than he had at first.
        if (life > bar.maxValue) bar.maxValue = life;
        bar.value = life;
        number.text = life.ToString();
    }

    protected void StandOnGround()
    {
        Vector3 here = transform.position;
        if (here.y != Ground) transform.position = new Vector3(here.x, Ground, here.z);
    }

    /// <summary>Bricks around his feet. Nobody else can take them from now on.</summary>
    protected List<Transform> TakeBricks()
    {
        collBricks = Physics.Overlap(Probe.Sphere(transform.position, footRadius), Data_LAYER.LAYER_Brick);
        var taken = new List<Transform>();
        foreach (Collider brick in collBricks)
        {
            if (brick.tag != DATA_TAG.TAG_Brick) continue;
            brick.enabled = false;
            taken.Add(brick.transform);
        }
        // The order in which they are found differs from match to match.
        taken.Sort((one, other) => one.siblingIndex - other.siblingIndex);
        return taken;
    }

    /// <summary>Seconds that one brick takes to rise, to turn and to settle, and how far above its place it rises.</summary>
    protected readonly record struct Pace(float rise, float turn, float settle, float above = 0.5f)
    {
        public static Pace operator /(Pace all, int bricks) => new(all.rise / bricks, all.turn / bricks, all.settle / bricks, all.above);
    }

    /// <summary>A brick comes into the hand.</summary>
    protected virtual void PickedUp(Transform brick) { }

    protected IEnumerator Collect(Transform brick, Pace pace)
    {
        // Whoever fills up the field may have taken it back.
        if (!brick.gameObject.activeSelf) yield break;
        Tweens.Stop(brick);
        brick.SetParent(hand);
        var place = new Vector3(0, brickSizeY * hand.childCount, 0);
        PickedUp(brick);
        brick.TweenLocalPositionAxis(1, place.y + pace.above, pace.rise);
        brick.TweenLocalRotation(inHandAngle, pace.turn);
        yield return Moment.Seconds(pace.rise);
        // An arrow may have knocked it out of his hand.
        if (brick.parent != hand) yield break;
        Paint.Give(brick.GetComponent<Renderer>(), brickColor);
        brick.TweenLocalPosition(place, pace.settle);
    }

    /// <param name="lowest">The others are its children.</param>
    protected IEnumerator CollectStack(Transform lowest, Pace pace)
    {
        Transform[] bricks = lowest.GetComponentsInChildren<Transform>();
        pace /= bricks.Length;
        for (int i = bricks.Length - 1; i >= 0; i--)
        {
            if (isGone)
            {
                // Nobody carries the rest, so it stays.
                BricksManager.Instance.BrickDropToGround(lowest);
                yield break;
            }
            yield return Collect(bricks[i], pace);
        }
    }

    public void LoseAllBrick()
    {
        if (CurrBrickNum == 0) return;
        if (CurrBrickNum == 1) BricksManager.Instance.BrickDropToGround(hand.GetChild(0));
        else BricksManager.Instance.BrickDropToGround([.. hand.GetComponentsInChildren<Transform>()]);
    }

    public void LoseBrick(int count)
    {
        if (CurrBrickNum < 2 || count >= CurrBrickNum) LoseAllBrick();
        else BricksManager.Instance.BrickDropToGround(hand, count);
    }

    protected void CheckArrowHit()
    {
        collArrows = Physics.Overlap(Probe.Box(transform.position + Vector3.up * 0.5f, bodyRadius));
        if (collArrows.Length == 0) return;
        trueArrowsHit.Clear();
        foreach (Collider arrow in collArrows)
        {
            if (!canGetHit || arrow.tag != DATA_TAG.TAG_Arrow || arrow.name == ownTag) continue;
            trueArrowsHit.Add(arrow.transform);
            arrow.enabled = false;
        }
        // Kept: he finds himself too, so one begins in each frame, and their ends lie side by side. A single one would make him all but invulnerable.
        StartTask(HitCoolDown());
        int hits = trueArrowsHit.Count;
        if (hits == 0 || isGone) return;
        Hurt(hits);
        LoseBrick(Chance.Range(minLose, maxLose) * hits);
    }

    public IEnumerator HitCoolDown()
    {
        canGetHit = false;
        yield return Moment.Seconds(0.5f);
        canGetHit = true;
    }

    protected virtual void Hurt(int arrows)
    {
        damage = arrows * Chance.Range(LeastDamage, MostDamage);
        life = Math.Max(life - damage, 0);
        ShowHealth();
        splinters.Play();
        splinters.GetComponent<SoundSource>().Play();
        if (life == 0) Die();
    }

    protected virtual void Die()
    {
        LoseAllBrick();
        Destroy(GetComponent<CapsuleCollider>());
        body.velocity = Vector3.zero;
        body.freeze = Freeze.All;
    }

    public override void OnCollisionEnter(Collision touch)
    {
        (tempTag, tempName) = (touch.collider.tag, touch.collider.name);
        if (TAGTool.HitOtherCharacter(touch.transform)) LoseAllBrick();
        TakeProperty(touch.collider);
    }

    // Power-ups let everybody through.
    public override void OnTriggerEnter(Collider other) => TakeProperty(other);

    void TakeProperty(Collider found)
    {
        // It is gone only at the end of the frame, and more than one collider of his may touch it.
        if (!found.enabled || isGone) return;
        if (found.tag == DATA_TAG.TAG_Magnet) Magnet();
        else if (found.tag == DATA_TAG.TAG_Heart) HealthIncrease();
        else if (found.tag == DATA_TAG.TAG_Acc) SpeedUp();
        else return;
        found.enabled = false;
        Destroy(found.gameObject);
    }

    public abstract void Magnet();
    public abstract void SpeedUp();

    public void HealthIncrease()
    {
        // Some rivals bear more than a heart can give.
        if (life >= MostHealth) return;
        life = Math.Min(life + Healing, MostHealth);
        ShowHealth();
    }

    protected void Play(string state)
    {
        if (animator.GetCurrentState().IsName(state)) return;
        animator.speed = 1;
        animator.Play(state);
    }
}
