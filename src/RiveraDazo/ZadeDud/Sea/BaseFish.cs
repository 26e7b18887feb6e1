/*
 * Moves a fish, gives it the body and number of its stage, and switches its senses on and off.
 * Init must come first: it finds the parts, and InitData builds the first stage from the config
 * row; growth later goes through SetData, which keeps the number. FixedUpdate swims with speed and
 * verticalSpeed as long as the fish is alive, not paused and its physics body is simulated.
 * Withdraw is the common part of the stops for meals, lessons, the duel and the level's end, and
 * SwitchToMove undoes it.
 */
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>A fish of the sea: the player, an enemy, or the boss.</summary>
public partial class BaseFish : Component
{
    static readonly int Open = Animator.Hash("Open"), IsBubble = Animator.Hash("IsBubble");

    /// <summary>Units a second, to the right.</summary>
    const float PlayerSpeed = 3, EnemySpeed = -1;

    /// <summary>The sea's surface and ground, for who swims, and how near an enemy wakes.</summary>
    const float Top = -1, Bottom = -20, Sight = 20;

    /// <summary>Steering that changes by less is not taken.</summary>
    const float LeastSteering = 0.1f;

    /// <summary>How bodies lie over one another: who is about to be eaten lies behind.</summary>
    const int Front = 15, Behind = 14;

    /// <summary>This stage's body hangs lower.</summary>
    const int DeepStage = 7002;

    [NotStored] public CapsuleCollider2D _col;
    [NotStored] public FishType FishType;
    /// <summary>
    /// While isProgressEat is true, a pickup is kept for later. Once isAlive is false, SwitchToMove
    /// no longer revives the fish.
    /// </summary>
    [NotStored] public bool isAlive, isProgressEat;
    public Body2D rig2d;

    /// <summary>Up; from the joystick, or an enemy's drift.</summary>
    [NotStored] public float verticalSpeed;
    /// <summary>
    /// Scales the vertical part only.
    /// </summary>
    public float controlSpeed = 1;

    /// <summary>The number over the fish.</summary>
    public GameObject fightGo;
    [NotStored] public BubbleFightFollow currentfight;
    [NotStored] public FishData _data;
    DetectFish _detectFish;
    DetectItem _detectItem;
    AdsorptionBubble _adsorptionBubble;

    /// <summary>By stage: its body, its mouth, and the swirl before it. Every stage that a fish may reach has a row in each.</summary>
    public UDictionary<int, FishSize> _ColliderSizeDic = new(), _detectBoxSizeDic = new(), effectDic = new();

    /// <summary>Holds the body.</summary>
    public Transform FishPicture;

    /// <summary>How often it has grown, counted from 1.</summary>
    [NotStored] public int level;
    Animator _currentAnimator;
    BoneFigure body;
    [NotStored] public SoundSource bubbleAudio;
    /// <summary>
    /// isPause halts FixedUpdate. isBossProgress forbids growth and keeps late pickup callbacks
    /// from giving the player back to the joystick.
    /// </summary>
    [NotStored] public bool isPause, isBossProgress;
    [NotStored] public float speed;
    ReceiveJoyStick receiver;
    GameObject trail;

    /// <summary>Grows whenever something stops the fish: what wanted to let it swim on before that must not.</summary>
    int stops;

    static BubbleGameMgr referee => (BubbleGameMgr)Managers.referee;

    /// <summary>
    /// The order matters: InitData needs FishType, level, the number's label and the suction box,
    /// and TakeSizes needs the data and the colliders. Player, enemy and boss differ only after
    /// that, and only the player gets a joystick receiver and a bubble sound.
    /// </summary>
    public virtual void Init(int id, FishType type, float StaicVerticalSpeed)
    {
        (isAlive, level, FishType) = (true, 1, type);
        if (type == FishType.Enemy) verticalSpeed = StaicVerticalSpeed;
        currentfight = Copy(fightGo, Managers.ui.gameCanvas.transform).GetComponent<BubbleFightFollow>();
        currentfight.Init(transform);
        _col = GetComponent<CapsuleCollider2D>();
        _adsorptionBubble = GetComponentInChildren<AdsorptionBubble>(true);
        _detectFish = GetComponentInChildren<DetectFish>(true);
        _detectItem = GetComponentInChildren<DetectItem>(true);
        InitData(id);
        Log.Info(name + " id:" + _data.ID);
        // The boss sleeps like the enemies until CheckPlayerDistance wakes it.
        if (type != FishType.Player) EnemyPause();
        TakeSizes();
        if (_detectItem != null)
        {
            Managers.messages.RegisterListener(MessageCenter.BubbleMessageType.DetectItem, HandleItemMsg);
            Managers.messages.RegisterListener(MessageCenter.BubbleMessageType.ItemDone, ItemDone);
        }
        trail = Managers.effects.PlayVfxWithFollow("EF_ZadeDud_07youdongpaopao", transform, transform.position, Rotation.identity);
        speed = type switch { FishType.Player => PlayerSpeed, FishType.Enemy => EnemySpeed, _ => 0 };
        if (type == FishType.Boss) _adsorptionBubble.gameObject.SetActive(false);
        if (type != FishType.Player) return;
        receiver = gameObject.AddComponent<ReceiveJoyStick>();
        receiver.Init();
        bubbleAudio = Managers.sounds.PlayStaticSfx("Bubble_bubble", true);
    }

