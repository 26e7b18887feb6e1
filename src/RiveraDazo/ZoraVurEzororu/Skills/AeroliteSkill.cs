namespace ZoraVurEzororu;

/// <summary>Stones from the sky.</summary>
public class AeroliteSkill : StrikeSkill
{
    public override void Attack()
    {
        SetVolume();
        base.Attack();
    }
}
