namespace DiceMan;

/// <summary>One of the little men: he runs at a rival who stands in his half, or else to the board, and pushes.</summary>
public class CharacterController : Component
{
    const int DeathEffect = 1, DeathSound = 3, TauntChances = 7;
    const float AskAgain = 0.5f;

    /// <summary>Where a bubble's face hangs, in its own space: behind the last row, where it hides nobody.</summary>
    static readonly Vector3 behindOwn = new(0, -6, 14), behindRivals = new(0, 2, -5);

    /// <summary>Metres from the middle within which it stays, beside the numbers of the push, and how many one of its own units has.</summary>
    const float Aside = 6, Unit = 0.24f;

    static readonly int idleAnimHash = Animator.Hash("Idle"), runAnimHash = Animator.Hash("Run"), pullAnimHash = Animator.Hash("Pull"), pushAnimHash = Animator.Hash("Push"),
        victoryBoolAnimHash = Animator.Hash("VictoryBool"), fallAnimHash = Animator.Hash("Fall"), speedAnimHash = Animator.Hash("Speed");

    public CharacterState characterState;
    public AreaState areaState;
    public DiceCamp diceCamp;
    public CharacterType characterType;

    /// <summary>Where he goes or stands: a place at the board, the middle of two, or the man he runs at.</summary>
    public Transform targetTransform;

    /// <summary>What he adds to the push.</summary>
    public int force;
    public GameObject characterTauntText;

    /// <summary>The two places of a big man.</summary>
    public Transform occupyOriginTransform1, occupyOriginTransform2;
    public bool isArriveBoard, isArriveCharacter;

    Animator animator;
    Body rb;
    CapsuleCollider collider;

    /// <summary>His force is part of the push now.</summary>
    bool isCounted;

    /// <summary>Men come back from their pool: whoever runs at one must know him from the next.</summary>
    int life, targetLife;

    static DiceManManager manager => DiceManManager.Instance;
    static PoolManager pools => PoolManager.Instance;

    /// <summary>At the board.</summary>
    public IEnumerable<Transform> places => occupyOriginTransform1 != null ? [occupyOriginTransform1, occupyOriginTransform2] : [transform.parent];

    public override void OnEnable()
    {
        manager.DiceManGameOver += OnDiceManGameOver;
        manager.SpeedUpEvent += OnSpeedUpEvent;
    }

    public override void OnDisable()
    {
        StopListening();
        Forget();
    }

    public override void OnDestroy()
    {
        StopListening();
        Tweens.Stop(transform);
        if (characterTauntText != null) Tweens.Stop(characterTauntText.transform);
    }

    void StopListening()
    {
        manager.DiceManGameOver -= OnDiceManGameOver;
        manager.SpeedUpEvent -= OnSpeedUpEvent;
    }

    void Forget()
    {
        Tweens.Stop(transform);
        (characterState, areaState, diceCamp, characterType) = (default, default, default, default);
        targetTransform = occupyOriginTransform1 = occupyOriginTransform2 = null;
        characterTauntText = null;
        isArriveBoard = isArriveCharacter = isCounted = false;
    }

    public void Init(AreaState _areaState, CharacterType _characterType, DiceCamp _diceCamp)
    {
        life++;
        (areaState, characterType, diceCamp) = (_areaState, _characterType, _diceCamp);
        force = characterType == CharacterType.Big ? 3 : 1;
        rb = GetComponent<Body>();
        animator = GetComponentInChildren<Animator>();
        collider = GetComponent<CapsuleCollider>();
        transform.localRotation = Rotation.identity;
        characterState = CharacterState.Idle;
        animator.SetBool(fallAnimHash, false);
        animator.SetFloat(speedAnimHash, manager.isSpeedUp ? 2 : 1);
        DropBubble();
        Seek();
    }

    void Seek()
    {
        if (manager.diceManGameState != DiceManGameState.Playing) return;
        CharacterController rival = CharacterManager.Instance.GetOtherNearestCharacterPos(diceCamp, this, areaState);
        if (rival != null)
        {
            CharacterToCharacter(rival.transform);
            return;
        }
        Transform place = Board.Instance.GetEmptyPos(transform.position, areaState, this);
        if (place != null) CharacterToBoard(place, areaState, true);
        else this.NewDelay(AskAgain, Seek);
    }

