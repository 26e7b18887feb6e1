namespace CastleRaid;

/// <summary>The player's kind of pushed figure.</summary>
public class DTAPlayerDogface : DrawThenArmyDogface
{
    protected override void Init() { }

    public override void OnCollisionEnter2D(Collision2D collision) { }
}
