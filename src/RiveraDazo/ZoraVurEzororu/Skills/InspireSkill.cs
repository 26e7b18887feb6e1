namespace ZoraVurEzororu;

/// <summary>Soldiers strike harder and stand firmer, those on the field and those who set out meanwhile.</summary>
public class InspireSkill : TimedSkill
{
    public override void Attack()
    {
        base.Attack();
        Raise(atk);
        EndWith(() => Raise(-atk));
    }

    static void Raise(float by)
    {
        raises.allCharacterAttributesHeighten.ATK += by;
        raises.allCharacterAttributesHeighten.Defense += by;
        foreach (CharacterBase one in soldiers)
        {
            one.characterAttributes.ATK += by;
            one.characterAttributes.Defense += by;
        }
    }
}