    /// <param name="isNeedAddForce">Clear when he only moves up a row: then he goes on pushing.</param>
    public void CharacterToBoard(Transform _targetTransform, AreaState areaState, bool isNeedAddForce)
    {
        if (characterType == CharacterType.Normal)
        {
            var last = GetComponentInParent<EmptyPos>();
            if (last != null) last.characterController = null;
            _targetTransform.GetComponent<EmptyPos>().characterController = this;
        }
        if (isNeedAddForce) characterState = CharacterState.Run;
        RunTo(_targetTransform, _targetTransform, Vector3.zero, () =>
        {
            isArriveBoard = true;
            CharacterController rival = CharacterManager.Instance.GetOtherNearestCharacterPos(diceCamp, this, areaState);
            if (rival == null)
            {
                Work();
                return;
            }
            FreePlaces();
            TakeForceBack();
            Log.Info("YYYYYYYYYYY");
            CharacterToCharacter(rival.transform);
        });
    }

    void Work()
    {
        bool isOwnHalf = areaState == AreaState.PlayerArea == (diceCamp == DiceCamp.Player);
        characterState = isOwnHalf ? CharacterState.Push : CharacterState.Pull;
        transform.localRotation = Rotation.Euler(0, areaState == AreaState.PlayerArea ? 0 : 180, 0);
        // One who moved up before he had ever arrived has not pushed yet.
        if (!isCounted) AddForce(force);
        isCounted = true;
        Board.Instance.BoardMove();
    }

    void AddForce(int change)
    {
        Board board = Board.Instance;
        switch (diceCamp, areaState)
        {
            case (DiceCamp.Player, AreaState.PlayerArea): board.PlayerArearPushForce += change; break;
            case (DiceCamp.Player, _): board.AIArearPullForce += change; break;
            case (_, AreaState.PlayerArea): board.PlayerArearPullForce += change; break;
            default: board.AIArearPushForce += change; break;
        }
    }

    void TakeForceBack()
    {
        if (isCounted) AddForce(-force);
        isCounted = false;
    }

    public void CharacterToCharacter(Transform _targetTransform)
    {
        characterState = CharacterState.Run;
        var man = _targetTransform.GetComponent<CharacterController>();
        targetLife = man.life;
        Transform place = man.places.First();
        // One without a place at the board stands somewhere in the open.
        Vector3 at = place.GetComponent<EmptyPos>() != null ? Vector3.zero : place.InverseTransformPoint(_targetTransform.position);
        RunTo(_targetTransform, place, at, () =>
        {
            isArriveCharacter = true;
            if (IsThere(man))
            {
                CharacterRemoveTargetCharacter(man);
                Leave();
            }
            else Seek();
        });
    }

    bool IsThere(CharacterController rival) => rival.gameObject.activeInHierarchy && rival.life == targetLife;

    void RunTo(Transform target, Transform place, Vector3 at, Action arrived)
    {
        Tweens.Stop(transform);
        targetTransform = target;
        transform.SetParent(place);
        at.y = transform.localPosition.y;
        Vector3 way = place.TransformPoint(at) - transform.position;
        if (way != Vector3.zero) transform.rotation = Rotation.LookRotation(way);
        rb.freeze |= Freeze.Rotation;
        Tween run = transform.TweenLocalPosition(at, manager.characterMoveSpeed).BySpeed().Ease(Ease.Linear);
        run.OnUpdate(() => { if (target == null) run.Stop(); }).OnEnd(() =>
        {
            rb.isKinematic = true;
            arrived();
        });
    }

    /// <summary>The end of a man whom this one has reached.</summary>
    public void CharacterRemoveTargetCharacter(CharacterController _characterController)
    {
        if (_characterController.characterTauntText != null) Log.Info("BBBBBBBBBBBBBBBB");
        _characterController.Withdraw();
        pools.GetVFXAndPush(DeathEffect, _characterController.transform.position);
        manager.PlaySFX(DeathSound);
        pools.PushCharacter(_characterController.gameObject, _characterController.diceCamp, areaState);
        Board.Instance.BoardMove();
    }

    /// <summary>Gives up all he holds: the man he runs at or his place at the board, his part of the push, and what he was saying.</summary>
    public void Withdraw()
    {
        CharacterController rival = targetTransform == null ? null : targetTransform.GetComponent<CharacterController>();
        if (rival != null)
        {
            if (IsThere(rival))
            {
                CharacterManager.Instance.AddCharacterToList(rival.gameObject, rival.diceCamp, rival.areaState);
                Board.Instance.Keep(rival);
            }
        }
        else
        {
            FreePlaces();
            Board.Instance.NewMoveForward(areaState);
        }
        isArriveBoard = isArriveCharacter = false;
        TakeForceBack();
        DropBubble();
    }

    void FreePlaces()
    {
        foreach (Transform place in places) Board.Instance.SetTransformIsEmpty(place, areaState, false);
        occupyOriginTransform1 = occupyOriginTransform2 = null;
    }

