using vusk.MiniGameBase;

namespace FlexyRing;

/// <summary>A stuck end can be pulled back to its pin. Let go before, it snaps back to where it was stuck.</summary>
public partial class Ring
{
    /// <summary>The sound of stretching was heard since the end was let go.</summary>
    public bool isShowAudio;

    /// <summary>The end that goes home by itself: a quick finger was at the pin before the band.</summary>
    E_HeadOrEnd? returning;

    public bool isReturning => returning is not null;

    public void Return(bool isHead) => returning = Side(isHead);

    void GoOnHome()
    {
        const float MetresAStep = 0.02f;
        if (returning is { } side) RingDragDeformUpdate(side == E_HeadOrEnd.Head, -MetresAStep);
    }

    /// <param name="isHead">Which end.</param>
    /// <param name="moveNum">Below 0 it goes outwards, by six times so many metres.</param>
    public void RingDragDeformUpdate(bool isHead, float moveNum)
    {
        const float NearlyHome = 6;
        E_HeadOrEnd side = Side(isHead);
        moveNum *= 6;
        float weight = Current(side) = GetShapeWeight(side, moveNum);
        skin.SetMorph(Morph(side), Math.Clamp(weight, Rest(side), Contracted(side)));
        if (weight <= Contracted(side)) MoveInwards(side, moveNum);
        HearStretching(side, weight);
        if (weight - NearlyHome <= Rest(side))
        {
            RingBehaviourLogic.Instance.ShowGuidAnimation(RingBehaviourLogic.Instance.clickFingerNum);
            if (isHead) ResetHeadPos();
            else ResetEndPos();
            isShowAudio = false;
            returning = null;
            GuideAnimationHide(isHead);
            ReleaseBlocker(side);
        }
        MeshCoverUpdate();
    }

    void HearStretching(E_HeadOrEnd side, float weight)
    {
        if (isShowAudio || weight >= Contracted(side) || (int)(weight - Contracted(side)) < -9) return;
        // Kept: a tail is heard again and again while the head is in this place.
        isShowAudio = side == E_HeadOrEnd.Head || (int)(newBlendShapeValueHead - oldMaxblendShapeValueHead) is not (>= 25 and <= 49);
        PlayAudios.Instance.PlaySound(PlayAudios.Stretched);
    }

    public void ResetHeadPos() => GoHome(E_HeadOrEnd.Head, headPos);
    public void ResetEndPos() => GoHome(E_HeadOrEnd.End, endPos);

    void GoHome(E_HeadOrEnd side, Vector3 rest)
    {
        skin.SetMorph(Morph(side), Rest(side));
        MeshCoverUpdate();
        Transform box = Box(side);
        box.localPosition = rest;
        box.GetComponent<DragBox>().isDrag = false;
        Pin(side).Free();
    }

    public void DragMouseUpUpdate(bool isHead)
    {
        E_HeadOrEnd side = Side(isHead);
        float back = (Contracted(side) - skin.GetMorph(Morph(side))) * GameData.GetRatio;
        if (isHead) dragMoveValueHead = back;
        else dragMoveValueEnd = back;
        skin.SetMorph(Morph(side), GetShapeWeight(side, back));
        MoveInwards(side, back);
        MeshCoverUpdate();
        if (Current(side) < Contracted(side))
        {
            Current(side) = Contracted(side);
            isShowAudio = false;
            isStartSpring = true;
            PlayAudios.Instance.PlaySound(PlayAudios.Snap);
        }
        MiniVibration.PlayPreset(MiniVibration.PresetType.HeavyImpact);
    }
}
