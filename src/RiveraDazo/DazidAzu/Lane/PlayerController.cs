using System.Collections;

namespace DazidAzu;

/// <summary>A runner, the player's or the rival: his size makes him fast or strong. He runs backwards, as his object looks.</summary>
public partial class PlayerController : Component
{
    /// <summary>Centre of the small ball that feels the ground.</summary>
    public Transform GroundCheck;

    /// <summary>What counts as ground. Bridges don't.</summary>
    public LayerMask layerMask;
    public float Gravity = -9.8f;

    /// <summary>At the biggest and at the smallest size.</summary>
    public float SpeedMin = 2, SpeedMax = 20;

    /// <summary>On spikes, and a factor in water.</summary>
    public float SpeedDiCi = 3, SpeedWaterSlow = 0.3f;

    /// <summary>Seconds that a speed pad lasts.</summary>
    public float SpeedUpDur = 2;

    public GameObject PlayerBody;

    /// <summary>His figure, and its least height in metres: the tiniest is drawn taller than he is, or nobody would see him.</summary>
    public Transform figure;
    public float leastHeight = 0.4f;

    /// <summary>The player's skins, and the rival's.</summary>
    public Material[] PlayerMats = [];
    public Material MatAi;
    public SkinnedMeshRenderer PlayerMeshRender;

    /// <summary>Only its y is used.</summary>
    [NotStored] public Vector3 Velocity;

    internal const float Biggest = _scaleMax;

    const float _scaleMin = 0.1f, _scaleMax = 5, _stepOffsetMin = 0.1f, _stepOffsetMax = 0.4f;

    /// <summary>Its surface.</summary>
    const float Sea = -62;

    /// <summary>Falling below it loses.</summary>
    float _deathPosy = -60;

    DazidAzuMgr _smMgr;
    CharacterController characterController;
    CapsuleCollider capsule;
    PlayerAniCom _comAniPlayerBody;
    MaterialBlock _mpb;
    float middle;

    /// <summary>Of what one sees of him, in metres.</summary>
    public float height { get; private set; }

    float _sliderValue, _moveSpeed = 10, _speedUpTime, _realSpeed, _startPosx, _jumpHeight = 3;

    /// <summary>Where a small runner floats.</summary>
    float _waterLevel = 0.03f;
    bool _isGround, _isOnDiCi, _water, _isDoor, _isBridge, _isBridgeDrop, _isJump;
    Transform _tfBridge;
    RunningTask bridgeTask;
    Vector3 _lastPos;
    DateTime _lastSpeedTime;

    public void Init(DazidAzuMgr s) => (_smMgr, _startPosx, _deathPosy) = (s, transform.position.x, -60);

    public override void Awake()
    {
        characterController = GetComponent<CharacterController>();
        capsule = GetComponent<CapsuleCollider>();
        middle = capsule.center.y;
        _comAniPlayerBody = PlayerBody.GetComponent<PlayerAniCom>();
        _mpb = new MaterialBlock();
        _lastPos = transform.position;
        _lastSpeedTime = _zhuDangEnter = _louTiBlockEnterTime = Clock.utcNow;
    }

    static GameState gameState => LevelMgr.Instance == null ? GameState.Default : LevelMgr.Instance.GetGameState();

    public void JoystickValueChange(float value)
    {
        _sliderValue = value = Maths.Clamp01(value);
        float scale = Math.Clamp(_scaleMin + value * (_scaleMax - _scaleMin), _scaleMin, _scaleMax);
        float low = value < 0.016f ? (1 - value) * -0.38f : 0;
        PlayerBody.transform.localPosition = new Vector3(0, low, 0);
        // His capsule goes down with the model, or he would stand in the ground up to his knees.
        if (capsule.center.y != middle + low) capsule.center = new Vector3(0, middle + low, 0);
        PlayerMeshRender.GetBlock(_mpb);
        _mpb.SetFloat("_OutlineWidth", value * 0.7f + 0.3f);
        PlayerMeshRender.SetBlock(_mpb);
        GenSpeed();
        transform.localScale = Vector3.one * scale;
        height = MathF.Sqrt(4 * scale * scale + leastHeight * leastHeight);
        float larger = height / (2 * scale);
        figure.localScale = Vector3.one * larger;
        // A step back, or a figure that is larger than its capsule would stand in the walls.
        figure.localPosition = new Vector3(0, 0, larger - 1);
        characterController.stepHeight = _stepOffsetMin + value * (_stepOffsetMax - _stepOffsetMin);
    }

    public void GenSpeed()
    {
        float speed = Math.Clamp(SpeedMin + (1 - _sliderValue) * (SpeedMax - SpeedMin), SpeedMin, SpeedMax);
        if (_speedUpTime > 0) speed *= 3;
        if (_isOnDiCi && _sliderValue > 0.07f) speed = SpeedDiCi;
        else if (_water) speed *= SpeedWaterSlow;
        else if (_isDoor) speed = _sliderValue + 1;
        _moveSpeed = speed;
    }

