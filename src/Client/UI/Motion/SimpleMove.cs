using System.Collections;

namespace Ostrel.Script;

/// <summary>Moves its object straight to a place, and lifts it by a curve on the way. Goes on while the game's time stands still.</summary>
[ScriptSlots]
public class SimpleMove : Component
{
    /// <summary>The height above the straight way, by the seconds since the start.</summary>
    public Curve heightCurve = new();

    RunningTask task;

    public void MoveTo(Vector3 position, float seconds, Action callback)
    {
        task?.Stop();
        task = null;
        RunningTask begun = StartTask(Move(position, seconds, callback));
        // A move without length has called back already, and that may have begun the next one.
        task ??= begun;
    }

    public IEnumerator Move(Vector3 position, float seconds, Action callback)
    {
        double begin = Clock.realtimeSinceStartup;
        Vector3 from = transform.position;
        while (true)
        {
            float elapsed = (float)(Clock.realtimeSinceStartup - begin);
            float share = seconds > 0 ? Maths.Clamp01(elapsed / seconds) : 1;
            transform.position = (share < 1 ? Vector3.Lerp(from, position, share) : position) + Vector3.up * heightCurve.Evaluate(elapsed);
            if (share >= 1) break;
            yield return null;
        }
        callback?.Invoke();
    }
}
