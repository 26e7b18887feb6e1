/*
 * Carries the lightning from its starting place to the catapult in half a second. Fly picks the
 * goal, starts the particles and the task FlyThere, which moves the object each frame and then
 * raises OnFinished. Update turns it towards the goal and switches it off once the particles have
 * ended.
 */
using System.Collections;

namespace DadorevUvurazEnter;

/// <summary>The lightning that jumps from a lamp to the catapult.</summary>
public class LightContainerLamp : Component
{
    public static event Action OnFinished;

    public GameObject lightningPrefab;
    public ParticleSystem ps;

    /// <summary>Where it goes.</summary>
    public Transform catapult;

    /// <summary>
    /// Keyed by seconds, not by share: at 0.2 the height is already 0.6 of the way.
    /// </summary>
    static readonly Curve across = new(new(0, 0), new(0.5f, 1)), up = new(new(0, 0), new(0.2f, 0.6f), new(0.5f, 1));

    public void Fly()
    {
        catapult = mainscript.Instance.boxCatapult.transform;
        ps.Play();
        StartTask(FlyThere(transform.position));
    }

    IEnumerator FlyThere(Vector3 start)
    {
        for (float time = 0; time < 0.5f; time += Clock.deltaTime)
        {
            Vector3 way = catapult.position - start;
            transform.position = start + new Vector3(way.x * across.Evaluate(time), way.y * up.Evaluate(time));
            yield return null;
        }
        ps.Stop();
        OnFinished?.Invoke();
    }

    public override void Update()
    {
        if (catapult == null) return;
        if (Vector2.Distance(catapult.position, transform.position) > 0.1f) transform.up = catapult.position - transform.position;
        if (!ps.isPlaying) gameObject.SetActive(false);
    }
}
