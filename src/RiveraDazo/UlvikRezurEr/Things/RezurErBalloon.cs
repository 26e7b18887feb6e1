using RiveraDazo.UlvikRezurEr.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>Something that rises.</summary>
public class RezurErBalloon : VorqMono
{
    /// <summary>Added each frame: at 60 frames a second it carries a mass of about 12.</summary>
    public Vector2 force = new(0, 100);
    public Body2D balloonRig;

    // While the world stands still the pushes would add up, and burst out afterwards.
    public override void Update() { if (Physics2D.running && Clock.deltaTime > 0) balloonRig.AddForce(force); }
}
