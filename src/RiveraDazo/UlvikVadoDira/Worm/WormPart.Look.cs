/*
 * Gives a cell of the worm its look. SyncSpriteRender first calls UpdateState on all parts, then
 * picks a skin by role and neighbours for UpdateRender, and UpdateAnims shows the features on the
 * head alone. Last, the head looks for food around it, with hasingFood carrying the state of its
 * mouth from one call to the next.
 */
namespace RiveraDazo.UlvikVadoDira;

public partial class WormPart
{
    public SpriteRenderer render;

    /// <summary>Of the head. The holder of the first eye holds both.</summary>
    public SpriteRenderer eye1, eye2, ear1, ear2, mouth;

    /// <summary>The face, the mouth, and the bump against what does not give way. The camera looks at the last one's object.</summary>
    public Animator anim, mouthAnim, hitWallAnim;

    [NotStored] public EWormPart eType;
    /// <summary>
    /// Sides of the neighbours towards the head and towards the tail; None at an end of the chain.
    /// </summary>
    [NotStored] public ENear eNear1, eNear2;
    [NotStored] public WormPartSkin skin;

    /// <summary>The mouth is open for food.</summary>
    [NotStored] public bool hasingFood;

    public void UpdateState(WormPart pre, WormPart next, EWormPart eType) => (this.eType, eNear1, eNear2) = (eType, SideOf(pre), SideOf(next));

    ENear SideOf(WormPart other)
    {
        if (other == null) return ENear.None;
        // From (2,4) to (3,4) the way is (1,0), so Right. Neighbours that are not exactly one cell
        // apart give Error.
        Vector2Int way = other.gridIndex - gridIndex;
        return way == new Vector2Int(0, 1) ? ENear.Up : way == new Vector2Int(0, -1) ? ENear.Down : way == new Vector2Int(-1, 0) ? ENear.Left
            : way == new Vector2Int(1, 0) ? ENear.Right : ENear.Error;
    }

    public void UpdateRender(WormPartSkin skin)
    {
        this.skin = skin;
        render.sprite = skin.sprite;
        rotator.localRotation = Rotation.Euler(0, 0, skin.angle);
        render.transform.localPosition = skin.offset;
        rotator.localScale = new Vector3(skin.flip ? -1 : 1, 1, 1);
    }

    public void UpdateAnims(AnimatorPlan animC, AnimatorPlan mouthAnimC)
    {
        bool isHead = eType == EWormPart.Head;
        ShowFeatures(isHead);
        if (!isHead)
        {
            Play(mouthAnim, "dog_mouth_default");
            Play(anim, "doge_face_not");
            return;
        }
        anim.enabled = mouthAnim.enabled = true;
        // Also gives back the plan that StopAnim took away.
        if (anim.plan != animC) anim.plan = animC;
        if (mouthAnim.plan != mouthAnimC) mouthAnim.plan = mouthAnimC;
        Play(anim, "doge_face_idle");
    }

    public void StopAnim()
    {
        anim.plan = null;
        Play(mouthAnim, "dog_mouth_default");
        ShowFeatures(false);
    }

    void ShowFeatures(bool isOn) => ear1.enabled = ear2.enabled = eye1.enabled = eye2.enabled = mouth.enabled = isOn;

    /// <summary>
    /// Passes over an animator without a plan, as anim is after StopAnim.
    /// </summary>
    static void Play(Animator animator, string state) { if (animator.plan != null) animator.Play(state); }

    /// <summary>Opens the mouth when food lies beside the head.</summary>
    public void HeadPlayMouthAnim()
    {
        bool sees = false;
        foreach (Vector2Int way in directions) sees |= GridMgr.TryGet(gridIndex + way, out GridMono other) && other is Food;
        if (sees && hasingFood) return;
        // Closing plays once: when the food is gone hasingFood turns false, and the next call
        // without food plays the default.
        Play(mouthAnim, sees ? "dog_mouth_open" : hasingFood ? "dog_mouth_close" : "dog_mouth_default");
        hasingFood = sees;
    }

    public void HeadPlayCannotMoveAnim(Vector2Int inputDir)
    {
        // Compares with the turned axes, with a tolerance for rounding. For a head facing up,
        // rotator.right is (0,1) and rotator.up is (-1,0), so a press to the left bumps "up".
        // Backwards matches none and gives idle.
        bool Is(Vector3 axis) => ((Vector3)(Vector2)inputDir - axis).sqrMagnitude < 1e-10f;
        Play(hitWallAnim, Is(rotator.right) ? "doge_hitwall_forward" : Is(rotator.up) ? "doge_hitwall_up" : Is(-rotator.up) ? "doge_hitwall_down" : "doge_hitwall_idle");
    }
}
