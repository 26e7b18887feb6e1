namespace DrawBreak;

/// <summary>Hangs over the road, and lets go in time to meet the cart that comes.</summary>
public class Coconut : Component
{
    const float LaneWidth = 1;

    /// <summary>Metres down to a rider's head.</summary>
    public float drop = 4;

    Body rig;

    public override void Start() => rig = GetComponent<Body>();

    /// <summary>What lies on the road hurts nobody any more.</summary>
    public override void OnCollisionEnter(Collision collision)
    {
        if (collision.collider.tag == "tag1" && GetComponentInChildren<DeadPlane>().Exists(out DeadPlane hard)) hard.gameObject.SetActive(false);
    }

    public override void FixedUpdate()
    {
        if (!rig.isKinematic) return;
        GameManager race = GameManager.instance;
        float seconds = MathF.Sqrt(2 * drop / -Physics.gravity.y);
        rig.isKinematic = !Meets(race.charactor, seconds) && !Meets(race.enemy, seconds);
    }

    bool Meets(CharactorCtrl cart, float seconds)
    {
        Vector3 seat = cart.chairPlayer.position, here = transform.position;
        float speed = cart.chairPlayer.GetComponent<Body>().velocity.z;
        return speed > 1 && MathF.Abs(seat.x - here.x) < LaneWidth && here.z - seat.z < speed * seconds;
    }
}
