using System.Collections;
using Pellmark.Pool;

namespace BrickRunnerEnter;

/// <summary>A board: lies on the course, is carried, and fills a gap.</summary>
public class DimianItem : Pooled_BehaviorUnit
{
    public List<Material> mats = new();
    public MeshRenderer meshRenderer;

    /// <summary>The template that it was made from.</summary>
    public int index;

    /// <summary>He carries it, or has carried it.</summary>
    public bool isGetInAvator;
    public bool isInBridge;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    public void Init(int index) => (isGetInAvator, isInBridge, this.index) = (false, false, index);

    /// <summary>Picks it up, once for all contacts of a frame.</summary>
    public IEnumerator CreateItem()
    {
        yield return Wait.FrameEnd;
        if (isGetInAvator) yield break;
        isGetInAvator = true;
        PlayerControl.instance.AddDimian(this);
    }

    public void SetMatType(int t) => meshRenderer.sharedMaterial = mats[t];
}
