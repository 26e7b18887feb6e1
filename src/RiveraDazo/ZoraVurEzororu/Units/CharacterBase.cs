namespace ZoraVurEzororu;

/// <summary>A soldier.</summary>
public class CharacterBase : Component, ICanAttack, ICanBeAttack
{
    /// <summary>Names its pool.</summary>
    public Profession profession;
    [NotStored] public CharacterAttributes characterAttributes;
    [NotStored] public State characterState;
    [NotStored] public Animator animator;

    /// <summary>Hears whom a swing is meant for.</summary>
    [NotStored] public Action<ICanBeAttack> onAttack;

    /// <summary>Hears the attacker, the strength of the blow, what it took, and whether it answered another one.</summary>
    [NotStored] public Action<GameObject, float, float, bool> OnBeAttack;
    [NotStored] public bool dieing;
    public GameObject Model_Blue, Model_Red;
    [NotStored] public CharacterTeam characterTeam;
    public GameObject LifebarGameObject;
    public Image lifebarImage;
    [NotStored] public bool becomeTransparenting;
    public Collider2D selfCollider2D;

    /// <summary>Its place in the squad.</summary>
    [NotStored] public int inTeamIndex;

    /// <summary>Shakes under a blow.</summary>
    public Transform model;
    public SpriteRenderer shadow;
    public ParticleSystem TailGas;
    [NotStored] public bool hitting;

    public Action OnDead { get; set; }
    public Transform selfTransform { get; set; }
    public Team teamColor { get; set; }

    /// <summary>A swing is still to be seen.</summary>
    public bool attacking => false;

    public virtual void Attack() { }
    public virtual ICanBeAttack GetBeAttacker() => this;
    public virtual ICanBeAttack BeAttack(GameObject attacker, float atk, bool isCounter, bool skillAttack) => null;
    public virtual bool IsDead() => characterState == State.Dead;

    /// <summary>Readies one that comes from its pool.</summary>
    public void Init(int inTeamIndex) => this.inTeamIndex = inTeamIndex;

    public void SetTeam(Team team) { }
    public void ChangeState(State state) { }
    public void RestoreBloodVolume(float addHp) { }
    public void SetLiftBarActive(bool active) { }
    public void UpdateLiftBarProgress(float rate) { }
    public void SetColliderActive(bool active) { }
    public void Dead() { }
    public void BecomeTransparent() { }
    public void UpdateState() { }
}
