/*
 * Runs a jump from the start of the graph to its stop. OnGraphStart reserves a jumpout node and
 * gets a copy, either at once or through the pool's callback, and SetUp dresses it. Until
 * jumperCard is set, OnFrame does nothing, so a slow load merely shortens the effect. OnGraphStop
 * gives back both copy and node, and bDisposed tells Arrive to return a copy that comes later
 * still.
 */
using Ostrel.Base;
using Ostrel.Battle;

/// <summary>
/// Shows a copy of the actor above the stage, where the game has that switched on. Actor and copy fade and grow along curves
/// of their own, so that the one seems to become the other.
/// </summary>
[Serializable]
public class JumpoutBehaviour : TimelineBehaviour
{
    [Serializable]
    public struct Param
    {
        public Curve alphaCurve;

        /// <summary>What of the card fades.</summary>
        public LayerMask alphaLayer;
        public Curve scaleCurve;
        public float scaleFactor;

        /// <summary>Fired once, when <see cref="animationDelay"/> of the clip has passed, from 0 to 1.</summary>
        public string animatorTrigger;
        public float animationDelay;
    }

    const string Category = "character";

    /// <summary>For the actor's own card, and for the copy.</summary>
    public Param inner, outter;
    public LayerMask jumpoutLayer;
    [NotStored] public BattleActorNode node;
    [NotStored] public Card jumperCard;
    [NotStored] public bool innerAnimated, outterAnimated;

    /// <summary>Where the jump begins.</summary>
    [NotStored] public Vector3 pos;
    [NotStored] public Transform jumpout;

    /// <summary>The playback has stopped: a copy that comes now goes back.</summary>
    [NotStored] public bool bDisposed;

    /// <summary>The copy comes from the pool of actors, and not from the card itself.</summary>
    [NotStored] public bool bUseCache;

    BattleJumpoutManager manager => node == null || node.manager == null || node.manager.hub == null ? null : node.manager.hub.jumpoutManager;

    public override void OnGraphStart(Playable playable)
    {
        if (!Config.EnableJumpOut) return;
        bDisposed = false;
        // Kept for the whole playback, because OnGraphStop must send the copy back the way it
        // came: to the pool, or destroyed.
        bUseCache = node != null && node.role is not null;
        if (!manager.Exists(out BattleJumpoutManager places) || node.card == null) return;
        // Comes before the copy is asked for, since Arrive sends back a copy that finds no jumpout
        // node.
        jumpout = places.AllocJumpoutNode();
        jumpout.position = pos = node.transform.position;
        if (bUseCache) GameObjectPool.GetAsyncWithCache(Category, node.role.res, null, (made, _) => Arrive(made as GameObject), false);
        else SetUp(Copy(node.card.gameObject));
    }

    void Arrive(GameObject made)
    {
        if (made == null) return;
        if (bDisposed || node == null || jumpout == null || made.GetComponent<Card>() == null) GameObjectPool.ReleaseWithCache(Category, made);
        else SetUp(made);
    }

    void SetUp(GameObject made)
    {
        jumperCard = made.GetComponent<Card>();
        if (manager != null) jumperCard.SetupTransform(manager.GetJumpBounds(node), jumpout, 0);
        if (node.card != null) node.card.avatar = jumperCard;
        jumperCard.SetupLayer(jumpoutLayer);
        jumperCard.SetupStencil(1, 0);
        jumperCard.SetupSortingLayerName("Jumpout");
        // Hidden until the next OnFrame sets the opacity from the curve, so the copy doesn't flash
        // up at full strength.
        jumperCard.SetSpriteAlpha(0, outter.alphaLayer);
    }

    public override void OnFrame(Playable playable)
    {
        if (jumperCard == null) return;
        float share = playable.progress;
        // Back to the start before each correction: KeepOnStage adds to the position, and its
        // shifts would otherwise pile up from frame to frame.
        jumperCard.transform.parent.position = pos;
        bool hasOwn = node != null && node.card != null;
        if (hasOwn) Show(node.card, inner, share);
        Show(jumperCard, outter, share);
        // Follows Show, because the card's extent depends on the scale just set on its parent.
        if (node != null && node.manager != null) KeepOnStage(node.manager.sceneBounds);
        // Fire returns true just in the frame that sets the trigger; the flag holds on to that and
        // blocks a second one.
        outterAnimated |= Fire(jumperCard, outter, share, outterAnimated);
        innerAnimated |= hasOwn && Fire(node.card, inner, share, innerAnimated);
    }

    /// <summary>
    /// A missing curve leaves that property alone. Size goes on the card's parent: a curve value of
    /// 0.5 with a scaleFactor of 3 gives 1.5 on each axis.
    /// </summary>
    static void Show(Card card, in Param how, float share)
    {
        if (how.alphaCurve is { } alpha) card.SetSpriteAlpha(alpha.Evaluate(share), how.alphaLayer);
        if (how.scaleCurve is { } scale) card.transform.parent.localScale = Vector3.one * (scale.Evaluate(share) * how.scaleFactor);
    }

    static bool Fire(Card card, in Param how, float share, bool done)
    {
        // A card without an animator counts as not fired, so it is tried again in the next frame.
        if (done || string.IsNullOrEmpty(how.animatorTrigger) || share < how.animationDelay || card.animator == null) return false;
        card.animator.SetTrigger(how.animatorTrigger);
        return true;
    }

    void KeepOnStage(Bounds stage)
    {
        if (jumperCard.config == null) return;
        Transform place = jumperCard.transform.parent, around = place.parent;
        // Takes points from the card's own space to that of the jumpout node's parent, where the
        // stage's corners are brought too, so that both can be compared.
        Matrix toManager = LocalOf(place) * LocalOf(jumperCard.transform);
        Vector3 half = Vector3.one * (jumperCard.config.size / 2);
        Vector3 low = toManager.MultiplyPoint3x4(jumperCard.config.center - half), high = toManager.MultiplyPoint3x4(jumperCard.config.center + half);
        (Vector3 least, Vector3 most) = around == null ? (stage.min, stage.max) : (around.InverseTransformPoint(stage.min), around.InverseTransformPoint(stage.max));
        place.localPosition += new Vector3(Shift(low.x, high.x, least.x, most.x), Shift(low.y, high.y, least.y, most.y), 0);
    }

    static Matrix LocalOf(Transform transform) => Matrix.Pose(transform.localPosition, transform.localRotation, transform.localScale);

    /// <summary>
    /// With limits -5 and 5, an extent from 2 to 6 gives -1, and one from -7 to 1 gives 2. When
    /// both ends stick out, the upper one decides.
    /// </summary>
    static float Shift(float low, float high, float least, float most) => high > most ? most - high : low < least ? least - low : 0;

    public override void OnGraphStop(Playable playable)
    {
        bDisposed = true;
        if (jumperCard != null)
        {
            if (node != null && node.card != null) node.card.avatar = null;
            if (bUseCache)
            {
                // A pooled card is used again, so its colour and sorting layer are marked and
                // reset before it goes back.
                jumperCard.MarkResetting(CardResetting.CardColor);
                jumperCard.MarkResetting(CardResetting.SortingLayer);
                jumperCard.Reset();
                GameObjectPool.ReleaseWithCache(Category, jumperCard.gameObject);
            }
            else DestroyNow(jumperCard.gameObject);
        }
        jumperCard = null;
        if (jumpout != null && manager != null) manager.ReleaseJumpoutNode(jumpout);
        jumpout = null;
    }
}
