namespace vusk.DidoVizAze;

/// <summary>Sends the beaten boss flying.</summary>
public class BossCtrl : Component
{
    static readonly Vector3 flight = new(0, 0, 50);
    const float Height = 5;

    public void AddForceToBoss()
    {
        Vector3 velocity = findInitialVelocity(transform.position, transform.position + flight, Height, 0);
        Log.Error(velocity);
        foreach (Body body in GetComponentsInChildren<Body>())
        {
            body.isKinematic = false;
            body.AddForce(velocity, ForceMode.VelocityChange);
        }
    }

    /// <summary>The speed with which something flies from one place to another.</summary>
    /// <param name="maxHeightOffset">How far the top of its way lies above the end.</param>
    /// <param name="rangeOffset">How much farther it is to fly.</param>
    public Vector3 findInitialVelocity(Vector3 startPosition, Vector3 finalPosition, float maxHeightOffset, float rangeOffset)
    {
        float pull = -Physics.gravity.y, top = Math.Max(finalPosition.y + maxHeightOffset, startPosition.y);
        Vector3 way = finalPosition - startPosition;
        way.y = 0;
        float rise = Fall(top - startPosition.y, pull), fall = Fall(top - finalPosition.y, pull);
        Vector3 velocity = way.normalized * ((way.magnitude + rangeOffset) / (rise + fall));
        velocity.y = rise * pull;
        return velocity;
    }

    /// <summary>Seconds for a height.</summary>
    static float Fall(float height, float pull) => MathF.Sqrt(Math.Max(0, 2 * height / pull));
}