    void DropBubble()
    {
        if (characterTauntText != null) pools.PushWorldUICanvas_CharacterTauntText(characterTauntText);
        characterTauntText = null;
    }

    /// <summary>Back to the pool, without the bubble: the next who comes from there would go on saying it.</summary>
    void Leave()
    {
        DropBubble();
        pools.PushCharacter(gameObject, diceCamp, areaState);
    }

    /// <summary>Into a hole. The water below takes him away.</summary>
    public void FallCharacter()
    {
        if (characterState == CharacterState.Fall) return;
        Tweens.Stop(transform);
        if (characterState == CharacterState.Push) Log.Info("HHHHHH");
        Withdraw();
        transform.SetParent(pools.characterParent);
        transform.TweenPositionAxis(1, -15, 1).Ease(Ease.Linear);
        Board.Instance.BoardMove();
        characterState = CharacterState.Fall;
    }

    public void ResetCharacter()
    {
        if (gameObject.activeSelf) Leave();
        Forget();
    }

    /// <summary>Takes him away without a fight, for tests by hand.</summary>
    public void TestDestroy()
    {
        FreePlaces();
        Board.Instance.NewMoveForward(areaState);
        Leave();
    }

    public override void Update()
    {
        if (characterTauntText != null)
        {
            characterTauntText.transform.eulerAngles = new Vector3(0, 180, 0);
            // It would cover what the player aims at.
            characterTauntText.transform.GetChild(0).gameObject.SetActive(!manager.isPlayerAiming);
        }
        if (animator != null) SwitchAnim();
    }

    public void SwitchAnim()
    {
        if (characterState == CharacterState.Null) return;
        if (characterState == CharacterState.Fall)
        {
            animator.SetBool(fallAnimHash, true);
            return;
        }
        animator.SetBool(idleAnimHash, characterState == CharacterState.Idle);
        animator.SetBool(runAnimHash, characterState == CharacterState.Run);
        animator.SetBool(pushAnimHash, characterState == CharacterState.Push);
        animator.SetBool(pullAnimHash, characterState == CharacterState.Pull);
        animator.SetBool(victoryBoolAnimHash, characterState == CharacterState.Over);
    }

    /// <param name="probability">Of seven.</param>
    public void CharacterTaunt(int probability)
    {
        if (characterState == CharacterState.Fall || characterTauntText != null || Chance.Range(0, TauntChances) <= probability) return;
        GameObject bubble = characterTauntText = pools.GetWorldUICanvas_CharacterTauntText();
        Transform place = bubble.transform;
        place.SetParent(transform);
        place.localScale = Vector3.zero;
        place.eulerAngles = new Vector3(0, 180, 0);
        Vector3 at = transform.position;
        place.position = new Vector3(at.x, collider.bounds.max.y + 1, diceCamp == DiceCamp.AI ? at.z + 1 : at.z);
        // It is turned round, so its own right is the picture's left.
        float inwards = (at.x - Math.Clamp(at.x, -Aside, Aside)) / Unit;
        place.GetChild(0).localPosition = (diceCamp == DiceCamp.AI ? behindRivals : behindOwn) with { x = inwards };
        place.GetChild(0).GetChild(0).GetComponent<Label>().text = TauntText();
        Tween growing = place.TweenScale(characterType == CharacterType.Big ? 0.064f : 0.126f, 0.5f);
        growing.OnUpdate(() => { if (!isActiveAndEnabled && characterTauntText == bubble) growing.Stop(); }).OnEnd(() =>
        {
            if (isActiveAndEnabled) this.NewDelay(2, () => { if (characterTauntText == bubble) DropBubble(); });
        });
    }

    public string TauntText() => DiceManEnter.DiceManCharacterTauntText[Chance.Range(0, DiceManEnter.DiceManCharacterTauntText.Length)];

    public void OnDiceManGameOver(DiceManGameState diceManGameState)
    {
        Tweens.Stop(transform);
        DropBubble();
        if (characterState == CharacterState.Fall)
        {
            gameObject.SetActive(false);
            return;
        }
        DiceCamp winners = diceManGameState switch { DiceManGameState.Win => DiceCamp.Player, DiceManGameState.Fail => DiceCamp.AI, _ => diceCamp };
        if (diceCamp != winners && characterState == CharacterState.Run) gameObject.SetActive(false);
        if (diceManGameState == DiceManGameState.Win && diceCamp == winners) Log.Info(">>>>>>>>>>>>>>>>");
        characterState = CharacterState.Over;
    }

    public void OnSpeedUpEvent()
    {
        if (animator != null) animator.SetFloat(speedAnimHash, 2);
    }
}
