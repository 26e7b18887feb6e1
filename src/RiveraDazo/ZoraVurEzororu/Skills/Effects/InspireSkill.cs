/*
 * Raises attack and defence by atk through HelpForAWhile, which calls the same action with -atk
 * when the time is up.
 */
namespace ZoraVurEzororu;

/// <summary>All strike harder, and are harder to hurt.</summary>
public class InspireSkill : TimedSkill
{
    public override void Attack()
    {
        base.Attack();
        HelpForAWhile(more =>
        {
            raises.allCharacterAttributesHeighten.ATK += more;
            raises.allCharacterAttributesHeighten.Defense += more;
            // Walks the soldiers anew on each call, so the raise is taken from those present at
            // the end.
            foreach (CharacterBase soldier in ownSoldiers)
            {
                soldier.characterAttributes.ATK += more;
                soldier.characterAttributes.Defense += more;
            }
        });
    }
}
