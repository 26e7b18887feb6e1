/*
 * Keeps a man's hit points, drives his animator, and carries the bar and the damage number above
 * his head. InitUI sets the points and builds the display; OnHitEvent then takes damage off and
 * ends in OnDie, in a reaction of his script, or in the clip "hit". OnDie tells the battle
 * manager, and a timer hides the object two seconds later. A throw runs apart from this: PlayHit
 * starts a count that Update ends. A model without a "Head" gets no display, and later calls pass
 * over it.
 */
namespace ZizedOzoziru.QoppGame;

/// <summary>A man of the battle: the hero, or a target with hit points above his head.</summary>
public class BattleRoleBehaviour : BattleObjectBehaviour
{
    /// <summary>
    /// A model without this chain of bones leaves Weapon null.
    /// </summary>
    const string WeaponPath = "Bip001/Bip001 Pelvis/Bip001 Spine/Bip001 Spine1/Bip001 Neck/Bip001 R Clavicle/Bip001 R UpperArm/Bip001 R Forearm/Bip001 R Hand/101";

    /// <summary>
    /// OnDie sets it and nothing here clears it. BattleBornBehaviour reads it through isDead, so
    /// that a late timer does not start a dead man's script.
    /// </summary>
    bool _bDead;
    /// <summary>
    /// Both are 0 until InitUI; a hit before that finds 0 and kills at once.
    /// </summary>
    int _curHp, _maxHp;
    Animator _animator;

    /// <summary>What hangs above his head, if he has one.</summary>
    GameObject _uiGO;
    Slider _hpProgress;
    Transform head;
    readonly List<GameObject> _fontComList = new();

    public Transform Weapon { get; private set; }

    internal bool isDead => _bDead;

    /// <summary>He stands among the targets, and is none.</summary>
    internal bool isFriend => GetComponent<BattleTargetConfig>().Exists(out BattleTargetConfig config) && !config.targetItem.isTarget;

    /// <summary>Or on his way there, in mid-air.</summary>
    internal bool isInTree => _aiBehaviour != null && _aiBehaviour.GetActiveAI() is BattleTreeAI;

    /// <summary>He is throwing.</summary>
    public bool mHit;

    /// <summary>Seconds that a throw takes, and since it began.</summary>
    public float mHitTime = 0.6222f, mElapseTime;

    public override void Awake()
    {
        _animator = this.FindOrAdd<Animator>();
        Weapon = transform.Find(WeaponPath);
    }

    /// <summary>
    /// The points are stored before the first return, so a man without a head part still takes
    /// damage from the right number.
    /// </summary>
    public void InitUI(int curHp, int maxHp)
    {
        (_curHp, _maxHp) = (curHp, maxHp);
        head = transform.Find("Head");
        if (head == null) return;
        _uiGO = BundleLoader.LoadBattleAndInstantiate("Battle/UI/Com_RoleHead");
        if (_uiGO == null)
        {
            Log.Error("can't find ui prefab : Com_RoleHead");
            return;
        }
        _uiGO.transform.SetParent(transform, false);
        FollowHead();
        FaceCamera();
        _hpProgress = _uiGO.transform.Find("Pro_Hp").GetComponent<Slider>();
        _hpProgress.gameObject.SetActive(true);
        // The maximum goes first, so that the value already lies within the bar's range.
        _hpProgress.maxValue = _maxHp;
        _hpProgress.value = _curHp;
        foreach (string name in new[] { "Com_DamageFont1", "Com_DamageFont2" })
        {
            GameObject number = _uiGO.transform.Find(name).gameObject;
            _fontComList.Add(number);
            number.SetActive(false);
        }
    }

    void FaceCamera() => _uiGO.transform.rotation = Rotation.identity;

    /// <summary>
    /// Head and display are both children of this object, so the one's local position serves the
    /// other without conversion; the display hangs one unit higher.
    /// </summary>
    void FollowHead() => _uiGO.transform.localPosition = head.localPosition + Vector3.up;

