using RiveraDazo.Kits;
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>The battle: who fights, whom they can reach, the camera around the island, and the taps that send boats.</summary>
public partial class BattleManager : Component
{
    /// <summary>Of the boat's middle before the shore. Its bow reaches that far.</summary>
    const float BeforeShore = 12;

    /// <summary>A boat put on the beach itself would have nowhere to come from.</summary>
    const float ShortestWay = 14;

    /// <summary>Of a boat, with a little water beside it.</summary>
    const float BoatWidth = 17;

    /// <summary>In pixels: a finger that moves less has tapped.</summary>
    const float TapSlack = 10;

    /// <summary>Degrees a second; slower is standing still.</summary>
    const float Still = 0.01f;

    const float GuideDelay = 0.5f;

    /// <summary>Seconds from one blaze to the next; so many of them take a building down.</summary>
    const float BlazeEvery = 0.45f;
    const int Blazes = 9;

    public Camera mCamera;
    public Vector3 mInitPos, mInitRot;

    /// <summary>Of the camera at the start, and after it has come nearer.</summary>
    public float mInitFOV, mStep2FOV;

    /// <summary>Boats sail towards it.</summary>
    public GameObject mIslandGO;

    /// <summary>Flames on a building that nobody defends any more.</summary>
    public GameObject mBlazeRes;

    bool mIsPutBoat;
    readonly List<BattleBoat> mBoatList = new();
    bool mIsTouching;
    Vector3 mTouchPos;
    float mGuidePutBoatTime = -1;
    readonly float mSwipeSpeedMultiplier = 0.1f, mSwipeDecelerationRatio = 2;
    int mCameraTweeningNum;
    bool mIsTouchingForRotate;
    Vector3 mLastRotateTouchPos;
    float mSwipeSpeed;

    /// <summary>The last defender has fallen, and a building was struck.</summary>
    bool mIsBurning;
    float mBlazeTime;

    public Camera Camera => mCamera;

    public void ToStart()
    {
        float adapt = mCamera.GetComponent<CameraAdapter>().AdaptScale;
        StopCamera();
        mIsWatching = false;
        mCamera.transform.SetPose(mInitPos, Rotation.Euler(mInitRot));
        mCamera.fieldOfView = adapt * mInitFOV;
        mCameraTweeningNum++;
        Tweens.Sequence().Wait(0.1f).Append(mCamera.TweenFieldOfView(adapt * mStep2FOV, 1.1f)).OnEnd(CameraArrived).TiedTo(mCamera);
        mIsTouching = mIsTouchingForRotate = false;
        mIsPutBoat = InGameUI.Instance.GetBattleSoliderGroupNum() > 0;
        if (WorldManager.Instance.LevelID <= 3) mGuidePutBoatTime = GuideDelay;
    }

    void CameraArrived() => mCameraTweeningNum--;

    void StopCamera()
    {
        Tweens.Stop(mCamera);
        Tweens.Stop(mCamera.transform);
        mCameraTweeningNum = 0;
    }

    static EGuideStep GuideOf(int level) => level switch { 1 => EGuideStep.PutBoat, 2 => EGuideStep.GuideLevel2, 3 => EGuideStep.GuideRotate, _ => EGuideStep.None };

    public override void Update()
    {
        if (mGuidePutBoatTime > 0 && (mGuidePutBoatTime -= Clock.deltaTime) <= 0) InGameUI.Instance.UpdateGuideStep(GuideOf(WorldManager.Instance.LevelID));
        bool isPressed = Input.GetMouseButtonDown(0) && !InGameUI.Instance.IsOverUI(Input.mousePosition);
        if (mIsPutBoat) UpdateTap(isPressed);
        SpreadAlarm();
        if (mIsBurning && WorldManager.Instance.CurGameState == EGameState.Battle) Burn();
        if (mCameraTweeningNum == 0 && InGameUI.Instance.GuideStep is EGuideStep.None or EGuideStep.GuideRotate) UpdateSwipe(isPressed);
    }

    /// <summary>What nobody defends any more burns down from the next blow on: the battle is decided, and nobody need watch empty houses being struck.</summary>
    internal void OnBuildingStruck()
    {
        if (mIsBurning || HasGuards()) return;
        mIsBurning = true;
        SoundManager.Instance.PlayFireMageAtk();
    }

    void Burn()
    {
        if ((mBlazeTime -= Clock.deltaTime) > 0) return;
        mBlazeTime = BlazeEvery;
        foreach (BuildingBehaviour building in GetCampList(ECampType.Enemy).OfType<BuildingBehaviour>().ToArray())
        {
            PrefabPoolManager.Instance.Recycle(Place(mBlazeRes, building.Position + Vector3.up * (building.mHeadHeight * 0.7f)), 2);
            building.SubHp(building.MaxHp / Blazes + 1);
        }
    }

    void UpdateTap(bool isPressed)
    {
        if (isPressed)
        {
            // A touch that stops the turning view does nothing else.
            if (MathF.Abs(mSwipeSpeed) > Still) mSwipeSpeed = 0;
            else (mIsTouching, mTouchPos) = (true, Input.mousePosition);
        }
        if (!mIsTouching || !Input.GetMouseButtonUp(0)) return;
        mIsTouching = false;
        Vector3 pointer = Input.mousePosition;
        if (!Input.canceled && (pointer - mTouchPos).sqrMagnitude < TapSlack * TapSlack) PutBoat(pointer);
    }

