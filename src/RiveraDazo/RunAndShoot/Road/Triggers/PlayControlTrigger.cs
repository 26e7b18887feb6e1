namespace RunAndShootEnter;

/// <summary>From here on he heeds the player.</summary>
public class PlayControlTrigger : HeroTrigger
{
    protected override void Reach() => PlayerController.Instance.SetControllable(true);
}
