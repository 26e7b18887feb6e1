/*
 * Each frame Update goes by mTouchSoliderID: below 0 it waits for Press, otherwise it calls Hold
 * until Release drops the squad and EndDrag resets the state. ReadyManager owns the places and the
 * carried squad, InGameUI the cards; this code moves soldier ids between the two. Over the cards
 * only the drag card is shown, elsewhere the squad as well.
 */
using RiveraDazo.Kits;
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>The finger that fills boats: from a card into a place, from one place to another, and back onto the cards.</summary>
public class EmbattleInput : Component
{
    /// <summary>Pixels by which the card stands above the carried squad.</summary>
    const float CardHeight = 150;

    /// <summary>Seconds; a shorter touch is a tap.</summary>
    const float TapTime = 0.2f;

    /// <summary>Names reach so far to both sides.</summary>
    const float HalfName = 110;

    public SoliderCardUI mDragCardUI;
    public CanvasGroup mDragCardNameGroup;
    public Label mDragCardNameTxt;

    /// <summary>
    /// All are -1 when idle. In a drag either mCardUIIndex is set, or mBoatIndex and mSlotIndex
    /// are: that tells where the squad came from and where it returns to.
    /// </summary>
    int mTouchSoliderID = -1, mCardUIIndex = -1, mBoatIndex = -1, mSlotIndex = -1;
    bool mIsOverUI;
    float mTouchDownTime;

    /// <summary>The card that is being carried away, or -1.</summary>
    public int CardUIIndex => mCardUIIndex;

    static ReadyManager Ready => WorldManager.Instance.ReadyMgr;
    static InGameUI Panel => InGameUI.Instance;

    public override void Update()
    {
        Vector2 pointer = Input.mousePosition;
        if (mTouchSoliderID < 0)
        {
            if (Input.GetMouseButtonDown(0)) Press(pointer);
        }
        else if (Input.GetMouseButtonUp(0)) Release(pointer);
        else Hold(pointer);
    }

    void Press(Vector2 pointer)
    {
        // It covers boats and cards.
        if (SoliderInfoUI.Instance.IsVisible) return;
        if (Ready.RaycastSlotInfo(pointer, out int boat, out int slot, out int soldier))
        {
            // Squads already in boats stay put during the guide, and an empty place has nothing to
            // lift.
            if (Panel.GuideStep != EGuideStep.None || soldier < 0) return;
            (mTouchSoliderID, mBoatIndex, mSlotIndex, mIsOverUI) = (soldier, boat, slot, false);
            // This empties the place, so the stored indices are then the only way back.
            Ready.AddDragSoliderGroup(boat, slot, soldier);
            RefreshDragCardInfo(AboveSquad(pointer));
        }
        else if (Panel.RaycastCardInfo(pointer, out int card, out soldier))
        {
            if (!Panel.CheckEnergyEnough(soldier))
            {
                ToastUI.Instance.Toast(Words.Of(27110406));
                return;
            }
            (mTouchDownTime, mCardUIIndex, mTouchSoliderID, mIsOverUI) = (Clock.time, card, soldier, true);
            RefreshDragCardInfo(pointer);
            Panel.OnTouchCardUIIndex(card);
        }
        else
        {
            Panel.RepeatGuide();
            return;
        }
        SoundManager.Instance.PlayDragSolider();
    }

    /// <summary>
    /// Also moves the carried squad, so it has to exist before this is called.
    /// </summary>
    Vector2 AboveSquad(Vector2 pointer) => Ready.RefreshTouchSoliderGroup(pointer) + new Vector2(0, CardHeight);

    void Hold(Vector2 pointer)
    {
        bool isOverUI = Panel.IsOverCardUIZone(pointer);
        // Acts only on crossing the border, as each AddDragSoliderGroup makes another squad.
        if (isOverUI != mIsOverUI)
        {
            mIsOverUI = isOverUI;
            if (isOverUI) Ready.RemoveDragSoliderGroup();
            else Ready.AddDragSoliderGroup(mBoatIndex, mSlotIndex, mTouchSoliderID);
        }
        RefreshDragCardInfo(isOverUI ? pointer : AboveSquad(pointer));
    }

    void Release(Vector2 pointer)
    {
        Ready.RemoveDragSoliderGroup();
        // A cancelled touch goes back wherever the finger is.
        if (Input.canceled) PutBack();
        else if (Panel.IsOverCardUIZone(pointer)) DropOnCards(pointer);
        else if (Ready.RaycastSlotInfo(pointer, out int boat, out int slot, out int other)) DropOnSlot(boat, slot, other);
        else PutBack();
        EndDrag(pointer);
    }

