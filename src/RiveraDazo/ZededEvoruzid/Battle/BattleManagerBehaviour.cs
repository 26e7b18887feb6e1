namespace ZizedOzoziru.QoppGame;

/// <summary>The battle: it places hero and targets, throws the knives, and knows when all targets are down.</summary>
public partial class BattleManagerBehaviour : Component
{
    /// <summary>Events for the battle's window: what they carry, if anything.</summary>
    /// <remarks>In this order: knives left; 1; whether the battle is won; whether the head was hit; the target's <see cref="TargetItem.staticId"/>.</remarks>
    public static readonly string BulletCountEventName = nameof(BulletCountEventName), ShotOnceEventName = nameof(ShotOnceEventName), BattleResultEventName = nameof(BattleResultEventName),
        BattleHeadShotEventName = nameof(BattleHeadShotEventName), BattleDestroyObjEventName = nameof(BattleDestroyObjEventName),
        BattlePassLevelEventName = nameof(BattlePassLevelEventName), BattleTouchBegin = nameof(BattleTouchBegin), BattleUpdate = nameof(BattleUpdate);

    /// <summary>A knife met somebody who is no target.</summary>
    internal const string FriendHit = nameof(FriendHit);

    public const int MapSize = 35;
    const float WalkLength = 30, RoleScale = 0.8f, WalkSpeed = 10;

    /// <summary>How far a throw reaches.</summary>
    internal const float SightLength = 200;

    static readonly Vector3 rolePlace = new(-0.42f, -1.0679998f, -12.01f);
    static readonly List<PointerHit> underFinger = new();

    bool _bStartBattle;

    /// <summary>Fingers may aim and throw.</summary>
    bool _bCanAim;
    AimManager _aimMgr;

    /// <summary>The hero's hand with the weapon.</summary>
    Transform _weaponTrans;
    Camera _mainCamera;

    /// <summary>Holds hero, camera and targets.</summary>
    Transform _fixedTrans;
    BattlePassLevelBehaviour _passLevelBehaviour;
    BattleRoleBehaviour _roleBehaviour;
    Action<string, object> _battleEventCall;

    /// <summary>Where the present level begins; a walk leads to the next.</summary>
    Vector3 _fixedOffset;

    /// <summary>All targets that were placed, by their layer.</summary>
    readonly Dictionary<int, List<Transform>> _allTargetDic = new();

    /// <summary>Those that still have to fall.</summary>
    readonly List<Transform> _destroyTargetList = new();
    readonly Dictionary<int, List<TargetItem>> _waveTargetDic = new();
    int _curLevel;

    /// <summary>The throw that leaves the hand in a moment.</summary>
    Ray thrownAlong;
    int thrownLevel;
    Tween slowMotion;

    public override void Awake()
    {
        ExUIPackage.LoadPackage("Battle");
        SoundUtil.SetBgVolume(0.1f);
        SoundUtil.SetBGMPath("Audio/bgm");
        SoundUtil.PlayBackground();

        _fixedTrans = transform.Find("FixedPoint");
        _mainCamera = _fixedTrans.Find("Main Camera").GetComponent<Camera>();

        GameObject role = BundleLoader.LoadBattleAndInstantiate("Battle/Role/Lead");
        _roleBehaviour = role.FindOrAdd<BattleRoleBehaviour>();
        role.transform.SetParent(_fixedTrans);
        role.transform.localScale = Vector3.one * RoleScale;
        role.transform.localPosition = rolePlace;

        _passLevelBehaviour = this.FindOrAdd<BattlePassLevelBehaviour>();
        _passLevelBehaviour.Init(_roleBehaviour, _mainCamera.transform, WalkSpeed, OnPassLevelDone);
        _passLevelBehaviour.AddMoveTogether(_fixedTrans.Find("Cube"));
        _passLevelBehaviour.AddMoveTogether(_fixedTrans.Find("Floor"));

        _aimMgr = new AimManager(OnShootEvent, _mainCamera);
    }

    public override void OnDestroy()
    {
        _battleEventCall = null;
        CancelPending();
    }

    public void InitInfo(UiGroup animIpsCom, Action<string, object> callback)
    {
        InitLuaInfo(animIpsCom);
        _battleEventCall = callback;
    }

    public void InitLuaInfo(UiGroup aimTipsCom) => _aimMgr.AimTips = new AimTipsWrapper(aimTipsCom);

    public void StartBattle(int levelId)
    {
        _curLevel = levelId;
        // What the run before was about to tell does not count for this one, and its knives are not in the air any more.
        CancelPending();
        ClearKnives(static _ => true);
        UpdateCurWave();
        UpdateWeapon();
        _aimMgr.ResetAim();
        _roleBehaviour.PlayAni("stand", true);
        ReliveBattle();
    }

