using RiveraDazo.Kits;

namespace ZoraVurEzororu;

/// <summary>A soldier who fights as his profession does.</summary>
public class Character : CharacterBase
{
    [NotStored] public AttackBase attackBase;

    public override void Start()
    {
        attackBase = gameObject.AddCompIfNull<AttackBase>();
        onAttack += target => attackBase.Attack(this, target, characterAttributes.ATK);
        // Nobody runs on when all is over.
        GameManager.Instance.OnGameOver += _ =>
        {
            if (!IsDead()) ChangeState(State.Battle);
        };
    }
}
