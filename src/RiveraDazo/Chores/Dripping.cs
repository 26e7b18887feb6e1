namespace Chores;

/// <summary>Loosened dirt runs down over what was clean: whoever begins at the top has less to do.</summary>
public class Dripping : Component
{
    const float Pause = 0.05f;

    /// <summary>How wide a drip is, in pixels; 0 for dirt that doesn't run.</summary>
    public int width;

    /// <summary>Seconds between two drips. They run so far, and so far in a second, in heights of the picture.</summary>
    public float interval = 0.45f, reach = 0.55f, speed = 0.5f;

    /// <summary>Where each drip is, and where it ends.</summary>
    readonly List<(Vector2 place, float end)> drips = new();
    DirtyRenderComponent dirt;
    Step step;
    float next, moved;

    public override void Awake() => (dirt, step) = (GetComponent<DirtyRenderComponent>(), GetComponentInParent<Step>());

    /// <param name="below">Where the tool's lower edge is.</param>
    public void Loosen(Vector2 place, float below)
    {
        if (width == 0 || Clock.time < next) return;
        next = Clock.time + interval;
        drips.Add((place - new Vector2(Chance.Range(-0.05f, 0.05f), below), place.y - below - reach));
    }

    public override void Update()
    {
        if (GameManager.Instance.State != GameState.Playing || step.IsComplete) drips.Clear();
        if (drips.Count == 0 || Clock.time - moved < Pause) return;
        moved = Clock.time;
        for (int i = 0; i < drips.Count; i++) drips[i] = (drips[i].place + Vector2.down * (speed * Pause), drips[i].end);
        drips.RemoveAll(d => d.place.y < Math.Max(0, d.end));
        dirt.Soil(width, [.. drips.Select(d => d.place)]);
    }
}
