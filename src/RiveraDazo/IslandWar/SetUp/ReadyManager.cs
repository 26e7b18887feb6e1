using RiveraDazo.Kits;
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>The boats before the battle: which are unlocked, who stands in them, and the squad that the finger carries.</summary>
public class ReadyManager : Component
{
    /// <summary>Squads float so high above the boats while they are carried. The view is slanted: higher, and they hang far from the finger.</summary>
    const float CarryHeight = 2;

    /// <summary>Farther than this, squared, a carried squad jumps.</summary>
    const float JumpFrom = 1000;

    /// <summary>From boat to boat. The unlocked ones lie in the middle.</summary>
    const float BoatDistance = 13.5f;

    const float CameraSeconds = 0.5f;

    /// <summary>In which what is carried reaches a finger that stands still.</summary>
    const float FollowSeconds = 0.15f;

    /// <summary>Each boat of the battle has so many places.</summary>
    const int SlotNum = 4;

    static readonly Vector3 outOfSight = new(999, 999, 999);

    public Camera mCamera;
    public Vector3 mReadyCameraPos, mReadyCameraAngle, mEmbattleCameraPos, mEmbattleCameraAngle;
    public EmbattleBoat[] mBoatArr = [];

    SoliderGroup mDragSoliderGroup;

    /// <summary>The carried squad comes from the cards.</summary>
    bool mIsNew;
    Plane mBoatPlane;

    public override void Awake()
    {
        for (int i = 0; i < mBoatArr.Length; i++) mBoatArr[i].Init(i);
        mBoatPlane = new Plane(Vector3.up, mBoatArr[0].transform.position + Vector3.up * CarryHeight);
    }

    public void SetBoatNum(int num)
    {
        for (int i = 0; i < mBoatArr.Length; i++)
        {
            mBoatArr[i].IsUnlock = i < num;
            Vector3 place = mBoatArr[i].transform.position;
            place.x = (i - (num - 1) / 2f) * BoatDistance;
            mBoatArr[i].transform.position = place;
        }
    }

    public void UpdateSelectedSlot(int boatIndex, int slotIndex)
    {
        for (int i = 0; i < mBoatArr.Length; i++) mBoatArr[i].SelectedSlotIndex = i == boatIndex ? slotIndex : -1;
    }

    /// <returns>For each boat that carries somebody the soldiers of its four places, -1 where nobody stands; null when all are empty.</returns>
    public Dictionary<int, int[]> GetBattleSoliderDict()
    {
        var formation = new Dictionary<int, int[]>();
        foreach (EmbattleBoat boat in mBoatArr)
        {
            if (!boat.IsUnlock) continue;
            int[] soldiers = [.. Enumerable.Range(0, SlotNum).Select(i => i < boat.Count ? boat[i].SoliderID : -1)];
            if (soldiers.Any(id => id >= 0)) formation[boat.Index] = soldiers;
        }
        return formation.Count > 0 ? formation : null;
    }

    public void SwitchReadyCamera() => MoveCamera(mReadyCameraPos, mReadyCameraAngle);
    public void SwitchEmbattleCamera() => MoveCamera(mEmbattleCameraPos, mEmbattleCameraAngle).OnEnd(() => InGameUI.Instance.ToNextGuideEvent(EGuideStep.WaitEmbattleView));

    /// <returns>The turning.</returns>
    Tween MoveCamera(Vector3 position, Vector3 angle)
    {
        Tweens.Stop(mCamera.transform);
        mCamera.transform.TweenPosition(position, CameraSeconds);
        return mCamera.transform.TweenRotation(angle, CameraSeconds);
    }

    public Vector2 GetSlotPos(int boatIndex, int slotIndex)
    {
        Vector3 point = mCamera.WorldToScreenPoint(mBoatArr[boatIndex][slotIndex].transform.position);
        return new Vector2(point.x, point.y);
    }

    EmbattleSlot RaycastSlot(Vector2 screenPos) =>
        Physics.Raycast(mCamera.ScreenPointToRay(screenPos), out RayHit hit, layers: MASK_EMBATTLE_SLOT) && hit.collider.TryGetComponent(out EmbattleSlot slot) ? slot : null;

    public bool RaycastSlotInfo(Vector2 screenPos, out int boatIndex, out int slotIndex, out int soliderID)
    {
        boatIndex = slotIndex = soliderID = -1;
        if (!RaycastSlot(screenPos).Exists(out EmbattleSlot slot)) return false;
        (boatIndex, slotIndex, soliderID) = (slot.Boat.Index, slot.Index, slot.SoliderID);
        return true;
    }

