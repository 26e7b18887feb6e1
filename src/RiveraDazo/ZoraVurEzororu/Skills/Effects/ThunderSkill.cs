/*
 * Sets its sounds to the effect volume, then strikes as AreaSkill does.
 */
namespace ZoraVurEzororu;

public class ThunderSkill : AreaSkill
{
    public override void Attack()
    {
        SetVolume();
        base.Attack();
    }
}
