namespace Engine;

public sealed partial class Camera
{
    Matrix? ownProjection, ownView;

    /// <summary>From the world to the camera, which looks along its −z. Setting replaces it until <see cref="ResetWorldToCameraMatrix"/>.</summary>
    public Matrix worldToCameraMatrix
    {
        get
        {
            if (ownView is { } own) return own;
            Rotation back = Rotation.Inverse(transform.rotation);
            return Matrix.Scale(new Vector3(1, 1, -1)) * Matrix.Pose(back * -transform.position, back, Vector3.one);
        }
        set => ownView = value;
    }

    public Matrix cameraToWorldMatrix => worldToCameraMatrix.inverse;

    /// <summary>From the camera to the cube from −1 to 1. Setting replaces it until <see cref="ResetProjectionMatrix"/>.</summary>
    public Matrix projectionMatrix
    {
        get => ownProjection ?? (orthographic ? Parallel(nearClipPlane) : Perspective());
        set => ownProjection = value;
    }

    public void ResetProjectionMatrix() => ownProjection = null;
    public void ResetWorldToCameraMatrix() => ownView = null;

    /// <summary>For drawing: a hair more room in front, or rounding would cut what lies exactly on the near plane.</summary>
    internal Matrix drawnProjection => ownProjection ?? (orthographic ? Parallel(nearClipPlane - nearRoom) : Perspective());

    float nearRoom => MathF.Max(1e-3f, (farClipPlane - nearClipPlane) * 1e-5f);

    Matrix Parallel(float near)
    {
        float height = orthographicSize == 0 ? 1e-6f : orthographicSize, deep = farClipPlane - near;
        if (deep == 0) deep = 1e-6f;
        Matrix m = default;
        m.m00 = 1 / (height * aspect);
        m.m11 = 1 / height;
        m.m22 = -2 / deep;
        m.m23 = -(farClipPlane + near) / deep;
        m.m33 = 1;
        return m;
    }

    Matrix Perspective()
    {
        float near = MathF.Max(1e-3f, nearClipPlane), far = MathF.Max(near + 1e-3f, farClipPlane);
        float scale = 1 / MathF.Tan(Math.Clamp(fieldOfView, 1e-3f, 179) * Maths.ToRadians / 2);
        Matrix m = default;
        m.m00 = scale / aspect;
        m.m11 = scale;
        m.m22 = -(far + near) / (far - near);
        m.m23 = -2 * far * near / (far - near);
        m.m32 = -1;
        return m;
    }

    /// <summary>The sides of what it sees: left, right, bottom, top, near, far. Inside, normal · p + distance is above 0.</summary>
    public Plane[] GetFrustumPlanes()
    {
        var planes = new Plane[6];
        FillPlanes(projectionMatrix * worldToCameraMatrix, planes);
        return planes;
    }

    /// <summary>The planes of any view and projection, in the same order.</summary>
    public static void FillPlanes(Matrix toClip, Span<Plane> planes)
    {
        Vector4 x = toClip.GetRow(0), y = toClip.GetRow(1), z = toClip.GetRow(2), w = toClip.GetRow(3);
        planes[0] = Side(w + x);
        planes[1] = Side(w - x);
        planes[2] = Side(w + y);
        planes[3] = Side(w - y);
        planes[4] = Side(w + z);
        planes[5] = Side(w - z);
    }

    static Plane Side(Vector4 v)
    {
        float length = new Vector3(v.x, v.y, v.z).magnitude;
        if (length == 0) length = 1;
        return new Plane { normal = new Vector3(v.x, v.y, v.z) / length, distance = v.w / length };
    }

    /// <summary>Shares of the view, and the distance along it in metres: negative behind the camera.</summary>
    public Vector3 WorldToViewportPoint(Vector3 world)
    {
        Vector3 seen = worldToCameraMatrix.MultiplyPoint3x4(world);
        Vector3 flat = projectionMatrix.MultiplyPoint(seen);
        return new Vector3(flat.x / 2 + 0.5f, flat.y / 2 + 0.5f, -seen.z);
    }

    /// <summary>The way back, with the same distance; 0 is the camera's own plane.</summary>
    public Vector3 ViewportToWorldPoint(Vector3 point) => cameraToWorldMatrix.MultiplyPoint3x4(ToCamera(point));

    // Solved for a given depth, which stays exact where an inverse projection would lose digits.
    Vector3 ToCamera(Vector3 viewport)
    {
        Matrix p = projectionMatrix;
        float z = -viewport.z, w = p.m32 * z + p.m33;
        float right = (viewport.x * 2 - 1) * w - p.m02 * z - p.m03, up = (viewport.y * 2 - 1) * w - p.m12 * z - p.m13;
        float det = p.m00 * p.m11 - p.m01 * p.m10;
        return det == 0 ? new Vector3(0, 0, z) : new Vector3((right * p.m11 - up * p.m01) / det, (up * p.m00 - right * p.m10) / det, z);
    }

    /// <summary>Pixels of the screen or the target, from its lower left corner, and the distance along the view.</summary>
    public Vector3 WorldToScreenPoint(Vector3 world) => ViewportToScreenPoint(WorldToViewportPoint(world));
    public Vector3 ScreenToWorldPoint(Vector3 point) => ViewportToWorldPoint(ScreenToViewportPoint(point));

    public Vector3 ScreenToViewportPoint(Vector3 point)
    {
        Rect r = pixelRect;
        return new Vector3((point.x - r.x) / (r.width == 0 ? 1 : r.width), (point.y - r.y) / (r.height == 0 ? 1 : r.height), point.z);
    }

    public Vector3 ViewportToScreenPoint(Vector3 point)
    {
        Rect r = pixelRect;
        return new Vector3(r.x + point.x * r.width, r.y + point.y * r.height, point.z);
    }

    /// <summary>From the near plane into the world.</summary>
    public Ray ViewportPointToRay(Vector3 point)
    {
        Vector3 start = ViewportToWorldPoint(new Vector3(point.x, point.y, nearClipPlane));
        Vector3 next = ViewportToWorldPoint(new Vector3(point.x, point.y, nearClipPlane + 1));
        return new Ray(start, next - start);
    }

    public Ray ScreenPointToRay(Vector3 point) => ViewportPointToRay(ScreenToViewportPoint(point));

    /// <summary>The corners of the view at a distance, in the camera's own space: bottom-left, top-left, top-right, bottom-right.</summary>
    public Vector3[] GetFrustumCorners(float distance)
    {
        Vector2[] corners = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)];
        return Array.ConvertAll(corners, c =>
        {
            Vector3 p = ToCamera(new Vector3(c.x, c.y, distance));
            return new Vector3(p.x, p.y, -p.z);
        });
    }
}
