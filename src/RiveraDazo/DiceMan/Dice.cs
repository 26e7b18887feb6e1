using System.Collections;

namespace DiceMan;

/// <summary>A side's die: it flies, knocks men over, comes to rest, and lets men out.</summary>
public class Dice : Component
{
    const string Ground = "tag2";
    const int ThrowHits = 3, SpawnEffect = 0, DeathEffect = 1, GroundEffect = 2, GroundSound = 1, SpawnSound = 2, DeathSound = 3;
    const float NormalSize = 1.9f, BigSize = 3;

    /// <summary>How high its middle lies on flat ground, and the lean in degrees that nobody sees.</summary>
    const float LyingHeight = 5.95f, Flat = 4;

    public DiceCamp diceCamp;

    /// <summary>Where it waits between throws.</summary>
    public Transform diceBornPos;

    /// <summary>Set by the water: it lies still there, and nobody comes out.</summary>
    public bool isInWater;

    /// <summary>Of the men that will come out.</summary>
    public CharacterType characterType;
    public bool isInCountArea;
    public CountArea countArea;

    /// <summary>It rests below this speed, and then waits so many seconds.</summary>
    public float diceVelocityValue = 0.5f, diceWaiteTime = 0.8f;

    /// <summary>It is back at its station.</summary>
    public bool isCanShoot;
    public Color countTextColor = Color.white;

    /// <summary>Where it came to rest.</summary>
    public AreaState areaState;

    Transform startParent;
    Body rb;
    bool isFirstFallGround = true;

    /// <summary>A man costs 1, a big one 3. The last one is never spent, so that a throw hits two men at most.</summary>
    int heath = ThrowHits;
    GameObject characterCount;
    RunningTask running;

    static DiceManManager manager => DiceManManager.Instance;

    public override void Start()
    {
        rb = GetComponent<Body>();
        startParent = transform.parent;
        rb.isKinematic = true;
        manager.SpeedUpEvent += OnSpeedUpEvent;
        manager.DiceManGameOver += OnDiceManGameOver;
    }

    public override void OnDestroy()
    {
        Tweens.Stop(transform);
        if (characterCount != null) Tweens.Stop(characterCount.transform);
        manager.SpeedUpEvent -= OnSpeedUpEvent;
        manager.DiceManGameOver -= OnDiceManGameOver;
    }

    public void OnSpeedUpEvent() => (diceVelocityValue, diceWaiteTime) = (0.8f, 0.4f);
    public void OnDiceManGameOver(DiceManGameState diceManGameState) => rb.isKinematic = true;

    /// <summary>Lets it fly, also again from where it lies.</summary>
    public void StartCoroutine_CreateCharacter()
    {
        characterType = CharacterType.Normal;
        // The rival throws his again before it has come back.
        (isInWater, isFirstFallGround, heath) = (false, true, ThrowHits);
        if (transform.parent == startParent) transform.SetParent(startParent.parent);
        StopTask(running);
        if (gameObject.activeInHierarchy) running = StartTask(RollAndCreate());
    }

    IEnumerator RollAndCreate()
    {
        rb.isKinematic = false;
        yield return M_Kit.Frames(0.1f);
        while (!RigidbodyVelocityAndIsInWater()) yield return null;
        yield return M_Kit.Frames(diceWaiteTime);
        if (CheckIsCanCreateCharacter() && !isInWater && DiceFaces.Lying(transform.rotation) is var flat && Rotation.Angle(transform.rotation, flat) > Flat) yield return LieDown(flat);
        if (CheckIsCanCreateCharacter() && !isInWater && manager.diceManGameState == DiceManGameState.Playing)
        {
            int count = GetDiceCountAndSideState();
            CreateCharacter(count, characterType, diceCamp, areaState);
            CountTextEffect(count);
        }
        ResetDice();
    }