    void PutBoat(Vector3 screenPos)
    {
        if (!Physics.Raycast(mCamera.ScreenPointToRay(screenPos), out RayHit water)) return;
        if (water.gameObject.layer != LAYER_WATER)
        {
            ToastUI.Instance.Toast(Words.Of(27110005));
            return;
        }
        if (!FindBerth(water.point, out Vector3 end, out Vector3 way) || InGameUI.Instance.ToPutBattleBoat() is not { } soldiers) return;

        var boat = PrefabPoolManager.Instance.Get(KEY_BATTLE_BOAT).GetComponent<BattleBoat>();
        boat.transform.SetParent(transform);
        float far = MathF.Max(ShortestWay, Vector3.Distance(mIslandGO.transform.position, water.point) - Vector3.Distance(mIslandGO.transform.position, end));
        boat.transform.SetPose(end - way * far, Rotation.LookRotation(way));
        boat.Berth = end;
        mBoatList.Add(boat);
        boat.InitSoliderList(soldiers);
        boat.StartMove(end);
        SoundManager.Instance.PlayPutBoat();

        if (mBoatList.Count == 1)
        {
            SoundManager.Instance.PlayStartBattle();
            mGuidePutBoatTime = -1;
            InGameUI.Instance.ToNextGuideEvent(GuideOf(WorldManager.Instance.LevelID));
        }
        mIsPutBoat = InGameUI.Instance.GetBattleSoliderGroupNum() > 0;
        if (!mIsPutBoat) MoveCameraToIsland();
    }

    /// <summary>Where a boat from a place at sea runs ashore. If another one lies there, it takes the nearest free beach beside it.</summary>
    bool FindBerth(Vector3 from, out Vector3 end, out Vector3 way)
    {
        Vector3 middle = mIslandGO.transform.position;
        end = way = default;
        for (int i = 0; i < 60; i++)
        {
            // By turns to both sides, three degrees farther each time.
            float turn = (i + 1) / 2 * (i % 2 == 0 ? 3 : -3);
            Vector3 start = middle + Rotation.Euler(0, turn, 0) * (from - middle);
            if (!Physics.Raycast(start, middle - start, out RayHit shore, layers: MASK_ISLAND)) return false;
            way = new Vector3(middle.x - start.x, 0, middle.z - start.z).normalized;
            end = shore.point - way * BeforeShore;
            Vector3 berth = end;
            if (!mBoatList.Exists(b => Vector3.Distance(b.Berth, berth) < BoatWidth)) return true;
        }
        return true;
    }

    void UpdateSwipe(bool isPressed)
    {
        Vector3 pointer = Input.mousePosition;
        if (isPressed) (mIsTouchingForRotate, mLastRotateTouchPos) = (true, pointer);
        if (mIsTouchingForRotate && Input.GetMouseButtonUp(0))
        {
            mIsTouchingForRotate = false;
            if (WorldManager.Instance.LevelID == 3) InGameUI.Instance.ToNextGuideEvent(EGuideStep.GuideRotate);
        }
        else if (mIsTouchingForRotate && Clock.deltaTime > 0)
        {
            mSwipeSpeed = (pointer.x - mLastRotateTouchPos.x) / Clock.deltaTime * mSwipeSpeedMultiplier;
            mLastRotateTouchPos = pointer;
        }
        if (mIsTouchingForRotate) return;
        mSwipeSpeed = Maths.Lerp(mSwipeSpeed, 0, Clock.deltaTime * mSwipeDecelerationRatio);
        if (MathF.Abs(mSwipeSpeed) < Still) mSwipeSpeed = 0;
    }

    public override void LateUpdate()
    {
        if (mSwipeSpeed != 0) mCamera.transform.RotateAround(Vector3.zero, Vector3.up, mSwipeSpeed * Clock.deltaTime);
        if (mIsWatching) WatchFight();
    }

    /// <summary>Puts something from the pool into the battle.</summary>
    public GameObject Place(string key, Vector3 position, Rotation rotation)
    {
        GameObject placed = PrefabPoolManager.Instance.Get(key);
        placed.transform.SetParent(transform);
        placed.transform.SetPose(position, rotation);
        return placed;
    }

    /// <summary>The same for copies of a template that no pool knows: shots and their sparks.</summary>
    public GameObject Place(GameObject template, Vector3 position) => Copy(template, position, Rotation.identity, transform);

    public void ClearAll()
    {
        mSwipeSpeed = 0;
        mGuidePutBoatTime = -1;
        mIsBurning = mIsAlarmed = mIsWatching = false;
        mAlarm = null;
        StopCamera();
        foreach (BattleBoat boat in mBoatList) boat.OnRecycle();
        mBoatList.Clear();
        foreach (IBattleUnit unit in mUnitIDDict.Values) unit.OnRecycle();
        mUnitIDDict.Clear();
        mUnitCampDict.Clear();
        foreach (Transform child in transform)
            if (child != mCamera.transform) Destroy(child.gameObject);
    }

    public override void OnDestroy()
    {
        if (mCamera != null) StopCamera();
    }
}
