namespace DrawPunchEnter;

/// <summary>On a foot: tells the boxer that he has landed.</summary>
public class FeetContact : Component
{
    public APRController APR_Player;

    public override void OnCollisionEnter(Collision collision)
    {
        if (!APR_Player.isJumping && APR_Player.inAir && collision.gameObject.layer == Layers.Number("Water")) APR_Player.PlayerLanded();
    }
}
