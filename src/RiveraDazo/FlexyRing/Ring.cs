using vusk.MiniGameBase;

namespace FlexyRing;

/// <summary>An elastic band between two pins. Let go, an end snaps towards the other one, up to what lies across.</summary>
public partial class Ring : Component
{
    /// <summary>What the ring's mesh can do, by the numbers of its morphs.</summary>
    const int TailMorph = 0, HeadMorph = 1, WobbleMorph = 2;

    public Transform dragBoxHead, dragBoxEnd;

    /// <summary>Where the two boxes are at rest, seen from the ring.</summary>
    public Vector3 headPos, endPos;

    public Pedestal pedestalHead, pedestalEnd;

    /// <summary>Percent at rest.</summary>
    public float oldMinblendShapeValueHead, oldMinblendShapeValueEnd;

    /// <summary>Percent where the end's last contraction leads.</summary>
    public float oldMaxblendShapeValueHead, oldMaxblendShapeValueEnd;

    /// <summary>Percent now.</summary>
    public float newBlendShapeValueHead, newBlendShapeValueEnd;

    /// <summary>Metres that an end went back when it was last let go.</summary>
    public float dragMoveValueHead, dragMoveValueEnd;

    /// <summary>An end is contracting: which one, how many metres, and to which percent.</summary>
    public bool isEnble;
    public E_HeadOrEnd e_HeadOrEnd;
    public float distance, shapeWeight;

    /// <summary>The wobble: whether it is on, half swings so far, and percent.</summary>
    public bool isStartSpring;
    public int springNum;
    public float springVaule;

    /// <summary>It flies off, or is about to. Nothing holds it, and it is in nobody's way.</summary>
    public bool isLeaving { get; private set; }

    SkinnedMeshRenderer skin;
    MeshCollider cover;
    Mesh baked;
    bool isCoverOld;

    public Pedestal[] pins => [.. new[] { pedestalHead, pedestalEnd }.Where(pin => pin != null)];
    public Vector3 HeadPos => dragBoxHead.localPosition;
    public Vector3 EndPos => dragBoxEnd.localPosition;

    public override void Awake()
    {
        skin = GetComponent<SkinnedMeshRenderer>();
        cover = GetComponent<MeshCollider>();
        baked = new Mesh();
    }

    public override void Start()
    {
        (oldMinblendShapeValueHead, oldMinblendShapeValueEnd) = (skin.GetMorph(HeadMorph), skin.GetMorph(TailMorph));
        Tint(oldColor = skin.material.color);
    }

    static int Morph(E_HeadOrEnd side) => side == E_HeadOrEnd.Head ? HeadMorph : TailMorph;
    static E_HeadOrEnd Side(bool isHead) => isHead ? E_HeadOrEnd.Head : E_HeadOrEnd.End;

    public Transform Box(E_HeadOrEnd side) => side == E_HeadOrEnd.Head ? dragBoxHead : dragBoxEnd;
    public Pedestal Pin(E_HeadOrEnd side) => side == E_HeadOrEnd.Head ? pedestalHead : pedestalEnd;
    float Rest(E_HeadOrEnd side) => side == E_HeadOrEnd.Head ? oldMinblendShapeValueHead : oldMinblendShapeValueEnd;
    ref float Contracted(E_HeadOrEnd side) => ref side == E_HeadOrEnd.Head ? ref oldMaxblendShapeValueHead : ref oldMaxblendShapeValueEnd;
    ref float Current(E_HeadOrEnd side) => ref side == E_HeadOrEnd.Head ? ref newBlendShapeValueHead : ref newBlendShapeValueEnd;

    /// <summary>From an end towards the other one.</summary>
    public Vector3 Inwards(E_HeadOrEnd side) => side == E_HeadOrEnd.Head ? -transform.right : transform.right;

    /// <summary>The percent that an end has after so many metres more. Both ends together never have more than 100.</summary>
    public float GetShapeWeight(E_HeadOrEnd e_HeadOrEnd, float number)
    {
        float own = skin.GetMorph(Morph(e_HeadOrEnd)), other = skin.GetMorph(HeadMorph + TailMorph - Morph(e_HeadOrEnd));
        return own + Math.Min(number / GameData.GetRatio, 100 - other);
    }

    public void RingDeformEnble(E_HeadOrEnd e_HeadOrEnd, float distance)
    {
        (this.e_HeadOrEnd, this.distance) = (e_HeadOrEnd, distance);
        Contracted(e_HeadOrEnd) = shapeWeight = GetShapeWeight(e_HeadOrEnd, distance);
        // At rest, unless it was stuck and goes on.
        Current(e_HeadOrEnd) = skin.GetMorph(Morph(e_HeadOrEnd));
        Pin(e_HeadOrEnd).takesTaps = false;
        isEnble = true;
    }

    /// <summary>This end meets nothing on its way: the ring is as good as gone, and stops no other any more.</summary>
    public void Leave()
    {
        isLeaving = true;
        cover.enabled = false;
        ReleaseAll();
        foreach (bool isHead in new[] { true, false })
        {
            // A band that leaves cannot be pulled back: it would be won twice.
            Box(Side(isHead)).GetComponent<DragBox>().isDrag = false;
            GuideAnimationHide(isHead);
        }
    }

