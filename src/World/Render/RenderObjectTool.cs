/// <summary>Keeps pictures of single things, by name: a camera draws them when asked.</summary>
public class RenderObjectTool
{
    static RenderObjectTool instance;

    readonly Dictionary<string, RTTData> cachedRenderer = new();

    public static RenderObjectTool Instance
    {
        get
        {
            // The instance goes when the host ends, so the next use begins with an empty cache.
            if (instance is null) Host.ended += () => instance = null;
            return instance ??= new RenderObjectTool();
        }
    }

    /// <param name="gameObj">Kept; the camera draws whatever it sees.</param>
    public RenderTarget RenderGameObject(GameObject gameObj, string rttName, int width, int height, Camera renderCamera)
    {
        if (renderCamera == null)
        {
            Log.Error("摄像机不能设置为空");
            return null;
        }
        if (!cachedRenderer.TryGetValue(rttName, out RTTData entry)) cachedRenderer[rttName] = entry = new RTTData();
        // A name keeps its target while the size stays the same. Asked for at 256 × 256 and then
        // at 512 × 256, it gives the first back and borrows another, so callers must not go on
        // using the first.
        if (entry.renderTexture != null && (entry.renderTexture.width != width || entry.renderTexture.height != height)) entry.Destroy();
        if (entry.renderTexture == null)
        {
            entry.renderTexture = RenderTarget.Borrow(width, height);
            entry.renderTexture.name = rttName;
        }
        RenderTarget before = renderCamera.targetTexture;
        entry.renderTexture.DiscardContents();
        renderCamera.targetTexture = entry.renderTexture;
        // The camera gets its former target back even when drawing throws.
        try { renderCamera.Render(); }
        finally { renderCamera.targetTexture = before; }
        // The cache still owns this target: the next call with the same name draws over it.
        return entry.renderTexture;
    }

    public void ReleaseRenderTexture(string rttName)
    {
        if (cachedRenderer.Remove(rttName, out RTTData entry)) entry.Destroy();
    }
}
