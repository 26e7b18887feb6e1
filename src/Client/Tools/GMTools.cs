/// <summary>Shows and hides a layer for a camera.</summary>
public static class GMTools
{
    public static void AddCullingMask(Camera camera, string layer) { if (camera != null) camera.cullingMask |= 1 << LayerMask.NameToLayer(layer); }
    public static void RemoveCullingMask(Camera camera, string layer) { if (camera != null) camera.cullingMask &= ~(1 << LayerMask.NameToLayer(layer)); }
}
