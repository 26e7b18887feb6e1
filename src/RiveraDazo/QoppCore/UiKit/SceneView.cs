namespace ZizedOzoziru.UiKit;

/// <summary>
/// Shows a thing of the world within its element, so that it lies between other elements and masks cut it. The thing stands far from
/// everything else, where one metre is one unit of the screen and the element's upper left corner is the origin.
/// </summary>
[Requires(typeof(RawImage))]
public sealed class SceneView : Component
{
    /// <summary>How far in front of the thing's usual place the picture is taken, and how far behind it things still show.</summary>
    public const float Depth = 1000;

    // Wider than any screen.
    const float Apart = 5000, Away = 50000;

    /// <summary>One place each; those that are free again are destroyed.</summary>
    static readonly List<SceneView> places = new();

    GameObject _target;
    Transform stage;
    Camera camera;

    /// <summary>Null shows nothing. The one before is left to who made it.</summary>
    public GameObject target
    {
        get => _target;
        set
        {
            _target = value;
            GetComponent<RawImage>().enabled = value != null;
            if (value != null) value.transform.SetParent(stage, false);
        }
    }

    public override void Awake()
    {
        int place = places.FindIndex(other => other == null);
        if (place < 0)
        {
            place = places.Count;
            places.Add(null);
        }
        places[place] = this;
        stage = new GameObject("SceneView").transform;
        stage.position = new Vector3(place * Apart, -Away, 0);
        camera = new GameObject("Camera", typeof(WithoutFog)).AddComponent<Camera>();
        camera.transform.SetParent(stage, false);
        (camera.orthographic, camera.nearClipPlane, camera.farClipPlane) = (true, 0, Depth * 2);
        (camera.clearFlags, camera.backgroundColor) = (CameraClear.Color, Color.clear);
        target = null;
        OnRectangleChanged();
    }

    public override void OnEnable() => stage.gameObject.SetActive(true);

    public override void OnDisable()
    {
        if (stage != null) stage.gameObject.SetActive(false);
    }

    public override void OnRectangleChanged()
    {
        if (camera == null) return;
        RawImage image = GetComponent<RawImage>();
        Vector2 size = image.rectangle.rect.size, pixels = size * UiRoot.Instance.contentScale;
        if (size.x < 1 || size.y < 1) return;
        camera.transform.localPosition = new Vector3(size.x / 2, -size.y / 2, 0);
        camera.orthographicSize = size.y / 2;
        if (camera.targetTexture != null) Destroy(camera.targetTexture);
        image.texture = camera.targetTexture = new RenderTarget((int)pixels.x, (int)pixels.y) { antiAliasing = Quality.antiAliasing };
    }

    public override void OnDestroy()
    {
        if (camera != null && camera.targetTexture != null) Destroy(camera.targetTexture);
        if (stage != null) Destroy(stage.gameObject);
    }
}
