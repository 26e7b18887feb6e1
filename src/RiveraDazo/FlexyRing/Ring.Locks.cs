namespace FlexyRing;

/// <summary>Who presses on whom. A ring is locked while another one is stuck on it.</summary>
public partial class Ring
{
    public Color oldColor;

    /// <summary>Who presses on this ring, and who no longer does.</summary>
    public readonly Dictionary<Ring, bool> isLockDic = new();

    /// <summary>What this ring's ends have bumped into, ever.</summary>
    public readonly List<RayHit> raycastHits = new();

    /// <summary>Who stopped which end last.</summary>
    public Ring detectionHeadRing, detectionEndRing;

    Tween flash;

    public bool isLocked => isLockDic.ContainsValue(true);

    bool isAtRest => HeadPos == headPos && EndPos == endPos;

    Ring[] All() => transform.parent.parent.GetComponentsInChildren<Ring>();

    ref Ring Blocker(E_HeadOrEnd side) => ref side == E_HeadOrEnd.Head ? ref detectionHeadRing : ref detectionEndRing;

    /// <summary>What an end would meet on its way to the other one.</summary>
    /// <param name="side">The end.</param>
    /// <param name="hit">The nearest thing.</param>
    /// <param name="length">Metres that the band's middle could go.</param>
    public bool Look(E_HeadOrEnd side, out RayHit hit, out float length)
    {
        const float Beside = 0.04f;
        foreach (Ring ring in All())
            if (ring.isCoverOld) ring.Cover();
        Vector3 from = Box(side).position, way = Inwards(side), across = transform.forward * Beside;
        RayHit middle = Ray(from), front = Ray(from + across), back = Ray(from - across);
        length = middle.distance;
        hit = front.distance <= middle.distance && front.distance <= back.distance ? front
            : back.distance <= middle.distance && back.distance <= front.distance ? back : middle;
        return hit.collider != null;

        RayHit Ray(Vector3 start) => Physics.Raycast(start, way, out RayHit found, 100, 1 << Layers.Rings, triggers: false) ? found : new RayHit { distance = float.PositiveInfinity };
    }

    /// <summary>This end has met another ring, which cannot go before this end is back.</summary>
    public void PressOn(RayHit hit, E_HeadOrEnd side)
    {
        Ring blocker = Blocker(side) = hit.collider.GetComponent<Ring>();
        blocker.isLockDic[this] = true;
        if (!raycastHits.Contains(hit)) raycastHits.Add(hit);
    }

    /// <summary>An end snaps away, up to what lies across.</summary>
    /// <returns>Whether it can.</returns>
    public bool LetGo(E_HeadOrEnd side)
    {
        if (!Look(side, out RayHit hit, out float length)) return false;
        if (hit.collider.gameObject == gameObject)
        {
            RingDeformEnble(side, length);
            Pin(side).isComplete = true;
            foreach (Pedestal pin in pins)
            {
                pin.takesTaps = false;
                pin.ShowPedestal();
            }
            Leave();
            if (All().All(ring => ring.isLeaving)) FlexyRingEnter.Instance.Celebrate();
        }
        else
        {
            RingDeformEnble(side, hit.distance);
            PressOn(hit, side);
            Box(side).GetComponent<DragBox>().isDrag = true;
        }
        return true;
    }

    /// <summary>What held this ring's stuck ends is gone: they snap on.</summary>
    void GoOnWithout(Ring gone)
    {
        foreach (E_HeadOrEnd side in new[] { E_HeadOrEnd.Head, E_HeadOrEnd.End })
        {
            if (isLeaving || Blocker(side) != gone || !Box(side).GetComponent<DragBox>().isDrag) continue;
            EndContraction();
            if (!Box(side).GetComponent<DragBox>().isDrag) continue;
            GuideAnimationHide(side == E_HeadOrEnd.Head);
            LetGo(side);
        }
    }

    /// <summary>It flashes, and whoever lies on it quivers and shows the end that has to go back.</summary>
    public void ShowWhoLocks()
    {
        Flash(Palette.Get("red"), Palette.Get("grey"));
        foreach ((Ring ring, bool presses) in isLockDic)
        {
            if (!presses) continue;
            ring.isStartSpring = true;
            ring.Flash(Color.white, ring.isLocked ? Palette.Get("grey") : ring.oldColor);
            foreach (Transform box in new[] { ring.dragBoxHead, ring.dragBoxEnd }) box.GetComponent<DragBox>().Call();
        }
        PlayAudios.Instance.PlaySound(PlayAudios.Stretched);
    }

    void Flash(Color from, Color to)
    {
        const float Seconds = 0.6f;
        flash?.Stop();
        flash = Tweens.To(() => 0f, share => skin.material.color = Color.Lerp(from, to, share), 1, Seconds).TiedTo(this);
    }

    public void LockRing()
    {
        if (!isLocked || isLeaving) return;
        Tint(Palette.Get("grey"));
        foreach (Pedestal pin in pins) pin.Lock();
    }

    public void UnLockRing()
    {
        if (isLocked || isLeaving) return;
        Tint(oldColor);
        foreach (Pedestal pin in pins) pin.Free();
    }

    void Tint(Color color)
    {
        flash?.Stop();
        skin.material.color = color;
        foreach (Pedestal pin in pins) pin.Tint(color);
    }

    void Release(Ring pressed)
    {
        if (pressed == null) return;
        pressed.isLockDic[this] = false;
        pressed.UnLockRing();
    }

    /// <summary>An end is back on its pin: whom it pressed on is free again, unless the other end still holds them.</summary>
    void ReleaseBlocker(E_HeadOrEnd side)
    {
        if (!Look(E_HeadOrEnd.Head, out RayHit head, out _) | !Look(E_HeadOrEnd.End, out RayHit tail, out _)) return;
        bool isSame = head.collider == tail.collider;
        if (isSame && !isAtRest) return;
        Ring met = (side == E_HeadOrEnd.Head ? head : tail).collider.GetComponent<Ring>();
        Release(met);
        // Kept: it is the head's blocker that counts here, also for the tail.
        if (met != detectionHeadRing && (isSame || detectionHeadRing != detectionEndRing))
        {
            Release(Blocker(side));
            if (!isSame) Blocker(side) = null;
        }
        // Another band may have come between since: nobody stays locked by a ring that rests.
        if (isAtRest) ReleaseAll();
    }

    void ReleaseAll()
    {
        foreach (Ring ring in All())
            if (ring.isLockDic.GetValueOrDefault(this)) Release(ring);
    }
}
