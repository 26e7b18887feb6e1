using static FindToilet.GameDefine;

namespace FindToilet;

/// <summary>He bumps into it and turns around. One object may have several, such as the outer walls of a house.</summary>
public class Obstacle : ObjectBase
{
    Collider2D[] shapes;

    public override void Awake() => shapes = GetComponents<Collider2D>();

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!Meeting.With(other, Meeting.Held) || game.levelStatus is LevelStatus.Ladder or LevelStatus.Stairs) return;
        // A swap may put one at his back: turned by it, he would walk right through it.
        if (shapes.Any(s => s.Overlaps(other) && (s.bounds.center.x - other.bounds.center.x) * walker.dir > 0)) walker.SetNegativeDir();
    }

    /// <summary>Who was set against it during a pause, or comes off a ladder there, would walk through it, and even out of the house.</summary>
    public override void OnTriggerStay2D(Collider2D other) => OnTriggerEnter2D(other);
}
