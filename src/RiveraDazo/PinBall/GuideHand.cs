namespace PinBall;

/// <summary>The hint aims through a gate: the hand leads the cannon's line there, stays a moment, and comes back.</summary>
public class GuideHand : Component
{
    /// <summary>There and back, in seconds.</summary>
    const float Round = 2.4f;

    /// <summary>In metres from the cannon: behind the gates, which it must not cover, and before the wall.</summary>
    const float Onwards = 6.1f, Aside = 3.9f;

    MultipleDoor gate;
    float time;

    public override void OnEnable() => time = 0;

    public override void Update()
    {
        GameManager match = GameManager.Instance;
        if (match.CurMap == null) return;
        Vector3 cannon = match.CurMap.GetComponent<Player>().Artillery.position;
        Vector3 WayTo(MultipleDoor door) => door.transform.position - cannon;
        // The nearest to straight on: no post stands before it.
        if (gate == null || !gate.gameObject.activeInHierarchy) gate = match.CurMap.GetComponentsInChildren<MultipleDoor>().Where(door => door.transform.position.z < 0).MinBy(door => Math.Abs(WayTo(door).x / WayTo(door).z));
        Vector3 way = gate == null ? Vector3.forward : WayTo(gate);
        Vector3 end = way * Math.Min(Onwards / way.z, Aside / Math.Max(Math.Abs(way.x), 0.01f));

        time += Clock.deltaTime;
        float share = Maths.Clamp01(0.7f - 1.1f * MathF.Cos(time * MathF.Tau / Round));
        Vector3 point = cannon + Vector3.Lerp(Vector3.forward * Onwards, end, share);
        transform.GetChild(0).localPosition = ((Rectangle)transform).SeenAt(point, match.GameCamera, match.uiCamera);
    }
}