    /// <summary>His clips carry the head aside and down.</summary>
    public override void LateUpdate()
    {
        if (_uiGO != null) FollowHead();
    }

    public void SetUIVisible(bool isVisible)
    {
        if (_uiGO != null) _uiGO.SetActive(isVisible);
    }

    void HideBar()
    {
        if (_hpProgress != null) _hpProgress.gameObject.SetActive(false);
    }

    /// <summary>
    /// The display is a child and turns with him, so it is set straight again here; a turn made
    /// past this method would leave it askew.
    /// </summary>
    public void SetRotation(Rotation rotation)
    {
        transform.localRotation = rotation;
        if (_uiGO != null) FaceCamera();
    }

    /// <param name="isNow">From its start and at once; otherwise it fades in.</param>
    public void PlayAni(string aniName, bool isNow)
    {
        if (aniName.Length == 0) return;
        if (isNow) _animator.Play(aniName, 0, 0);
        else _animator.CrossFade(aniName, 0.1f);
    }

    public void OnHitEvent(bool bHead, int damage)
    {
        if (_bDead)
        {
            HideBar();
            return;
        }
        // Held between 0 and the maximum: 3 points less 5 damage give 0, not -2.
        _curHp = Math.Clamp(_curHp - damage, 0, _maxHp);
        if (isFriend && BattleMgr != null) BattleMgr.CallEvent(BattleManagerBehaviour.FriendHit);
        if (_hpProgress != null) _hpProgress.value = _curHp;
        // Who falls by one hit needs no number.
        if (_fontComList.Count > 0 && _maxHp > 1 && !isFriend) ShowDamage(_fontComList[0], damage);
        if (_curHp < 1)
        {
            HideBar();
            OnDie(bHead);
        }
        else if (_aiBehaviour != null && _aiBehaviour.GetActiveAI() is { } script) script.ToBeHitted();
        else PlayAni("hit", false);
    }

    static void ShowDamage(GameObject number, int damage)
    {
        number.SetActive(true);
        number.transform.Find("Txt_Damage").GetComponent<Label>().text = damage.ToString();
        var flight = number.GetComponent<ClipPlayer>();
        flight.Stop();
        flight.Play("Ani_Fly1");
    }

    public void OnDie(bool bHead)
    {
        _bDead = true;
        if (_aiBehaviour != null) _aiBehaviour.SetRun(false);
        if (bHead) HideBar();
        PlayAni(bHead ? "die" : "die_com", false);
        // Nobody stays up in a tree or in mid-air.
        if (isInTree) transform.TweenLocalPositionAxis(1, GetComponent<BattleTargetConfig>().targetItem.position.y, 0.5f).Ease(Ease.QuadIn).TiedTo(gameObject);
        if (BattleMgr != null)
        {
            BattleMgr.CallEvent(BattleManagerBehaviour.BattleHeadShotEventName, bHead);
            BattleMgr.OnDestroyEvent(transform);
        }
        TimerUtils.Add(2, 1, OnRemoveSelf);
    }

    public void OnRemoveSelf(object param = null) => gameObject.SetActive(false);

    /// <summary>
    /// Without this, the timer of OnDie could call on an object that is gone.
    /// </summary>
    public override void OnDestroy() => TimerUtils.Remove(OnRemoveSelf);

    /// <summary>The hero throws.</summary>
    public void PlayHit()
    {
        mElapseTime = 0;
        PlayAni("atk", true);
        mHit = true;
    }

    public override void Update()
    {
        if (!mHit) return;
        mElapseTime += Clock.deltaTime;
        // With 0.6222 and frames of 0.02 seconds, the 31st frame gives 0.62 and goes on; the 32nd
        // gives 0.64 and brings back "stand".
        if (mElapseTime <= mHitTime) return;
        PlayAni("stand", true);
        mHit = false;
    }
}
