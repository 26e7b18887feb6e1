using vusk.MiniGameBase;

namespace ZorarEve;

/// <summary>Leads the player's fighter by the stick.</summary>
public class PlayerController : Component
{
    /// <summary>Metres a second for a unit of the stick.</summary>
    const float Walking = 0.035f, Diving = 0.049f;

    /// <summary>A stick that is let go comes to rest below this.</summary>
    const float LeastSpeed = 0.05f;

    /// <summary>Seconds. Who has not dived by then does not want to.</summary>
    const float HintTime = 5;

    /// <summary>In units of the stick.</summary>
    Vector3 _moveDir;

    /// <summary>Nothing reads it: the speeds are fixed.</summary>
    public float MoveSpeed;
    Animator _animator;
    int _animSpeedHash;

    /// <summary>A share of the full speed.</summary>
    float _animSpeed;
    [NotStored] public JoyStickPanel joyStickPanel;
    [NotStored] public CharacterFireController characterFireController;
    [NotStored] public Transform model;

    /// <summary>The hint to dive was shown, and shows now.</summary>
    public bool hadTutrolSwimming, TutrolSwimming;

    Body body;

    public override void Awake()
    {
        characterFireController = GetComponent<CharacterFireController>();
        _animSpeedHash = Animator.Hash("Speed");
        _animator = GetComponentInChildren<Animator>(true);
        model = characterFireController.model;
        body = GetComponent<Body>();
    }

    public override void Start()
    {
        PlayerMoveControllerPanel controls = UIManager.Instance.playerMoveControllerPanel;
        joyStickPanel = controls.joyStickPanel.OnJoyStickInput(OnJoyStickInput);
        characterFireController.onDie += OnDie;
        characterFireController.onHit += () =>
        {
            Feel();
            if (!characterFireController.swimming) UIManager.Instance.gamePanel.hurt.Play("HittedEffect", 0, 0);
            if (ZorarEveEnter.Instance.levelId != 2 || hadTutrolSwimming) return;
            hadTutrolSwimming = TutrolSwimming = true;
            controls.tutorialArrowDiveImage.gameObject.SetActive(true);
            controls.tutorialArrowDiveText.gameObject.SetActive(true);
            controls.Delay(HintTime, EndHint);
        };
        characterFireController.enterSwim += () =>
        {
            Feel();
            EndHint();
        };
        characterFireController.exitSwim += Feel;
        GameManager.Instance.OnGameOver += _ => EndHint();
        UIManager.Instance.diePanel.OnPanelHide += characterFireController.Resurrection;
    }

    /// <summary>He has dived, or it is too late for that.</summary>
    void EndHint()
    {
        if (!TutrolSwimming) return;
        TutrolSwimming = false;
        UIManager.Instance.playerMoveControllerPanel.tutorialArrowDiveImage.gameObject.SetActive(false);
    }

    static void Feel() => MiniVibration.PlayPreset(MiniVibration.PresetType.SoftImpact);

    void OnDie()
    {
        joyStickPanel.OnMouseUp(Vector2.zero);
        EndHint();
        GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().Delay(1, () =>
        {
            if (!characterFireController.teamController.bePreempted) UIManager.Instance.diePanel.ShowPanel();
        });
    }

    public void OnJoyStickInput(Vector2 input)
    {
        if (characterFireController.isDie) input = Vector2.zero;
        Vector3 way = Rotation.Euler(0, GameManager.Instance.gameCamera.transform.localEulerAngles.y, 0) * new Vector3(input.x, 0, input.y);
        _moveDir = Vector3.Lerp(_moveDir, way, Clock.deltaTime * 10);
        _animSpeed = _moveDir.magnitude / JoyStickPanel.Radius;
        if (_animator != null) _animator.SetFloat(_animSpeedHash, _animSpeed);
        if (!characterFireController.nearIsHaveEnemy && _moveDir.magnitude > 0.01f) model.rotation = Rotation.Slerp(model.rotation, Rotation.LookRotation(_moveDir), Clock.deltaTime * 10);
        if (_moveDir.magnitude > JoyStickPanel.Radius) _moveDir = _moveDir.normalized * JoyStickPanel.Radius;
    }

    public override void FixedUpdate()
    {
        bool walks = _animSpeed > LeastSpeed && !GameManager.Instance.IsPauseGame();
        Vector3 speed = walks ? _moveDir * (characterFireController.swimming ? Diving : Walking) : Vector3.zero;
        // By its speed, so that walls stop it where they stand; it still falls.
        body.velocity = new Vector3(speed.x, body.velocity.y, speed.z);
    }
}