    public void AddSolider2Slot(int boatIndex, int slotIndex, int soliderID)
    {
        if (boatIndex < 0 || slotIndex < 0) return;
        EmbattleSlot slot = mBoatArr[boatIndex][slotIndex];
        slot.RemoveSoliderGroup();
        slot.AddSoliderGroup(soliderID);
    }

    /// <returns>Where a new squad goes that is dropped on a place: if somebody stands there, to the boat's next free one. In a full boat it takes his.</returns>
    public int PlaceFor(int boatIndex, int slotIndex)
    {
        EmbattleBoat boat = mBoatArr[boatIndex];
        for (int i = 0; i < boat.Count; i++)
        {
            int next = (slotIndex + i) % boat.Count;
            if (boat[next].SoliderID < 0) return next;
        }
        return slotIndex;
    }

    /// <returns>False when all places are taken.</returns>
    public bool AddSoliderByOrder(int soliderID)
    {
        foreach (EmbattleBoat boat in mBoatArr)
            for (int i = 0; boat.IsUnlock && i < boat.Count; i++)
            {
                if (boat[i].SoliderID >= 0) continue;
                boat[i].AddSoliderGroup(soliderID);
                return true;
            }
        return false;
    }

    public void ClearAllSlot()
    {
        foreach (EmbattleBoat boat in mBoatArr)
            foreach (EmbattleSlot slot in boat.mSlotArr) slot.RemoveSoliderGroup();
    }

    /// <summary>Lifts a squad out of its place, or makes one for a card, not to be seen before the finger has a place for it.</summary>
    public void AddDragSoliderGroup(int boatIndex, int slotIndex, int soliderID)
    {
        Vector3 start = outOfSight;
        mIsNew = boatIndex < 0 || slotIndex < 0;
        if (!mIsNew)
        {
            EmbattleSlot slot = mBoatArr[boatIndex][slotIndex];
            slot.RemoveSoliderGroup();
            start = slot.transform.position;
        }
        Transform first = mBoatArr[0].transform;
        mDragSoliderGroup = SoliderGroup.GetForSetUp(soliderID, transform);
        mDragSoliderGroup.transform.localRotation = first.localRotation * Rotation.Euler(0, 180, 0);
        mDragSoliderGroup.transform.position = start;
        mDragSoliderGroup.transform.localScale = Vector3.one * (EmbattleSlot.SquadScale * first.localScale.x);
    }

    public void RemoveDragSoliderGroup()
    {
        UpdateSelectedSlot(-1, -1);
        if (mDragSoliderGroup == null) return;
        mDragSoliderGroup.OnRecycle();
        mDragSoliderGroup = null;
    }

    /// <returns>Where the card of the carried squad belongs on the screen.</returns>
    public Vector2 RefreshTouchSoliderGroup(Vector2 screenPos)
    {
        if (mDragSoliderGroup == null) return screenPos;
        if (RaycastSlot(screenPos).Exists(out EmbattleSlot slot) && slot.Boat.IsUnlock)
        {
            if (mIsNew) slot = slot.Boat[PlaceFor(slot.Boat.Index, slot.Index)];
            Vector3 above = slot.transform.position;
            above.y = mBoatArr[0].transform.position.y + CarryHeight;
            CarryTo(above);
            UpdateSelectedSlot(slot.Boat.Index, slot.Index);
            return mCamera.GetScreenPoint(above);
        }
        Ray ray = mCamera.ScreenPointToRay(screenPos);
        if (!mBoatPlane.Raycast(ray, out float far)) return screenPos;
        CarryTo(ray.GetPoint(far));
        UpdateSelectedSlot(-1, -1);
        return screenPos;
    }

    void CarryTo(Vector3 target)
    {
        Transform squad = mDragSoliderGroup.transform;
        squad.position = (target - squad.position).sqrMagnitude > JumpFrom ? target : Vector3.Lerp(squad.position, target, FollowShare);
    }

    /// <summary>Of the way to the finger in this frame. A tween that begins anew in each frame would never get under way.</summary>
    public static float FollowShare
    {
        get
        {
            float rest = 1 - MathF.Min(1, Clock.deltaTime / FollowSeconds);
            return 1 - rest * rest;
        }
    }

    public override void OnDestroy()
    {
        if (mCamera != null) Tweens.Stop(mCamera.transform);
    }
}
