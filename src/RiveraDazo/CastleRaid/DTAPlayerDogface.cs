namespace CastleRaid;

/// <summary>The player's own figure: nothing pushes it, and it answers to no touch.</summary>
public class DTAPlayerDogface : DrawThenArmyDogface
{
    public override void Init() { }

    public override void OnCollisionEnter2D(Collision2D collision) { }
}
