/*
 * Sets the volume of its sounds before StrikeSkill starts the hits.
 */
namespace ZoraVurEzororu;

public class ThunderSkill : StrikeSkill
{
    public override void Attack()
    {
        SetVolume();
        base.Attack();
    }
}