    /// <summary>
    /// Reads the stage from _data, so it must run after InitData or SetData.
    /// </summary>
    void TakeSizes()
    {
        FishSize size = _ColliderSizeDic[_data.ID], mouth = _detectBoxSizeDic[_data.ID];
        (_col.size, _col.offset) = (size.size, size.offset);
        _detectFish.Init(mouth.size, mouth.offset, FishType == FishType.Player);
        if (_detectItem != null) _detectItem.Init(mouth.size, FishType == FishType.Player);
    }

    public void InitData(int id)
    {
        BubbleConfig row = referee.GetFishDataByID(id);
        _data = new FishData(row.ID, row.BasicFight, row.BasicFight, row.evoluteNum, row.NextID, row.Scale, row.adsorpteRadiation, row.adsorpteOffset);
        InitSuction();
        // Rounded down: a row with 7 and a factor of 1.5 gives 10. The evoluteNum is not scaled.
        // UpdateDisplayFight below then copies the scaled number into the displayed one.
        _data.BasicFight = (int)MathF.Floor(referee.fightMg * _data.BasicFight);
        SetMotion();
        _currentAnimator.SetBool(IsBubble, FishType != FishType.Boss);
        _currentAnimator.Play("Switch");
        UpdateDisplayFight();
    }

    /// <summary>It becomes another stage, and keeps its number.</summary>
    public void SetData(int id)
    {
        BubbleConfig row = referee.GetFishDataByID(id);
        // The old number is read before _data is replaced. It already contains the level's factor,
        // so that is not applied again.
        _data = new FishData(row.ID, _data.BasicFight, _data.currentDisplayFight, row.evoluteNum, row.NextID, row.Scale, row.adsorpteRadiation, row.adsorpteOffset);
        // Brings a new animator, so the flags must be set after it.
        SetMotion();
        _currentAnimator.SetBool(IsBubble, true);
        _currentAnimator.SetBool(Open, false);
        _currentAnimator.Play("Switch");
        InitSuction();
        UpdateDisplayFight();
    }

    /// <summary>
    /// Passes level on, which is why Evolute raises it before calling SetData.
    /// </summary>
    void InitSuction() => _adsorptionBubble.Init(new Vector2(_data.adsorpteRadiation, _data.adsorpteRadiation), level, _data.adsorpteOffset, effectDic[_data.ID]);

    public void SetMotion()
    {
        // There is no body yet on the first call. Each new one starts in front, so a place behind
        // given by SetDisplayLayer is lost with the old body.
        if (body != null) Destroy(body.gameObject);
        body = Managers.skins.GetMecanimById(_data.ID, FishPicture);
        body.transform.localPosition = new Vector3(0, _data.ID == DeepStage ? -6 : -1, 0);
        _currentAnimator = body.GetComponent<Animator>();
        (body.sortingLayerName, body.sortingOrder) = ("Top", Front);
    }

    public void SetDisplayLayer(bool isWaitToEat) => body.sortingOrder = isWaitToEat ? Behind : Front;

    public override void FixedUpdate()
    {
        if (!isAlive || isPause || !rig2d.simulated) return;
        Vector2 place = rig2d.position;
        // Only the way out is barred: at a height of -20.5 a vertical speed of -0.6 becomes 0, but
        // 0.6 still carries the fish back up. The position itself is not clamped, so a step may
        // end slightly outside.
        float up = place.y < Bottom && verticalSpeed < 0 || place.y > Top && verticalSpeed > 0 ? 0 : verticalSpeed;
        rig2d.MoveTo(place + new Vector2(speed, up * controlSpeed) * Clock.deltaTime);
    }