    void DropOnCards(Vector2 pointer)
    {
        // A squad from a boat becomes a card again. One from a card still has its card, so only a
        // quick tap on that same card does anything: it fills the first free place, and the card
        // goes only if there was one.
        if (mCardUIIndex < 0) Panel.AddSoliderID(mTouchSoliderID);
        else if (Clock.time - mTouchDownTime < TapTime && Panel.GuideStep == EGuideStep.None
            && Panel.RaycastCardInfo(pointer, out int card, out int soldier) && card == mCardUIIndex && soldier == mTouchSoliderID
            && Ready.AddSoliderByOrder(soldier)) Panel.RemoveSoliderIDByIndex(card);
    }

    void DropOnSlot(int boat, int slot, int other)
    {
        if (mCardUIIndex >= 0)
        {
            Panel.RemoveSoliderIDByIndex(mCardUIIndex);
            // The squad may land beside the finger: in a boat of four with 2 and 3 taken and 0
            // free, a drop on 2 ends in 0. The occupant is therefore read anew.
            slot = Ready.PlaceFor(boat, slot);
            other = Ready.mBoatArr[boat][slot].SoliderID;
        }
        Ready.AddSolider2Slot(boat, slot, mTouchSoliderID);
        if (Panel.GuideStep is EGuideStep.Drag1 or EGuideStep.Drag2) Panel.ToNextGuideEvent(Panel.GuideStep);
        if (other >= 0)
        {
            // Whoever was displaced becomes a card if the newcomer was one; otherwise the two
            // squads swap places.
            if (mCardUIIndex >= 0) Panel.AddSoliderID(other);
            else Ready.AddSolider2Slot(mBoatIndex, mSlotIndex, other);
        }
        SoundManager.Instance.PlayDragSolider();
    }

    /// <summary>
    /// For a squad from a card both indices are -1 and nothing happens, as its card was never
    /// removed.
    /// </summary>
    void PutBack() => Ready.AddSolider2Slot(mBoatIndex, mSlotIndex, mTouchSoliderID);

    void EndDrag(Vector2 pointer)
    {
        // Reset first, since RefreshDragCardInfo hides the card only when nobody is carried.
        mTouchSoliderID = mCardUIIndex = mBoatIndex = mSlotIndex = -1;
        RefreshDragCardInfo(pointer);
        Panel.OnTouchCardUIIndex(-1);
    }

    void RefreshDragCardInfo(Vector2 screenPos)
    {
        bool isCarried = mTouchSoliderID >= 0;
        mDragCardNameGroup.alpha = isCarried && !mIsOverUI ? 1 : 0;
        var card = (Rectangle)mDragCardUI.transform;
        if (!isCarried)
        {
            mDragCardUI.IsVisible = false;
            return;
        }
        ((Rectangle)card.parent).ScreenToLocal(screenPos, Panel.UICamera, out Vector2 local);
        // The first frame jumps to the finger; later ones glide, or the card would slide in from
        // where the last drag ended.
        card.localPosition = mDragCardUI.IsVisible ? Vector3.Lerp(card.localPosition, local, ReadyManager.FollowShare) : local;
        KeepNameInSight(card);
        // Past here runs once per drag, as EndDrag hides the card again.
        if (mDragCardUI.IsVisible) return;
        mDragCardUI.IsVisible = true;
        mDragCardUI.InitByID(mTouchSoliderID);
        mDragCardNameTxt.text = Words.Of(SoldiresStatic.Find(mTouchSoliderID).m_nameId);
    }

    void KeepNameInSight(Rectangle card)
    {
        float free = ((Rectangle)card.parent).rect.width / 2 - HalfName;
        Transform name = mDragCardNameGroup.transform;
        // With a parent 1000 wide, free is 390: a card at 450 gets its name shifted by -60, one at
        // 200 by 0.
        name.localPosition = new Vector3(Math.Clamp(card.localPosition.x, -free, free) - card.localPosition.x, name.localPosition.y, 0);
    }

    /// <summary>The phase ends while a squad is being carried. If it has not ended, the whole game closes, and nothing is put anywhere.</summary>
    public override void OnDisable()
    {
        if (mTouchSoliderID < 0 || WorldManager.Instance == null || WorldManager.Instance.CurGameState is EGameState.Embattle or EGameState.Over) return;
        Ready.RemoveDragSoliderGroup();
        // The formation is read from the places, so a squad left in the air would be missing from
        // it.
        PutBack();
        EndDrag(Input.mousePosition);
    }
}
