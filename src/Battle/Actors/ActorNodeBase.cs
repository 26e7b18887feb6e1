namespace Ostrel.Battle;

/// <summary>A place to which an actor's model is attached, one at a time.</summary>
[ScriptSlots]
public class ActorNodeBase : Component
{
    [Flags]
    public enum ActorNodeResetting { HideBg = 1 }

    [Flags]
    public enum Flag { UseRayBackground = 1, ManualBound = 2 }

    [NotStored] public ActorNodeResetting resetFlag;
    public Flag flags;
    [NotStored] public Card card;

    /// <summary>Chooses how large cards are in this row.</summary>
    public int order;

    /// <summary>In the node's own space.</summary>
    [NotStored] public Bounds bounds;

    /// <summary>Corners and triangles of the node's area, for scripts.</summary>
    [NotStored] public Vector2[] vb;
    [NotStored] public int[] ib;
    [NotStored] public Role role;

    /// <summary>Something shown behind the actor.</summary>
    [NotStored] public Card backgroundCard;

    /// <summary>For the next card that is attached.</summary>
    [NotStored] public bool isSimpleShadow;
    [NotStored] public GameObject nodeGameObject;

    public bool manualBound => (flags & Flag.ManualBound) != 0;

    /// <summary>The bounds in the world.</summary>
    public Bounds aligmentBounds => Bounds.MinMax(transform.TransformPoint(bounds.min), transform.TransformPoint(bounds.max));

    public override void Start() => nodeGameObject = gameObject;

    /// <summary>Starts an animation of the actor.</summary>
    /// <param name="animStr">The trigger.</param>
    /// <param name="loopStr">The flag that gets <paramref name="loop"/>.</param>
    public virtual void AttackTrigger(string animStr, bool loop, string loopStr) => Trigger(card, animStr, loop, loopStr);

    public virtual void EnableSimpleShadow(bool enable) => isSimpleShadow = enable;

    /// <summary>Callers detach the card before, if there is one.</summary>
    /// <param name="actor">The model.</param>
    /// <param name="needLoadEffect">Brings the stand effect too.</param>
    /// <param name="useMeshSimplify">For nodes of a battle.</param>
    public virtual void AttachActor(GameObject actor, bool needLoadEffect, bool useMeshSimplify)
    {
        card = CardOf(actor);
        if (isSimpleShadow) card.EnableSimpleShadow(true);
        if (role is not null) card.isBoss = role.isBoss;
        card.SetupTransform(aligmentBounds, transform, order);
        card.SetGrayness(0);
        if (needLoadEffect) card.LoadStandEffect();
    }

    public virtual void ResetRenderOrder()
    {
        if (card != null) card.RevertSortingOrderOffset();
    }

    public virtual void InitAnimatior() => Calm(card);

    public virtual void DettachActor()
    {
        LetGo(card);
        card = null;
    }

    public virtual void Reset()
    {
        if (card != null) card.Reset();
        resetFlag = 0;
    }

    public virtual void Clear() { }

    /// <summary>Starts an effect that was put under this node.</summary>
    public virtual void PlayShowUIEffect(GameObject effectObjdect)
    {
        if (effectObjdect.TryGetComponent(out SkillEffectConfig placing))
        {
            placing.Initialize(0, this);
            placing.Tweak(this);
        }
        var particles = effectObjdect.GetComponentInChildren<ParticleSystem>();
        if (particles != null) particles.Play();
    }

    public void MarkResetting(ActorNodeResetting resetting)
    {
        if (resetting != ActorNodeResetting.HideBg) Log.Error("unsupported ActorNodeResetting type:" + resetting, this);
        resetFlag |= resetting;
    }

    public void SetBackground(GameObject background)
    {
        if (background == null) return;
        backgroundCard = CardOf(background);
        background.transform.SetParent(transform, true);
        background.transform.localPosition = Vector3.zero;
    }

    public void ClearBackground()
    {
        if (backgroundCard != null) backgroundCard.SetupStencil(1, 0);
    }

    internal static Card CardOf(GameObject actor)
    {
        var found = actor.GetComponent<Card>();
        return found != null ? found : actor.AddComponent<Card>();
    }

    internal static void Trigger(Card card, string animStr, bool loop, string loopStr)
    {
        if (card == null || card.animator == null) return;
        card.animator.SetBool(loopStr, loop);
        card.animator.SetTrigger(animStr);
    }

    internal static void Calm(Card card)
    {
        if (card == null || card.animator == null) return;
        card.animator.SetBool("Show", false);
        card.animator.SetBool("Stone", false);
        card.animator.speed = 1;
    }

    internal static void LetGo(Card card)
    {
        if (card == null) return;
        if (!card.gameObject.activeSelf) card.gameObject.SetActive(true);
        card.transform.localPosition = Vector3.zero;
        card.transform.localScale = Vector3.one;
        card.Released();
    }
}
