namespace FindToilet;

/// <summary>Wheels that turn on, whoever is between them: the game's status stays.</summary>
public class Cogs : ObjectBase
{
    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!Meeting.With(other, Meeting.Over)) return;
        walker.StopPlay();
        game.csLevel.Fail();
    }
}
