/*
 * Carries a shell along a straight line to its target, with the curve's height added on top, then
 * drops the effect and destroys itself. It only shows the flight and hurts nobody.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>Flies in an arc and bursts where it lands.</summary>
public class MonsterArcherShell : Component
{
    public GameObject downEffect;

    public void Move(Curve curve, float heightest, Vector3 targetPos, float time) => StartTask(MoveCoroutine(curve, heightest, targetPos, time));

    public IEnumerator MoveCoroutine(Curve curve, float heightest, Vector3 targetPos, float waitTime)
    {
        Vector3 start = transform.position;
        for (float t = 0; t <= waitTime;)
        {
            while (PlayWindow.isPaused) yield return null;
            t += Clock.deltaTime;
            float share = t / waitTime;
            // Halfway from z 0 to z 10, with heightest 4 and a curve value of 1, it is at z 5,
            // raised by 4.
            transform.position = start + (targetPos - start) * share + Vector3.up * (heightest * curve.Evaluate(share));
            yield return null;
        }
        CreateEffect();
        Destroy(gameObject);
    }

    public void CreateEffect()
    {
        if (downEffect != null) SceneGen.Drop(downEffect, transform.position, Rotation.identity);
    }
}