    public override void Update()
    {
        _speedUpTime -= Clock.deltaTime;
        if (_speedUpTime < 0)
        {
            _speedUpTime = 0;
            GenSpeed();
        }

        _isGround = Physics.Overlap(Probe.Sphere(GroundCheck.position, 0.05f), layers: layerMask, triggers: false).Length > 0;
        if (_isGround)
        {
            Velocity.y = 0;
            if (_isBridgeDrop || _comAniPlayerBody.IsPlaying(PlayerAniTrigger.Idle2)) SetBridgeDrop();
        }

        if (_isJump) Velocity.y = MathF.Sqrt(Gravity * -2 * _jumpHeight / (2 * _sliderValue + 1));
        _isJump = false;

        if (gameState == GameState.Running) Forward();
        Fall();

        Vector3 place = transform.position;
        // The view follows the fallen, and the tiny would lie on the ground of the sea.
        float lowest = gameState == GameState.Complete ? Sea - height * 0.4f : place.y;
        if (place.x != _startPosx || place.y < lowest) transform.position = new Vector3(_startPosx, MathF.Max(place.y, lowest), place.z);
        if (gameState != GameState.Running) return;
        MeasureSpeed();
        if (transform.position.y > _deathPosy) return;
        _smMgr.Failed(GameEnter.Instance.fallen);
        PlayPlayerAni(PlayerAniTrigger.Run);
    }

    void Forward()
    {
        if (_isBridge && !_isGround)
        {
            if (_sliderValue > 0.3f)
            {
                _isBridgeDrop = true;
                // Who shrinks in time still has to get off: what has begun to give way goes on.
                if (bridgeTask is not { isDone: false })
                {
                    bridgeTask = StartTask(BridgeDropDown());
                    if (_tfBridge.parent.GetComponent<BridgePlanks>().Exists(out BridgePlanks planks)) planks.Creak();
                }
                PlayPlayerAni(PlayerAniTrigger.Idle2);
                return;
            }
            if (_isBridgeDrop) SetBridgeDrop();
        }
        characterController.Move(-transform.forward * (_moveSpeed * Clock.deltaTime));
    }

    void Fall()
    {
        if (_water && _sliderValue <= 0.2f)
        {
            if (transform.position.y > _waterLevel) return;
            Velocity.y = 0;
            characterController.Move(new Vector3(0, 3 * Clock.deltaTime, 0));
            return;
        }
        Velocity.y += Gravity * Clock.deltaTime;
        characterController.Move(Velocity * Clock.deltaTime);
    }

    void MeasureSpeed()
    {
        double seconds = (Clock.utcNow - _lastSpeedTime).TotalSeconds;
        if (seconds < 0.1) return;
        _realSpeed = (float)Math.Abs((transform.position.z - _lastPos.z) / seconds);
        if (!_isBridgeDrop) PlayPlayerAni(_realSpeed >= 10 ? PlayerAniTrigger.Run : PlayerAniTrigger.Walk);
        (_lastPos, _lastSpeedTime) = (transform.position, Clock.utcNow);
    }

    /// <summary>The bridge no longer gives way.</summary>
    void SetBridgeDrop()
    {
        _isBridgeDrop = false;
        PlayPlayerAni(PlayerAniTrigger.Run);
    }

    IEnumerator BridgeDropDown()
    {
        yield return Wait.Seconds(1.5f);
        if (_tfBridge == null) yield break;
        _tfBridge.parent.GetComponent<BoxCollider>().isTrigger = true;
        // There is no bridge any more. Otherwise a giant with one foot on the road would stand before the hole for ever.
        _tfBridge.gameObject.SetActive(false);
        (_isBridge, _tfBridge) = (false, null);
    }

    public void UpdateSkin(int skin)
    {
        if (skin >= 0 && skin < PlayerMats.Length) PlayerMeshRender.sharedMaterial = PlayerMats[skin];
    }

    public void SetAiMat() => PlayerMeshRender.sharedMaterial = MatAi;
    public void PlayPlayerAni(PlayerAniTrigger ani) => _comAniPlayerBody.PlayerAni(ani);

    /// <summary>He turns round to whoever won with him.</summary>
    public void Cheer()
    {
        _comAniPlayerBody.Cheer();
        PlayerBody.transform.TweenLocalRotation(new Vector3(0, 180, 0), 0.3f);
    }

    public bool GetIsWater() => _water;

    /// <summary>He is there.</summary>
    public void Complete()
    {
        _smMgr.Succ();
        PlayerBody.transform.localPosition = Vector3.zero;
    }
}
