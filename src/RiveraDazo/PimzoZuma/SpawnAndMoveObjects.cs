using System.Collections;

namespace vuskPimzoZadiEnter;

/// <summary>Lets small things fly across the picture, one after the other.</summary>
public class SpawnAndMoveObjects : Component
{
    public GameObject prefab;

    /// <summary>How many.</summary>
    public int quality = 5;

    /// <summary>Seconds between two.</summary>
    public float gapTime = 0.08f;
    public TweenArgs tweenArgs = new();
    public Transform[] path = [];

    /// <summary>Read anew for each: a later flight redirects what has not set out yet.</summary>
    public List<Vector3> waypoints = new();

    public IEnumerator DoTask()
    {
        if (waypoints.Count == 0) waypoints.AddRange(path.Select(point => point.position));
        for (int i = 0; i < quality; i++)
        {
            GameObject one = Copy(prefab, waypoints[0], Rotation.identity);
            one.transform.SetParent(transform);
            float length = 0;
            for (int j = 1; j < waypoints.Count; j++) length += (waypoints[j] - waypoints[j - 1]).magnitude;
            Tween flight = one.transform.TweenPath([.. waypoints.Skip(1)], length / tweenArgs.speed).Ease(tweenArgs.easeType).OnEnd(() => one.GetComponent<Coin>().OnMoveComplete());
            if (tweenArgs.loopType != TweenArgs.LoopType.none) flight.Loop(-1, tweenArgs.loopType == TweenArgs.LoopType.pingPong);
            yield return Wait.Seconds(gapTime);
        }
    }
}
