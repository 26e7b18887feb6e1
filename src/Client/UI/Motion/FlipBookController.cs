namespace Ostrel.UI;

/// <summary>Gives the pictures to a book whose page turns, and lets it stop at the end of a turn. The turning animation calls the hooks.</summary>
[ScriptSlots]
public class FlipBookController : Component
{
    public enum FlippingState { Flipping, WaitForLast, Lastpage }

    /// <summary>At least two.</summary>
    public List<Material> page_material = new();

    /// <summary>The turning page.</summary>
    public SkinnedMeshRenderer mesh;

    /// <summary>The page underneath.</summary>
    public Renderer di_mesh;

    /// <summary>Shown while the book turns; may be missing.</summary>
    public Image image;

    /// <summary>Turns that still come after a stop was asked for.</summary>
    public int minLoop;

    [NotStored] public int di_index, loopCount;
    public Action onFlipEnd;
    [NotStored] public FlippingState state;

    public override void OnEnable()
    {
        state = FlippingState.Flipping;
        loopCount = 0;
        di_index = 1;
        Show(true);
        mesh.sharedMaterial = page_material[0];
        di_mesh.sharedMaterial = page_material[1];
    }

    void Show(bool shown)
    {
        if (di_mesh != null) di_mesh.gameObject.SetActive(shown);
        if (image != null) image.gameObject.SetActive(shown);
    }

    /// <summary>Ends the present turn and the further ones, then calls back.</summary>
    public void Stop(Action callback)
    {
        onFlipEnd = callback;
        state = FlippingState.WaitForLast;
    }

    public void FlipToNext()
    {
        mesh.sharedMaterial = page_material[di_index];
        di_index = (di_index + 1) % page_material.Count;
        di_mesh.sharedMaterial = page_material[di_index];
    }

    /// <summary>Hook of the animation: the page changes.</summary>
    public void OnFlip()
    {
        FlipToNext();
        if (state == FlippingState.Lastpage) TellEnd();
    }

    /// <summary>Hook of the animation: a turn ends.</summary>
    public void OnFlipLast()
    {
        if (state == FlippingState.Flipping) FlipToNext();
        else if (state == FlippingState.Lastpage) TellEnd();
        else if (loopCount < minLoop)
        {
            loopCount++;
            FlipToNext();
        }
        else
        {
            if (mesh != null && di_index < page_material.Count) mesh.sharedMaterial = page_material[di_index];
            Show(false);
            TellEnd();
        }
    }

    /// <summary>Not from inside the animation's hook.</summary>
    void TellEnd()
    {
        CallLater(nameof(CallBack), 0);
        state = FlippingState.Flipping;
    }

    public void CallBack()
    {
        Action callback = onFlipEnd;
        onFlipEnd = null;
        callback?.Invoke();
    }
}
