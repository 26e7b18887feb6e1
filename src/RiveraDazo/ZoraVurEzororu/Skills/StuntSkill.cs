namespace ZoraVurEzororu;

/// <summary>Squads that set out meanwhile march and strike faster, and keep that.</summary>
public class StuntSkill : TimedSkill
{
    public override void Attack()
    {
        base.Attack();
        Raise(atk);
        EndWith(() => Raise(-atk));
    }

    static void Raise(float by)
    {
        raises.allCharacterAttributesHeighten.AtkInterval -= by;
        raises.allCharacterAttributesHeighten.MoveSpeed += by;
    }
}
