using System.Collections;

/// <summary>Lays out its rectangle in every frame, without waiting for the canvas.</summary>
[ScriptSlots]
public class LayoutRebuildImmediate : Component
{
    /// <summary>Set again when a layout task ends.</summary>
    [NotStored] public bool bNeedsUpdate = true;

    public override void Update() => Layout.Rebuild((Rectangle)transform);

    /// <summary>A task that lays out an element until it has a width.</summary>
    public IEnumerator UpdateLayout(Rectangle rect)
    {
        while (rect != null)
        {
            Layout.Rebuild(rect);
            yield return Wait.FrameEnd;
            if (rect != null && rect.rect.width != 0) break;
        }
        bNeedsUpdate = true;
    }
}
