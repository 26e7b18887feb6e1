/*
 * Flies its object to a target item in half a second, leaves an explosion there, and then hands
 * the item to the callback. StartAnim runs this as a task; target must be set before it, and the
 * callback must not be null.
 */
using System.Collections;
using ZAZIzeves.Scripts.Items;

namespace ZAZIzeves.Scripts.Effects;

/// <summary>A light that flies to an item on a bent way.</summary>
public class TrailEffect : Component
{
    const float Seconds = 0.5f, Bend = 2.5f;

    public Item target;

    /// <summary>Where it arrives.</summary>
    public GameObject explosion;

    public void StartAnim(Action<Item> callback) => StartTask(Fly(callback));

    IEnumerator Fly(Action<Item> callback)
    {
        // The goal is read once, so an item that moves meanwhile is not followed.
        Vector3 from = transform.localPosition, to = target.transform.position;
        Curve x = Way(from.x, to.x), y = Way(from.y, to.y);
        for (float start = Clock.time; Clock.time - start < Seconds;)
        {
            float elapsed = Clock.time - start;
            transform.localPosition = new Vector3(x.Evaluate(elapsed), y.Evaluate(elapsed), 0);
            yield return Wait.PhysicsStep;
        }
        Copy(explosion, transform.position, Rotation.identity, LevelManager.Instance.transform);
        callback(target);
        // The object outlives its arrival by 5 seconds before it is removed.
        yield return Wait.Seconds(5);
        Destroy(gameObject);
    }

    static Curve Way(float from, float to)
    {
        var way = Curve.Linear(0, from, Seconds, to);
        // Shifts the middle of the way at 0.25 seconds. From 0 to 4 the middle is 2, so the key
        // lies between -0.5 and 4.5; x and y are shifted independently.
        way.AddKey(Seconds / 2, way.Evaluate(Seconds / 2) + Chance.Range(-Bend, Bend));
        return way;
    }
}
