/*
 * Turns each trigger or collision callback, in 3D and 2D alike, into one line of text: own name,
 * verb, name of the other. The lines go in order of the calls to a static list that all instances
 * share, so tests can compare a whole exchange as an array of strings. List and switch outlast a
 * test, so each test has to reset them first.
 */
namespace Engine.Tests.Physics;

/// <summary>Writes down every contact call that it gets.</summary>
public class Teller : Component
{
    public static readonly List<string> log = new();
    /// <summary>
    /// While false, the stay callbacks write nothing, so a lasting contact does not fill the list.
    /// </summary>
    public static bool stays;

    void Tell(string what, Component other) => log.Add(name + " " + what + " " + other.name);

    public override void OnTriggerEnter(Collider other) => Tell("enters", other);
    public override void OnTriggerExit(Collider other) => Tell("leaves", other);
    public override void OnTriggerStay(Collider other) { if (stays) Tell("stays in", other); }
    public override void OnTriggerEnter2D(Collider2D other) => Tell("enters", other);
    public override void OnTriggerExit2D(Collider2D other) => Tell("leaves", other);
    public override void OnTriggerStay2D(Collider2D other) { if (stays) Tell("stays in", other); }
    public override void OnCollisionEnter(Collision c) => Tell("hits", c.collider);
    public override void OnCollisionExit(Collision c) => Tell("parts from", c.collider);
    public override void OnCollisionStay(Collision c) { if (stays) Tell("rests on", c.collider); }
    public override void OnCollisionEnter2D(Collision2D c) => Tell("hits", c.collider);
    public override void OnCollisionExit2D(Collision2D c) => Tell("parts from", c.collider);
    public override void OnCollisionStay2D(Collision2D c) { if (stays) Tell("rests on", c.collider); }
}
