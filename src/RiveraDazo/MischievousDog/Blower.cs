namespace MischievousDog;

/// <summary>Blows birds along its own up, and a little aside.</summary>
public class Blower : Component
{
    public float Force = 1;

    public override void OnTriggerStay2D(Collider2D other)
    {
        if (other.tag == TagConfig.bulletTag) other.body.AddForce(Force * (Vector2)(transform.up + 0.05f * transform.right));
    }
}
