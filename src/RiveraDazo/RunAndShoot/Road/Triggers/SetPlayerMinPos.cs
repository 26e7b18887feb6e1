namespace RunAndShootEnter;

/// <summary>He steps back no farther than here: behind it is a gap.</summary>
public class SetPlayerMinPos : HeroTrigger
{
    /// <summary>Its own place unless set.</summary>
    public Transform minPosTrans;

    protected override void Reach() => PlayerController.Instance.SetBackOffMinPos((minPosTrans == null ? transform : minPosTrans).position);
}