    public virtual void MoveForward() { }

    /// <summary>From the joystick.</summary>
    public void SetVertical(float vert, float hor)
    {
        // From 0.5 a new value of 0.55 is ignored, while 0.7 is taken.
        if (MathF.Abs(verticalSpeed - vert) > LeastSteering) verticalSpeed = vert;
        speed = PlayerSpeed;
    }

    /// <summary>
    /// Lighter than Withdraw: collider and physics stay on, and stops does not count it.
    /// </summary>
    public void EnemyPause()
    {
        isPause = true;
        _adsorptionBubble.gameObject.SetActive(false);
        _detectFish.gameObject.SetActive(false);
    }

    public void EnemyMove()
    {
        isPause = false;
        if (FishType != FishType.Boss) _adsorptionBubble.gameObject.SetActive(true);
        _detectFish.gameObject.SetActive(true);
    }

    /// <summary>An enemy wakes when the player is near.</summary>
    public void CheckPlayerDistance(Vector3 targetPos)
    {
        // Only the distance to the side counts, not the depth.
        if (isAlive && isPause && MathF.Abs(targetPos.x - transform.position.x) < Sight) EnemyMove();
    }

    /// <summary>Nothing touches it, and it eats nobody.</summary>
    void Withdraw()
    {
        // Evolute remembers this count before its zoom. If it was 3 and a meal has made it 4, the
        // end of the zoom does not set the fish moving in the middle of that meal.
        stops++;
        rig2d.simulated = _col.enabled = false;
        _detectFish.gameObject.SetActive(false);
        _adsorptionBubble.SwitchState(true);
        _adsorptionBubble.gameObject.SetActive(false);
        if (bubbleAudio != null) bubbleAudio.Stop();
    }

    public void SwitchToEat()
    {
        isPause = true;
        Withdraw();
        if (receiver != null) receiver.enabled = false;
    }

    /// <summary>
    /// Does not look at isBossProgress: callers that may run late must check it themselves, or the
    /// joystick would steer the player during the duel.
    /// </summary>
    public void SwitchToMove()
    {
        // Eaten in the middle of his own meal.
        if (!isAlive) return;
        isPause = false;
        rig2d.simulated = _col.enabled = true;
        _detectFish.gameObject.SetActive(true);
        _adsorptionBubble.gameObject.SetActive(true);
        _adsorptionBubble.SwitchState(false);
        if (bubbleAudio != null) bubbleAudio.Play();
        if (receiver != null) receiver.enabled = true;
    }

    /// <summary>The level is over.</summary>
    public void Pause()
    {
        if (FishType == FishType.Player) isPause = true;
        Withdraw();
        // Only the player has a receiver, so Pause is for the player alone.
        receiver.isPause = false;
    }

    /// <summary>A lesson waits for the first touch.</summary>
    public void PauseWithTut()
    {
        // Unlike SwitchToEat this leaves the receiver enabled.
        if (FishType == FishType.Player) isPause = true;
        Withdraw();
    }

    /// <summary>
    /// For the player only, as it needs the receiver. FixedUpdate rests because the physics body is
    /// off, and the referee then moves the transform itself.
    /// </summary>
    public void SwitchToBoss()
    {
        Withdraw();
        // Ends a waiting WaitFinishEat. Delayed tweens are not tasks, so their callbacks ask
        // isBossProgress.
        StopTasks();
        _currentAnimator.SetBool(IsBubble, false);
        _currentAnimator.Play("Switch");
        transform.rotation = Rotation.identity;
        isBossProgress = true;
        receiver.enabled = false;
    }

    public void HideFightUI() { if (currentfight != null) currentfight.gameObject.SetActive(false); }
    public void DestroyFightUI() { if (currentfight != null) VorqGame.DestroyVorq(currentfight.gameObject); }

    public void Die()
    {
        isAlive = false;
        DestroyFightUI();
        // The trail is borrowed, so it goes back and is forgotten before the fish is switched off.
        VorqGame.ReturnObject(trail);
        trail = null;
        // The referee's CheckGame takes the boss's death as a win and the player's as a loss;
        // enemies die without a message.
        if (FishType is FishType.Player or FishType.Boss) Managers.messages.SendMessage(GameMessageType.UnitDie, FishType);
        gameObject.SetActive(false);
    }
}
