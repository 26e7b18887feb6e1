namespace ZoraVurEzororu;

/// <summary>A squad: it marches along its row, stands before what it meets, and strikes as one.</summary>
public class CharacterTeam : Component, ICanAttack, ICanBeAttack
{
    [NotStored] public Profession profession;
    [NotStored] public CharacterAttributes CharacterAttributes;

    /// <summary>Those alive.</summary>
    [NotStored] public List<CharacterBase> CharacterBaseList = new();

    /// <summary>Where they stand.</summary>
    public List<Transform> creatCharacterPos = new();
    [NotStored] public TeamState teamState;
    [NotStored] public YTriggerInterval triggerInterval;
    [NotStored] public ICanBeAttack targetTeam;
    [NotStored] public bool isInCamera;
    public Collider2D selfCollider2D;

    public Action OnDead { get; set; }
    public Transform selfTransform { get; set; }
    public Team teamColor { get; set; }

    /// <summary>Fills one that comes from the pool.</summary>
    public void SetCharacterNumber(Team team, Profession profession, int number) { }

    /// <summary>The same with a single soldier at one of the places.</summary>
    public void CreatOneCharacter(Team team, Profession profession, int posIndex) { }

    public void AllCharacterDie() => ChangeState(TeamState.Dead);
    public void ChangeState(TeamState state) { }
    public void TargetDead() { }
    public void SetColliderActive(bool active) { }
    public void UpdateState() { }
    public void Attack() { }
    public ICanBeAttack GetBeAttacker() => null;
    public ICanBeAttack BeAttack(GameObject attacker, float atk, bool isCounter, bool skillAttack) => null;
    public bool IsDead() => teamState == TeamState.Dead;
}