    /// <summary>A touch on the other end must not leave this one hanging halfway.</summary>
    public void EndContraction()
    {
        if (isEnble) RingDeformUpdate(100);
        while (returning is not null) GoOnHome();
    }

    public override void FixedUpdate()
    {
        const float PercentAStep = 5;
        RingDeformSpringing();
        RingDeformUpdate(PercentAStep);
        GoOnHome();
    }

    public void RingDeformUpdate(float updateNum)
    {
        if (!isEnble) return;
        float target = Math.Clamp(shapeWeight, 0, 100);
        ref float current = ref Current(e_HeadOrEnd);
        current = Math.Min(current + updateNum, target);
        skin.SetMorph(Morph(e_HeadOrEnd), current);
        MeshCoverUpdate();
        if (current >= target) Arrive();
    }

    void Arrive()
    {
        isEnble = false;
        PlayAudios.Instance.PlaySound(PlayAudios.Snap);
        MoveInwards(e_HeadOrEnd, distance);
        if (Pin(e_HeadOrEnd).isComplete) Complete(e_HeadOrEnd == E_HeadOrEnd.Head);
        else
        {
            isStartSpring = true;
            foreach (RayHit hit in raycastHits)
                if (hit.collider != null) hit.collider.GetComponent<Ring>().LockRing();
            DragGuideAnimationShow(e_HeadOrEnd == E_HeadOrEnd.Head, Box(e_HeadOrEnd), Pin(e_HeadOrEnd).transform);
        }
        MiniVibration.PlayPreset(MiniVibration.PresetType.LightImpact);
    }

    void MoveInwards(E_HeadOrEnd side, float metres) => DragBoxPostionUpdate(side, side == E_HeadOrEnd.Head ? -metres : metres);

    public void DragBoxPostionUpdate(E_HeadOrEnd e_HeadOrEnd, float moveDistance) => Box(e_HeadOrEnd).localPosition += moveDistance * Vector3.right;

    /// <summary>Each physics step: the band swings to and fro eight times.</summary>
    public void RingDeformSpringing()
    {
        const float Step = 50, Widest = 100;
        const int HalfSwings = 8;
        if (!isStartSpring) return;
        if (springNum % 2 == 0) Swing(Step);
        if (springNum % 2 == 1) Swing(-Step);
        if (springNum < HalfSwings) return;
        skin.SetMorph(WobbleMorph, 0);
        (isStartSpring, springNum) = (false, 0);

        void Swing(float by)
        {
            springVaule += by;
            skin.SetMorph(WobbleMorph, springVaule);
            if (springVaule * Math.Sign(by) >= Widest) springNum++;
        }
    }

    /// <summary>The band has another form. What others bump into follows as soon as somebody asks.</summary>
    public void MeshCoverUpdate() => isCoverOld = true;

    /// <summary>Gives the collider the band's present form, but for the wobble: its sides would be in its own ends' way.</summary>
    public void Cover()
    {
        float wobble = skin.GetMorph(WobbleMorph);
        skin.SetMorph(WobbleMorph, 0);
        skin.BakeMesh(baked);
        skin.SetMorph(WobbleMorph, wobble);
        cover.mesh = baked;
        isCoverOld = false;
    }

    void Complete(bool isHead)
    {
        const float FlySeconds = 0.5f, FlyFar = 0.5f, FlyHigh = 1.6f, TurnSeconds = 3, Opens = 32;
        RingBehaviourLogic rings = RingBehaviourLogic.Instance;
        PlayAudios.Instance.PlaySound(PlayAudios.RingComplete);
        Leave();
        transform.TweenLocalRotation(new Vector3(Chance.Range(480, 720), 0, 0), TurnSeconds, Turning.AllTurns);
        foreach (Pedestal pin in pins)
        {
            pin.Vanish();
            GameObject stars = Copy(rings.starVFX, pin.transform);
            stars.transform.localScale = Vector3.one * 0.5f;
            stars.GetComponent<ParticleSystem>().Play();
        }
        foreach (Ring ring in All()) ring.GoOnWithout(this);
        rings.ShowGuidAnimation(--rings.clickFingerNum);
        Transform holder = transform.parent;
        // It springs open, up at the player, and is gone before it is switched off.
        int morph = Morph(e_HeadOrEnd);
        Tweens.To(() => skin.GetMorph(morph), percent => skin.SetMorph(morph, percent), skin.GetMorph(morph) - Opens, FlySeconds / 2).TiedTo(this);
        transform.TweenLocalPositionAxis(1, FlyHigh, FlySeconds);
        transform.TweenScale(0, FlySeconds).Ease(Ease.BackIn);
        transform.TweenLocalPositionAxis(0, transform.localPosition.x + (isHead ? -FlyFar : FlyFar), FlySeconds).OnEnd(() => holder.gameObject.SetActive(false));
        if (--RingBehaviourLogic.RingNumber > 0) return;
        PlayAudios.Instance.PlaySound(PlayAudios.LevelComplete);
        rings.StartCloseCurLevel();
        GameObject fire = EffectManager.Instance.PlayLevelCompleteFire(new Vector3(0, 0, 1.23f), 1.2f, holder.parent.parent);
        fire.transform.LookAt(LevelController.Instance.transform.GetChild(0).GetChild(0).position);
    }
}
