namespace Chores;

/// <summary>Dirt that grows back from what is left of it: whoever dawdles begins anew.</summary>
public class Creeping : Component
{
    /// <summary>Seconds between two spots, and how wide they are, in pixels; 0 for dirt that stays as it is.</summary>
    public float interval = 0.12f;
    public int width;

    DirtyRenderComponent dirt;
    Step step;
    float waited;

    public override void Awake() => (dirt, step) = (GetComponent<DirtyRenderComponent>(), GetComponentInParent<Step>());

    public override void Update()
    {
        if (width == 0 || GameManager.Instance.State != GameState.Playing || step.IsComplete || (waited += Clock.deltaTime) < interval) return;
        waited = 0;
        if (dirt.FindDirt() is { } place) dirt.Soil(width, place);
    }
}
