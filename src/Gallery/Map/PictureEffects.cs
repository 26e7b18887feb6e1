namespace Gallery;

/// <summary>Bloom, contrast and outlines, switched on one after another, two seconds each.</summary>
public sealed class PictureEffects : Demo
{
    const float Seconds = 2;

    readonly string[] names = ["as it is", "bloom", "and contrast", "outline"];
    BloomStandalone bloom;
    OutlinePP outline;
    OutlineRendererExtractor chosen;
    TextMesh title;
    int shown = -1;

    public override void Start()
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        (camera.clearFlags, camera.backgroundColor, camera.fieldOfView) = (CameraClear.Color, new Color(0.08f, 0.09f, 0.2f), 60);
        camera.transform.SetPose(new Vector3(0, 4, -14), Rotation.Euler(new Vector3(12, 0, 0)));
        bloom = camera.gameObject.AddComponent<BloomStandalone>();
        (bloom.threshold, bloom.softKnee, bloom.intensity, bloom.contrast, bloom.contrastEnabled) = (0.8f, 0.4f, 6, 40, false);
        outline = camera.gameObject.AddComponent<OutlinePP>();
        outline.mat = new Material("Outline");
        outline.OutlineColor = Palette.Get("yellow");

        string[] colors = ["red", "orange", "yellow", "lime", "teal", "sky", "violet", "pink"];
        for (int i = 0; i < colors.Length; i++)
        {
            MeshRenderer ball = Add(ShapeKind.Sphere, new Vector3(i % 4 * 1.8f - 2.7f, i / 4 * 2.2f, i / 4 * 2), colors[i]);
            // Every second one shines by itself.
            if (i % 2 == 0) ball.material.SetColor("_EmissionColor", Palette.Get(colors[i]) * 0.45f);
            if (i == 2) chosen = ball.gameObject.AddComponent<OutlineRendererExtractor>();
        }
        Add(ShapeKind.RoundedBox, new Vector3(0, -1.4f, 1), "blue").transform.localScale = new Vector3(8, 0.6f, 5);
        title = new GameObject("title").AddComponent<TextMesh>();
        title.transform.position = new Vector3(0, 5.2f, 4);
        (title.fontSize, title.anchor, title.characterSize) = (40, Alignment.MiddleCenter, 0.03f);
        Update();
    }

    static MeshRenderer Add(ShapeKind kind, Vector3 at, string color)
    {
        var made = new GameObject(color).AddComponent<MeshRenderer>();
        made.transform.position = at;
        made.sharedMesh = Shapes.Get(kind);
        made.sharedMaterial = new Material("Lit") { color = Palette.Get(color) };
        return made;
    }

    public override void Update()
    {
        int now = (int)(Clock.timeSinceSceneLoaded / Seconds) % names.Length;
        if (now == shown) return;
        shown = now;
        title.text = names[now];
        bloom.enabled = now is 1 or 2;
        bloom.contrastEnabled = now == 2;
        outline.ClearOutlineElements();
        if (now == 3) outline.AddOutlineElement(chosen.instID, [chosen.GetComponent<Renderer>()]);
    }
}
