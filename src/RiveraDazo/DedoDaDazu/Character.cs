/*
 * Joins a unit's number, its exchangeable model and its moves. Awake picks the first model by the
 * object's name; SetModel puts in another and looks up its animator, AttackBase and coloured parts
 * anew, after which SetTeam has to choose the side again. Attack starts the animation and sound
 * and leaves the effects to the model's AttackBase, while Victory and Fail tell their listeners
 * how the duel went.
 */
namespace DedoDaDazu;

/// <summary>A unit: its number, and a model that other models can take the place of.</summary>
public class Character : Component
{
    static readonly int run = Animator.Hash("Run"), runState = Animator.Hash("RunState"), attackTrigger = Animator.Hash("Attack");

    public PropBase propBase;

    /// <summary>Its first child is what one sees.</summary>
    public Transform model;

    /// <summary>Who swings, and at whom.</summary>
    [NotStored] public Action<Character, Character> OnAttack;
    [NotStored] public Action onVictory, onFail;
    [NotStored] public bool isMelee;

    /// <summary>Parts that only one side wears.</summary>
    [NotStored] public List<Renderer> blueBodys = new(), redBodys = new();
    [NotStored] public Animator animator;
    [NotStored] public Action<int> OnATKChange;
    [NotStored] public AttackBase attackBase;

    public Team teamColor { get; set; }

    /// <summary>
    /// The number itself lives in propBase; setting it also passes it to the text and to
    /// OnATKChange, even when the value is the same.
    /// </summary>
    public int ATK
    {
        get => propBase.atk;
        set
        {
            propBase.atk = value;
            propBase.UpdateATKTtxt(value);
            OnATKChange?.Invoke(value);
        }
    }

    public override void Awake()
    {
        // A name such as Enemy_3(Clone) gives Enemy_3; if the part before the bracket is no
        // PropName, Enum.Parse throws.
        SetModel(Enum.Parse<PropName>(name.Split('(')[0]));
        propBase.atkText.alignment = Alignment.MiddleCenter;
    }

    public override void Start()
    {
        Log.Info("设置字体大小");
        propBase.atkText.fontSize = 52;
        onVictory += Cheer;
    }

    void Cheer() => model.TweenLocalPositionAxis(1, model.localPosition.y + 0.22f, 0.16f).Loop(10, true);

    public void SetModel(PropName characterName)
    {
        // The old model must be gone at once, or the search for renderers below would still find
        // its parts.
        if (model.childCount > 0) DestroyNow(model.GetChild(0).gameObject);
        GameObject made = Copy(DedoDaDazuEnter.allPrefabs.GetPrefab(GandryToolKit.Instance.GetCharacterModelName(characterName)), model);
        animator = made.GetComponentInChildren<Animator>();
        attackBase = made.GetComponentInChildren<AttackBase>();

        blueBodys.Clear();
        redBodys.Clear();
        foreach (Renderer part in GetComponentsInChildren<Renderer>(true))
        {
            // Blue is asked first, so a part whose name holds both words counts as blue; one with
            // neither is left as it is.
            List<Renderer> side = Names(part, "blue", "Blue") ? blueBodys : Names(part, "red", "Red") ? redBodys : null;
            if (side is null) continue;
            // Parts hidden in the template are switched on too, so a new model shows both colours
            // until SetTeam picks a side.
            part.gameObject.SetActive(true);
            side.Add(part);
        }
        // So that the next side is put on in any case.
        teamColor = Team.Null;
        isMelee = name.Contains("Melee");
        UpdateATKTextPos();
    }

    static bool Names(Renderer part, params string[] words) => words.Any(part.name.Contains);

    public void SetTeam(Team team)
    {
        // A destroyed unit compares equal to null, so a late call does nothing, and neither does a
        // repeat of the same side.
        if (this == null || team == teamColor) return;
        teamColor = team;
        if (team != Team.Null)
        {
            foreach (Renderer part in blueBodys) part.gameObject.SetActive(team == Team.Blue);
            foreach (Renderer part in redBodys) part.gameObject.SetActive(team == Team.Red);
            model.localRotation = Rotation.Euler(0, team == Team.Blue ? 180 : 0, 0);
        }
        UpdateATKTextPos();
    }

    public void UpdateATKTextPos()
    {
        // A model without atkShowPos leaves the number where it was.
        if (attackBase != null && attackBase.atkShowPos != null) propBase.atkText.transform.position = attackBase.atkShowPos.position;
    }

    /// <summary>Models are drawn looking left, so the right axis points away from where they look. They turn upright, never on their heads.</summary>
    public void ChangeLookAt(Vector2 lookFor) => model.rotation = Rotation.Euler(0, lookFor.x > 0 ? 180 : 0, 0);

    public void IsMove(bool isMove)
    {
        if (animator == null) animator = GetComponentInChildren<Animator>();
        // Without the file of its figures a level can still be left.
        if (animator != null) animator.SetBool(run, isMove);
    }

    public void SetMoveState(int state) => animator.SetFloat(runState, state);

    /// <summary>
    /// Starts the show only; BattleManager.Decide compares the numbers by itself a second later.
    /// </summary>
    public void Attack(Character target)
    {
        var attack = model.GetComponentInChildren<AttackBase>();
        animator.SetTrigger(attackTrigger);
        GameManager.PlaySound(attack.attackAudio);
        IsMove(false);
        attack.Attack(this, target);
        OnAttack?.Invoke(this, target);
    }

    public void Victory() => onVictory?.Invoke();

    public void Fail()
    {
        // A fade of 0 cuts straight into the Death state; the sprites begin to vanish a second
        // later.
        animator.CrossFade("Death", 0);
        animator.speed = 1.5f;
        propBase.SetATKTextIsShow(false);
        this.Delay(1, BecomeTransparent, false);
        onFail?.Invoke();
    }

    public void BecomeTransparent()
    {
        foreach (SpriteRenderer part in GetComponentsInChildren<SpriteRenderer>()) part.TweenAlpha(0, 1);
    }
}
