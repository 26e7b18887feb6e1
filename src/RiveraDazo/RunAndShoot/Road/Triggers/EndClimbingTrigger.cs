namespace RunAndShootEnter;

/// <summary>The top of a wall.</summary>
public class EndClimbingTrigger : HeroTrigger
{
    protected override void Reach() => PlayerController.Instance.EndClimbing();
}
