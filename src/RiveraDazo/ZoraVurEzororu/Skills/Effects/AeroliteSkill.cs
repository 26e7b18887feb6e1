/*
 * Sets its sounds to the effect volume before the strokes of AreaSkill begin.
 */
namespace ZoraVurEzororu;

public class AeroliteSkill : AreaSkill
{
    public override void Attack()
    {
        SetVolume();
        base.Attack();
    }
}
