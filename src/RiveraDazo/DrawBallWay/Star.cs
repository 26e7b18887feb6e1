/*
 * Reports to its Stars when a collider tagged Ball enters; Stars.Place sets the field beforehand.
 */
namespace DrawBallWay;

public class Star : Component
{
    internal Stars stars;

    public override void OnTriggerEnter2D(Collider2D other) { if (other.tag == "Ball") stars.Take(this); }
}
