/*
 * Ends the level when the ball collides with the plate: the win goes to Game, the prefab's parts
 * appear and the plate wobbles. The trigger side is separate and may run more than once: it puts
 * out the ball's fire and leaves blots where an emitter touches the plate.
 */
namespace BallSmash;

/// <summary>The plate below the last layer: whoever lands on it has won.</summary>
public class FinishLine : Component
{
    /// <summary>Used once.</summary>
    public GameObject m_prefParts;

    public EffectProc m_coreObj;
    public MeshRenderer m_topObj;

    public void SetColor(Color color) => m_topObj.material.color = color;

    public override void OnCollisionEnter(Collision collision)
    {
        GameObject other = collision.collider.gameObject;
        if (other.GetComponent<BallMover>() == null)
        {
            if (other.GetComponent<Inq>() != null) Log.Info("INQ !");
            return;
        }
        // The prefab is also the mark of a first landing. It is cleared below, so later collisions
        // stop here, and without one assigned no win is reported.
        if (m_prefParts == null) return;
        Game.Instance.onFinish();
        Copy(m_prefParts, transform).transform.localPosition = Vector3.zero;
        m_prefParts = null;
        ScaleEffect();
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (other.TryGetComponent(out Ball ball)) ball.SetFireMode(false);
        // A tilt of a degree and a half, for the plate looks up by itself.
        BallMover mover = other.GetComponentInParent<BallMover>();
        if (other.GetComponent<Inq>() != null && mover != null)
            FigurePart.BornInq(other.gameObject, transform, mover, null, new Vector3(1.5707964f, 0, 0));
    }

    /// <summary>The plate wobbles.</summary>
    public void ScaleEffect()
    {
        // A wobble begun during another would take a stretched scale for the resting one. Each
        // step starts at the size where the last ended, and the final factor of 1 brings the plate
        // back to rest.
        if (m_coreObj.HasEffects()) return;
        Vector3 rest = m_coreObj.transform.localScale, from = rest;
        foreach ((float size, float seconds) in new[] { (1.2f, 0.2f), (0.92f, 0.15f), (1.05f, 0.1f), (1, 0.06f) })
        {
            var to = new Vector3(rest.x * size, rest.y, rest.z * size);
            m_coreObj.AddEffect(new FxScale(from, to, seconds, false));
            from = to;
        }
        Game.PlayEffect("ballBrick", transform.position);
    }
}
