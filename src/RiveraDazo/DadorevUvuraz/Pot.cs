namespace DadorevUvurazEnter;

/// <summary>Catches falling bubbles at the bottom of the field.</summary>
public class Pot : Component
{
    public Transform picture;

    public void Swallow()
    {
        Tweens.Stop(picture, jumpToEnd: true);
        picture.PunchScale(new Vector3(0.12f, -0.12f, 0), 0.3f, 5);
    }
}
