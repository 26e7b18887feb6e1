namespace Engine;

/// <summary>Shows a part of the world on the screen or in a texture.</summary>
public sealed partial class Camera : Component
{
    static readonly List<Camera> working = new();

    public bool orthographic;

    /// <summary>Half the height of the view in metres, when it is orthographic.</summary>
    public float orthographicSize = 5;

    /// <summary>The vertical angle in degrees, when it is not.</summary>
    public float fieldOfView = 60;

    /// <summary>May be negative for orthographic cameras. What lies exactly there is drawn.</summary>
    public float nearClipPlane = 0.3f;
    public float farClipPlane = 1000;

    /// <summary>The part of the target it fills, as shares from the lower left corner. What reaches over the edge is cut off.</summary>
    public Rect rect = new(0, 0, 1, 1);

    /// <summary>Cameras with a lower number draw first.</summary>
    public float depth;

    /// <summary>The object layers it shows; -1 is all of them.</summary>
    public LayerMask cullingMask = -1;

    /// <summary>The object layers whose colliders get pointer events through it.</summary>
    public LayerMask eventMask = -1;

    public CameraClear clearFlags = CameraClear.Sky;
    public Color backgroundColor = new(0.19f, 0.3f, 0.47f, 0);

    /// <summary>Null draws on the screen.</summary>
    public RenderTarget targetTexture;

    /// <summary>Its own sky in place of the scene's.</summary>
    public Material sky;

    /// <summary>
    /// With <see cref="DepthTexture.Depth"/>, shaders read the depth of the opaque things as "_CameraDepthTexture". Near and far
    /// plane, and 1 for parallel views, stand in "_CameraDepthRange".
    /// </summary>
    public DepthTexture depthTextureMode;

    [Stored("aspect")] float _aspect;

    /// <summary>The first enabled camera with the tag "MainCamera", or null.</summary>
    public static Camera main
    {
        get
        {
            foreach (Camera camera in working)
                if (camera.gameObject.CompareTag("MainCamera")) return camera;
            return null;
        }
    }

    /// <summary>All enabled cameras, in the order in which they were enabled.</summary>
    public static IReadOnlyList<Camera> all => working;

    /// <summary>The camera that is being drawn now, or null.</summary>
    public static Camera current { get; internal set; }

    public override void OnEnable() => working.Add(this);
    public override void OnDisable() => working.Remove(this);

    int targetWidth => targetTexture != null ? targetTexture.width : Screen.width;
    int targetHeight => targetTexture != null ? targetTexture.height : Screen.height;

    /// <summary>Its part of the target in pixels.</summary>
    public Rect pixelRect
    {
        get => new(rect.x * targetWidth, rect.y * targetHeight, rect.width * targetWidth, rect.height * targetHeight);
        set => rect = new Rect(value.x / targetWidth, value.y / targetHeight, value.width / targetWidth, value.height / targetHeight);
    }

    public int pixelWidth => (int)MathF.Round(pixelRect.width);
    public int pixelHeight => (int)MathF.Round(pixelRect.height);

    /// <summary>Width by height: that of its part of the target, unless it is set.</summary>
    public float aspect
    {
        get
        {
            if (_aspect > 0) return _aspect;
            Rect pixels = pixelRect;
            return pixels.height > 0 ? pixels.width / pixels.height : 1;
        }
        set => _aspect = value;
    }

    public void ResetAspect() => _aspect = 0;

    /// <summary>Takes over all that the other one is set to, but neither its place nor whether it is enabled.</summary>
    public void CopyFrom(Camera other)
    {
        bool on = isOn;
        info.stored.CopyFields(other, this);
        isOn = on;
    }

    /// <summary>Draws at once, also when the camera is disabled.</summary>
    public void Render() => Drawing.Render(this);

    /// <summary>Where the pointer leads through each camera that shows this point of the screen.</summary>
    internal static void PointerWays(Vector2 point, List<PointerRays.Way> into)
    {
        foreach (Camera camera in working)
            if (camera.targetTexture == null && camera.pixelRect.Contains(point))
                into.Add(new PointerRays.Way(camera.depth, camera.cullingMask & camera.eventMask, camera.ScreenPointToRay(point), camera.farClipPlane - camera.nearClipPlane));
    }

    internal static void Reset()
    {
        working.Clear();
        current = null;
        preCull = preRender = postRender = null;
    }

    /// <summary>For every camera: before it looks what it sees, before and after it draws. Its own components have <c>OnPreCull</c>, <c>OnPreRender</c>, <c>OnPostRender</c>.</summary>
    public static event Action<Camera> preCull, preRender, postRender;

    internal void Tell(Callback moment)
    {
        (Action<Camera> everyone, Action<Component, int> own) = moment switch
        {
            Callback.OnPreCull => (preCull, static (c, _) => c.OnPreCull()),
            Callback.OnPreRender => (preRender, static (c, _) => c.OnPreRender()),
            _ => (postRender, (Action<Component, int>)(static (c, _) => c.OnPostRender())),
        };
        // Asked for each camera and frame, and mostly nobody listens.
        if (everyone is not null) Guard.Each(everyone, one => one(this), this);
        gameObject.Send(moment, 0, own);
    }
}
