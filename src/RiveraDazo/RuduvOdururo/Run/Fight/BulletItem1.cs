/*
 * Lets the physics body carry a bullet under gravity and looks for hits with rays. Info launches
 * it, FixedUpdate scans along its path through RayShoot until something has been counted, and
 * OnUpdate retires it by age or depth. A hit sets destroyed, which ends the scanning but not the
 * flight; the object goes back through Retire.
 */
namespace RuduvOdururoEnter;

/// <summary>A bullet that falls as real ones do. No road uses it yet.</summary>
public class BulletItem1 : Pooled_BehaviorUnit
{
    /// <summary>Layers 0 and 3.</summary>
    const int Seen = 9;

    /// <summary>Frames, and a depth below the road.</summary>
    const int Life = 1000, Abyss = -500;

    public int index;
    public Vector3 end;
    public int time1;
    public bool timeGo = true, moveBool = true;
    public Vector3 vForward = Vector3.forward;
    public float MuzzleVelocity = 790;
    public Vector3 initialVelocity;
    public float runningmMagnitude;
    public Vector3 latestPosition;
    public int hitcount;
    public bool ParticleSticky;
    public int Damage = 10;
    public string DamageMethodName = "ApplyDamage", DoHitMethodName = "DoHit";
    public int LifeTime = 3, HitForce = 3000, HitCountMax = 10;
    public bool DestroyWhenHit = true;
    public float RunningRaylength = 40, FirstRaylength = 20, DetectorLength = 2000;
    public string[] IgnoreTag = ["Player"], DestroyerTag = ["scene"];
    public float HitDistance;
    public bool hited, firsthited, destroyed;
    public Vector3 pointShoot, initialPosition, initialDirection;
    public List<Collider> hittedList = new();
    public Body rig;
    public Transform bulletObj;
    public float speedR = 7;
    public Vector3 vz = Vector3.forward, direction;
    public RayHit hit;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }

    /// <summary>
    /// Reads transform.right as the direction of launch, so the bullet must be placed and turned
    /// before this call.
    /// </summary>
    public void Info()
    {
        (rig.isKinematic, rig.useGravity) = (false, true);
        (destroyed, time1, timeGo, moveBool, hitcount) = (false, 0, true, true, 0);
        (initialPosition, initialDirection) = (transform.position, transform.right);
        // Set at each launch, so a speed given to the field beforehand has no effect.
        MuzzleVelocity = 15;
        rig.velocity = initialVelocity = initialDirection * MuzzleVelocity;
    }

    protected override void OnUpdate()
    {
        if (timeGo && ++time1 >= Life) Retire();
        runningmMagnitude = Vector3.Distance(latestPosition, transform.position);
        if (runningmMagnitude == 0) runningmMagnitude = 0.2f;
        if (transform.position.y <= Abyss) Retire();
    }

    void Retire()
    {
        (time1, timeGo) = (0, false);
        // This also lifts y back to 0, above Abyss, so the depth test in the same update does not
        // retire the bullet a second time.
        transform.position = Vector3.zero;
        restore();
    }

    public override void FixedUpdate()
    {
        if (!destroyed) RayShoot(false);
        bulletObj.Rotate(vz * speedR);
    }

    /// <summary>Counts what lies on the way, nearest first.</summary>
    /// <param name="first">From the muzzle on; otherwise over the last step.</param>
    public bool RayShoot(bool first)
    {
        direction = first ? initialDirection : rig.velocity.normalized;
        // At least 2 units are searched: a runningmMagnitude of 0.2 still gives a ray of 2.
        float length = Math.Max(first ? FirstRaylength : runningmMagnitude, 2);
        // The first scan looks forward from the launch point; later ones start one length behind
        // the bullet and end at its present position.
        RayHit[] hits = Physics.RaycastAll(new Ray(first ? initialPosition : transform.position - direction * length, direction), length, Seen);
        var found = new List<casthit>();
        foreach ((int i, RayHit one) in hits.Index())
        {
            // A dot product above 0.5 keeps points less than 60 degrees off the launch direction,
            // as seen from the launch point. Ignored tags and the bullet's own tag are passed
            // over.
            if (one.collider == null || Vector3.Dot((one.point - initialPosition).normalized, initialDirection) <= 0.5f || IgnoreTag.Contains(one.collider.tag) || one.collider.tag == tag) continue;
            hittedList.Add(one.collider);
            found.Add(new casthit { index = i, distance = Vector3.Distance(initialPosition, one.point), name = one.collider.name });
        }
        found.Sort((a, b) => a.distance.CompareTo(b.distance));
        int before = hitcount;
        // Stops at HitCountMax over the whole flight: with 8 counted and 3 found, 2 more are
        // taken.
        foreach (casthit _ in found.Take(HitCountMax - hitcount))
        {
            if (first) firsthited = true;
            else hited = true;
            destroyed = true;
            hitcount++;
        }
        return hitcount > before;
    }

    /// <summary>
    /// A straight line along the launch velocity, without the fall. The nearest thing must itself
    /// be an enemy, and hit is read after the ray has struck.
    /// </summary>
    public bool RayPrediction() => Physics.Raycast(transform.position, initialVelocity.normalized, out hit, DetectorLength, Seen) && hit.collider.tag == "Enemy";
}
