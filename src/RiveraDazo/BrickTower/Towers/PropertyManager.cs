using System.Collections;

namespace BrickTower;

/// <summary>Keeps one power-up on the ground.</summary>
public class PropertyManager : Component
{
    /// <summary>Degrees a second.</summary>
    const float Spin = 80;

    /// <summary>So many draws it takes for a free place, then the next step tries again.</summary>
    const int Draws = 100;

    /// <summary>Its lower edge would lie in the ground.</summary>
    const float MagnetHeight = 0.3f;

    public GameObject acc, heart, magnet;

    /// <summary>Seconds between one and the next.</summary>
    public float interval;

    /// <summary>They lie in a square around the middle of the world; this is half its width.</summary>
    public float limit;
    public Vector3 avoidBoxScale = new(1.4f, 1.4f, 1.4f);
    [NotStored] public GameObject ppGO;

    public override void Start() => StartTask(SpawnPropertyInterval());

    public override void Update()
    {
        if (ppGO != null) ppGO.transform.Rotate(0, Spin * Clock.deltaTime, 0, inWorld: true);
    }

    public IEnumerator SpawnPropertyInterval()
    {
        // The match begins with its people.
        yield return Wait.Until(() => TempGameManager.Instance.player != null);
        while (true)
        {
            while (ppGO != null) yield return Wait.PhysicsStep;
            yield return Moment.Seconds(interval);
            GameObject kind = Chance.Range(1, 4) switch { 1 => acc, 2 => heart, _ => magnet };
            Vector3 place;
            for (int draw = 1; !IsFree(place = new Vector3(Chance.Range(-limit, limit), MagnetHeight, Chance.Range(-limit, limit))); draw++)
                if (draw % Draws == 0) yield return Wait.PhysicsStep;
            if (kind != magnet) place.y = 0;
            ppGO = Copy(kind, place, kind.transform.rotation, transform);
        }
    }

    /// <summary>The archers' ranges are on the towers' layer too, and do not count.</summary>
    bool IsFree(Vector3 place) => !Physics.Touches(Probe.Box(place, avoidBoxScale / 2), Data_LAYER.LAYER_Tower, triggers: false);
}
