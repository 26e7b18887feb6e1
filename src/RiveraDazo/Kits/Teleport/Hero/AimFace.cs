namespace RiveraDazo.Kits.Teleport;

/// <summary>On the hero: he looks where he is about to throw.</summary>
public class AimFace : Component
{
    /// <summary>Degrees a second, also while time almost stands.</summary>
    const float Pace = 900;

    public TouchRotateUI arrow;
    float wanted = 90;

    public override void Update()
    {
        // A drag straight up turns nobody round.
        if (arrow.isActiveAndEnabled && !arrow.isGuide && MathF.Abs(arrow.direction.x) > 20) wanted = arrow.direction.x > 0 ? 90 : 270;
        // The winner turns to the player.
        if (GameManager.game.isWon) wanted = 180;
        float now = transform.eulerAngles.y;
        if (MathF.Abs(now - wanted) > 0.1f) transform.rotation = Rotation.Euler(0, Maths.MoveTowards(now, wanted, Pace * Clock.unscaledDeltaTime), 0);
    }
}
