/*
 * Marks a mouse as dead when it touches a dog or a cat, whether the contact has just begun or goes
 * on.
 */
namespace DrawLinesToEscape;

/// <summary>Faster than all others, and dies of them.</summary>
public class Mouse : Animal
{
    protected override string kind => "mouse";

    public Mouse() => speed = new Vector3(8, 0, 0);

    protected override void Meet(Collider2D other)
    {
        if (other.tag is DogTag or CatTag) die = true;
    }

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        base.OnCollisionEnter2D(collision);
        if (die && collision.collider.tag == DeadlyTag) Log.Info("die3");
    }

    public override void OnCollisionStay2D(Collision2D collision) => Meet(collision.collider);

    public override void OnTriggerStay2D(Collider2D other)
    {
        base.OnTriggerStay2D(other);
        // Without its shape the mouse meets nothing more, so this comes after the base handler.
        if (other.tag == GroundTag) shape.enabled = false;
    }
}
