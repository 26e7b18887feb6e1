namespace RiveraDazo.LasterOverload;

/// <summary>Gives the camera beside it a picture of its own to draw into.</summary>
public class AutoRTHandle : Component
{
    Camera target;
    RenderTarget rt;

    public Camera Target => target == null ? target = GetComponent<Camera>() : target;
    public RenderTarget RT => rt;

    public void Init(int width, int height)
    {
        if (rt != null && (rt.width != width || rt.height != height)) DestroyNow(rt);
        if (rt == null) rt = new RenderTarget(width, height);
        Target.targetTexture = rt;
    }

    public override void OnDestroy() { if (rt != null) DestroyNow(rt); }
}