    /// <summary>One that leans on men would show another side than the one that counts.</summary>
    IEnumerator LieDown(Rotation flat)
    {
        rb.isKinematic = true;
        transform.TweenRotation(flat.eulerAngles, 0.12f);
        transform.TweenPositionAxis(1, LyingHeight, 0.12f);
        yield return M_Kit.Frames(0.4f);
    }

    public bool RigidbodyVelocityAndIsInWater() => rb.velocity.magnitude < diceVelocityValue || isInWater;

    /// <summary>In the space of its station.</summary>
    public bool CheckIsCanCreateCharacter()
    {
        Vector3 at = transform.localPosition;
        return at.x is > -13 and < 13 && (diceCamp == DiceCamp.Player ? at.z is > 8 and < 54 : at.z is > -54 and < -5);
    }

    public int GetDiceCountAndSideState()
    {
        areaState = transform.position.z > Board.Instance.transform.position.z ? AreaState.AIArea : AreaState.PlayerArea;
        int face = DiceFaces.Top(transform.rotation);
        return isInCountArea ? DiceFaces.Count(face, countArea.countAreaType, countArea.count) : face;
    }

    public void CreateCharacter(int _count, CharacterType _characterType, DiceCamp _diceCamp, AreaState _areaState)
    {
        Vector3 die = transform.position;
        for (int i = 0; i < _count; i++)
        {
            GameObject man = PoolManager.Instance.GetCharacter(_diceCamp);
            man.transform.localScale = Vector3.one * (_characterType == CharacterType.Big ? BigSize : NormalSize);
            float wide = 8 * man.GetComponent<CapsuleCollider>().radius * i, deep = wide / 2;
            man.transform.position = new Vector3(
                Math.Clamp(Chance.Range(die.x - wide, die.x + wide), -11, 11), 4,
                Math.Clamp(_areaState == AreaState.PlayerArea ? die.z - deep : die.z + deep, -9, 36));
            man.GetComponent<CharacterController>().Init(_areaState, _characterType, _diceCamp);
            CharacterManager.Instance.AddCharacterToList(man, _diceCamp, _areaState);
            PoolManager.Instance.GetVFXAndPush(SpawnEffect, man.transform.position);
        }
        manager.PlaySFX(SpawnSound);
    }

    /// <summary>Kept: the label has a plus, whatever area changed the count.</summary>
    public void CountTextEffect(int count)
    {
        GameObject label = characterCount = PoolManager.Instance.GetWorldUICanvas_CountText();
        var text = label.transform.GetChild(0).GetComponent<Label>();
        text.text = "+" + count;
        text.color = countTextColor;
        label.transform.position = transform.position + new Vector3(3, 0, 0);
        label.transform.TweenLocalPositionAxis(1, 7, 0.8f).Ease(Ease.Linear).OnEnd(() => PoolManager.Instance.PushWorldUICanvas_CountText(label));
    }

    public void ResetDice()
    {
        isCanShoot = true;
        transform.SetParent(startParent);
        transform.position = diceBornPos.position;
        rb.isKinematic = true;
        transform.localRotation = Rotation.identity;
        isInWater = isInCountArea = false;
        countArea = null;
        isFirstFallGround = true;
        heath = ThrowHits;
    }

    public override void OnCollisionEnter(Collision touch)
    {
        var man = touch.collider.GetComponentInParent<CharacterController>();
        if (man != null && man.diceCamp != diceCamp && man.characterState != CharacterState.Fall && heath > 1) Hit(man);
        if (!isFirstFallGround || touch.collider.tag != Ground) return;
        isFirstFallGround = false;
        PoolManager.Instance.GetVFXAndPush(GroundEffect, transform.position);
        manager.PlaySFX(GroundSound);
    }

    void Hit(CharacterController man)
    {
        heath -= man.force;
        man.Withdraw();
        Board.Instance.BoardMove();
        PoolManager.Instance.GetVFXAndPush(DeathEffect, man.transform.position);
        PoolManager.Instance.PushCharacter(man.gameObject, man.diceCamp, man.areaState);
        manager.PlaySFX(DeathSound);
    }
}
