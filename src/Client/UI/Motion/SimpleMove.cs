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
        task = StartTask(Move(position, seconds, callback));
    }

    public IEnumerator Move(Vector3 position, float seconds, Action callback)
    {
        double begin = Clock.realtimeSinceStartup;
        Vector3 from = transform.position;
        while (true)
        {
            float elapsed = (float)(Clock.realtimeSinceStartup - begin);
            float share = seconds > 0 ? Maths.Clamp01(elapsed / seconds) : 1;
            transform.position = Vector3.Lerp(from, position, share) + Vector3.up * heightCurve.Evaluate(elapsed);
            if (share >= 1) break;
            yield return null;
        }
        callback?.Invoke();
    }
}
