namespace Engine;

public sealed partial class Canvas
{
    /// <summary>
    /// Puts overlay and camera canvases where they belong. It runs before physics, before pointer events and before
    /// drawing, since games put colliders on canvas elements.
    /// </summary>
    internal static void PlaceAll()
    {
        for (int i = 0; i < all.Count; i++) all[i].Place();
    }

    internal void Place()
    {
        if (!live || !isRoot || _mode == CanvasMode.World) return;
        if (isOverlay) PlaceOverlay();
        else PlaceBeforeCamera();
    }

    void PlaceOverlay()
    {
        var pixels = new Vector2(Screen.width, Screen.height);
        Factor(pixels);
        Put(pixels / 2, Rotation.identity, pixels / _scaleFactor, _scaleFactor);
    }

    void PlaceBeforeCamera()
    {
        // Nothing shows nearer than the near plane, so the canvas stands just beyond it then.
        float near = _camera.nearClipPlane, distance = MathF.Max(_planeDistance, near + 0.001f + MathF.Abs(near) * 0.001f);
        Vector3 low = _camera.ViewportToWorldPoint(new Vector3(0.5f, 0, distance)), high = _camera.ViewportToWorldPoint(new Vector3(0.5f, 1, distance));
        Vector2 pixels = _camera.pixelRect.size;
        if (pixels.x <= 0 || pixels.y <= 0) return;
        Factor(pixels);
        Put((low + high) / 2, _camera.transform.rotation, pixels / _scaleFactor, (high - low).magnitude / pixels.y * _scaleFactor);
    }

    void Factor(Vector2 pixels)
    {
        if (scaler != null)
        {
            _scaleFactor = scaler.Factor(pixels);
            referencePixelsPerUnit = scaler.referencePixelsPerUnit;
        }
        if (!(_scaleFactor > 0)) _scaleFactor = 1;
    }

    void Put(Vector3 position, Rotation rotation, Vector2 size, float scale)
    {
        Rectangle r = rectangle;
        Transform parent = r.parent;
        if (parent is not null)
        {
            position = parent.InverseTransformPoint(position);
            rotation = Rotation.Inverse(parent.rotation) * rotation;
        }
        Vector3 by = parent is null ? Vector3.one : parent.lossyScale;
        r.Drive(position, rotation, size, new Vector3(Share(scale, by.x), Share(scale, by.y), Share(scale, by.z)));
    }

    static float Share(float scale, float parents) => parents == 0 ? scale : scale / parents;
}
