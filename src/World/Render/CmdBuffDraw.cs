/// <summary>Draws the skinned meshes of an object into a picture.</summary>
[ScriptSlots]
public class CmdBuffDraw
{
    /// <summary>
    /// Filled and emptied again by the overload that takes a root, so that one list serves all its
    /// calls and holds no renderers between them.
    /// </summary>
    public static List<SkinnedMeshRenderer> rendererList_Helper = new();
    public static DrawCommands cmdBuff;

    public static void DrawToRT(Camera cam, GameObject root, RenderTarget rt, bool clearBeforeDraw)
    {
        // False leaves out parts that are switched off.
        root.GetComponentsInChildren(false, rendererList_Helper);
        DrawToRT(cam, rendererList_Helper, rt, clearBeforeDraw);
        rendererList_Helper.Clear();
    }

    public static void DrawToRT(Camera cam, List<SkinnedMeshRenderer> rendererList_Helper, RenderTarget rt, bool clearBeforeDraw)
    {
        // Made at the first draw, or the first after Destroy, and then reused; Clear drops the
        // commands of the previous draw.
        cmdBuff ??= new DrawCommands { name = "draw skinned mesh renderer to RT" };
        cmdBuff.Clear();
        // Must precede the clearing and drawing, which go to the target set last.
        cmdBuff.SetTarget(rt);
        if (clearBeforeDraw) cmdBuff.ClearTarget(Color.clear);
        cmdBuff.SetViewProjection(cam.worldToCameraMatrix, cam.projectionMatrix);
        // One draw for each renderer, with its one sharedMaterial.
        foreach (SkinnedMeshRenderer one in rendererList_Helper) cmdBuff.DrawRenderer(one, one.sharedMaterial);
        cmdBuff.Run();
    }

    public static void Destroy() => cmdBuff = null;

    /// <summary>For scripts that fill its slot.</summary>
    public static void Usage() { }
}
