/// <summary>Finds all that its object shows, and keeps it outlined wherever it has joined.</summary>
public class OutlineRendererExtractor : Component
{
    public List<Renderer> renderers = new();
    [NotStored] public int instID;
    readonly HashSet<OutlinePP> outlinePPSet = new();

    public override void Awake() => instID = instanceId;

    public void Join(OutlinePP outline)
    {
        // Add returns false for an outline that has already joined, so a second Join hands nothing
        // over twice.
        if (outline == null || !outlinePPSet.Add(outline)) return;
        // The first Join searches for renderers and later ones reuse the list; while it is still
        // empty, each new Join searches again. UpdateRenderers reaches the new outline through
        // Apply, as it is in the set by now.
        if (renderers.Count > 0) outline.AddOutlineElement(instID, renderers);
        else UpdateRenderers();
    }

    public void UpdateRenderers()
    {
        renderers.Clear();
        renderers.AddRange(GetComponentsInChildren<MeshRenderer>());
        renderers.AddRange(GetComponentsInChildren<SkinnedMeshRenderer>());
        Apply();
    }

    public void Apply()
    {
        foreach (OutlinePP outline in outlinePPSet)
        {
            if (outline == null) continue;
            // The old entry goes first, so that the id never stands for two lists; with no
            // renderers left, the outline just loses it.
            outline.RemoveOutlineElement(instID);
            if (renderers.Count > 0) outline.AddOutlineElement(instID, renderers);
        }
    }

    public override void OnDestroy()
    {
        foreach (OutlinePP outline in outlinePPSet)
            if (outline != null) outline.RemoveOutlineElement(instID);
        outlinePPSet.Clear();
    }
}
