using System.Collections;

namespace RunAndShootEnter;

/// <summary>Slides to its place: who the boss has called.</summary>
public class ObstacleShow : Component
{
    /// <summary>From its place to where it begins.</summary>
    public Vector3 offsetVec;

    /// <summary>Seconds.</summary>
    public float showTimer = 0.5f;
    public Curve _curve = Curve.EaseInOut(0, 0, 1, 1);
    float curTimer;
    Vector3 startVec, targetVec;

    public void OpenAnimationMove()
    {
        if (SceneGen.Instance.GetRoadType == RoadType.Boss) StartTask(ObstacleEffect());
    }

    IEnumerator ObstacleEffect()
    {
        targetVec = transform.position;
        transform.position = startVec = targetVec + offsetVec;
        curTimer = 0;
        yield return null;
        while (Vector3.Distance(transform.position, targetVec) > 0.1f)
        {
            curTimer = Math.Min(curTimer + Clock.deltaTime, showTimer);
            transform.position = Vector3.Lerp(startVec, targetVec, _curve.Evaluate(curTimer / showTimer));
            yield return null;
        }
        transform.position = targetVec;
    }
}