    public void StopBattle()
    {
        _passLevelBehaviour.StopPassLevel();
        _bStartBattle = false;
    }

    public bool IsInBattle() => _bStartBattle;
    public void ReliveBattle() => _bStartBattle = _bCanAim = true;

    public void ClearBattle()
    {
        ClearAllTargets();
        _weaponTrans = null;
    }

    void ClearKnives(Func<BulletFlyBehaviour, bool> which)
    {
        foreach (BulletFlyBehaviour knife in GetComponentsInChildren<BulletFlyBehaviour>(true).Where(which)) Destroy(knife.gameObject);
    }

    /// <summary>Nobody has to fall any more.</summary>
    internal void CallOff() => _destroyTargetList.Clear();

    void CancelPending()
    {
        TimerUtils.Remove(OnThrow);
        TimerUtils.Remove(OnKnivesGone);
        TimerUtils.Remove(OnAllDown);
        if (slowMotion is null) return;
        slowMotion.Stop();
        slowMotion = null;
        Clock.timeScale = 1;
    }

    public void UpdateWeapon()
    {
        BattleWeaponItem weapon = BattleDataManager.GetInstance().GetWeaponData();
        if (_weaponTrans != null && !weapon.isNewer) return;
        weapon.isNewer = false;
        _weaponTrans = _roleBehaviour.Weapon;
        _aimMgr.WeaponTrans = _weaponTrans;
    }

    public void OnUpdateSceneRes() { }

    public void CallEvent(string eventName) => CallEvent(eventName, null);
    public void CallEvent(string eventName, object value) => _battleEventCall?.Invoke(eventName, value);

    /// <param name="value2">Kept: goes nowhere.</param>
    public void CallEvent(string eventName, object value, object value2) => CallEvent(eventName, value);

    public void PauseBattle() => All().ForEach(static part => part.Pause());
    public void ResumeBattle() => All().ForEach(static part => part.Resume());

    List<BattleObjectBehaviour> All() => [.. _allTargetDic.Values.SelectMany(static targets => targets).Where(static target => target != null).Select(static target => target.GetComponent<BattleObjectBehaviour>())];

    /// <summary>The hero runs on to the next part of the scene.</summary>
    public void PassLevel()
    {
        if (_weaponTrans != null) _weaponTrans.gameObject.SetActive(false);
        Transform role = _roleBehaviour.transform;
        _fixedOffset += role.forward * WalkLength;
        _passLevelBehaviour.StartPass([role.localPosition + role.forward * WalkLength]);
    }

    void OnPassLevelDone() => CallEvent(BattlePassLevelEventName);

    /// <summary>All things of a name in the ten parts of the scenery.</summary>
    public List<Transform> GetAllObjectsInMap(string nameLine) =>
        [.. Enumerable.Range(1, 10).Select(part => transform.Find("Map_" + part)).Where(static map => map != null)
            .SelectMany(static map => map.GetComponentsInChildren<Transform>(true)).Where(thing => thing.name == nameLine)];

    /// <summary>On the screen of the windows, from its upper left corner; zero when none stands.</summary>
    public Vector2 GetFirstTargetHeadPos()
    {
        if (_destroyTargetList.Count == 0 || !_destroyTargetList[0].Find("Head").Exists(out Transform head)) return Vector2.zero;
        Vector3 at = _mainCamera.WorldToScreenPoint(head.position);
        return UiRoot.Instance.GlobalToLocal(new Vector2(at.x, Screen.height - at.y));
    }

    public override void Update()
    {
        if (!_bStartBattle) return;
        foreach (Touch touch in Input.touches)
        {
            Log.Info("Touches :" + touch.fingerId + "   phase" + touch.phase);
            if (touch.phase == TouchPhase.Began)
            {
                if (IsTaken(touch)) continue;
                CallEvent(BattleTouchBegin);
            }
            _aimMgr.DealTouchEvent(touch.fingerId, touch.position, touch.phase);
        }
        CallEvent(BattleUpdate);
    }

    /// <summary>A button or the like lies under the finger.</summary>
    static bool IsTaken(Touch touch)
    {
        if (EventSystem.current == null || !EventSystem.current.IsPointerOver(touch.fingerId)) return false;
        EventSystem.current.RaycastAll(new PointerEvent { position = touch.position }, underFinger);
        return underFinger.Count > 0 && underFinger[0].gameObject.name != "Panel_Touch";
    }

    public override void LateUpdate()
    {
        if (_bStartBattle && _bCanAim) _aimMgr.UpdateAiming(Clock.deltaTime);
    }
}
