namespace StackLadderEnter;

/// <summary>Scales a rectangle for broad and for narrow screens.</summary>
public class Adapt : Component
{
    public float ipadScale = 0.8f, iphoneXScale = 1, baseScale = 1;

    /// <summary>Its own, unless another is named.</summary>
    public Rectangle rt;
    public Vector3 scale;

    public override void Awake()
    {
        if (rt == null) rt = (Rectangle)transform;
        scale = rt.localScale;
        float shape = (float)Screen.width / Screen.height;
        rt.localScale = scale * (shape > 0.7f ? ipadScale : shape > 0.5f ? baseScale : iphoneXScale);
    }
}
