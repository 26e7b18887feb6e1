/*
 * Knocks a box away from whichever part of the player touches it and, two seconds later, leaves
 * smoke in its place and switches it off; sinking to a height of -1 switches it off without smoke.
 */
using System.Collections;

namespace DrawPunchEnter;

/// <summary>A box that the player may punch away. It is gone soon after.</summary>
public class BoxProxy : Component
{
    const float HIDE_HEIGH = -1, Push = 50, GoneSeconds = 2;
    const int PlayerLayer = 13;

    Body rb;

    public override void Awake() => rb = GetComponent<Body>();

    public override void FixedUpdate()
    {
        if (transform.position.y <= HIDE_HEIGH) gameObject.SetActive(false);
    }

    public override void OnCollisionEnter(Collision collision)
    {
        GameObject other = collision.gameObject;
        if (other.layer != PlayerLayer || other.tag is not ("Player" or "CanBeGrabbed" or "Skill")) return;
        Transform parent = other.transform.parent;
        // A part whose direct parent has "cannon" in its name leaves the box alone.
        if (parent != null && parent.name.Contains("cannon")) return;
        // The direction is normalized, so the push has the same strength however far apart the two
        // centres are.
        rb.AddForce((transform.position - other.transform.position).normalized * Push, ForceMode.Impulse);
        StartTask(CoDelayHide());
    }

    IEnumerator CoDelayHide()
    {
        yield return Wait.Seconds(GoneSeconds);
        ParticleMgr.Instance.CreateParticle(ParticleType.Smoke, transform.position);
        gameObject.SetActive(false);
    }
}
