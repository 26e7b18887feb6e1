/*
 * Moves a transform along Path in a task, one step a frame, and reports the arrival.
 */
using System.Collections;

namespace ZAZIzeves.MapScripts;

/// <summary>Walks something along a way.</summary>
public class WaypointsMover : Component
{
    public Path Path;

    /// <summary>Metres a second.</summary>
    public float Speed = 1;
    public Transform moved;
    RunningTask walk;

    public void Move(Vector3 to, Action finished)
    {
        // A walk cut short here doesn't call its finished action.
        StopTask(walk);
        walk = StartTask(Walk(to, finished));
    }

    IEnumerator Walk(Vector3 to, Action finished)
    {
        SplineCurve line = Path.line;
        float now = line.NearestShare(moved.position), end = line.NearestShare(to);
        // MoveTowards lands exactly on end, so comparing floats does stop the loop.
        while (now != end)
        {
            // Turns metres into shares: 2 metres a second on a way of 10 is 0.2 a second.
            now = Maths.MoveTowards(now, end, Speed * Clock.deltaTime / line.length);
            moved.position = line.PointAt(now);
            yield return null;
        }
        // The goal may lie beside the line, so the last step goes right to it.
        moved.position = to;
        finished?.Invoke();
    }
}
