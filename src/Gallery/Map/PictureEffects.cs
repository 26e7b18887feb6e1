/*
 * Sets up eight balls and a base before a camera that carries two effects, BloomStandalone and
 * OutlinePP. Three switches drive them: the first two go through Change, because bloom and
 * contrast share one component, and the third adds or removes one ball in the outline. SwitchRow
 * calls each setter with true while it is built, so everything must exist before that and all
 * three are on when Start ends.
 */
namespace Gallery;

/// <summary>Shining things, contrast and an outline, each with a switch.</summary>
public sealed class PictureEffects : Demo
{
    BloomStandalone bloom;
    bool shines, hasContrast;

    public override void Start()
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        (camera.clearFlags, camera.backgroundColor, camera.fieldOfView) = (CameraClear.Color, new Color(0.08f, 0.09f, 0.2f), 60);
        camera.transform.SetPose(new Vector3(0, 4, -14), Rotation.Euler(new Vector3(12, 0, 0)));
        bloom = camera.gameObject.AddComponent<BloomStandalone>();
        (bloom.threshold, bloom.softKnee, bloom.intensity, bloom.contrast, bloom.contrastEnabled) = (0.8f, 0.4f, 2.5f, 40, false);
        var outline = camera.gameObject.AddComponent<OutlinePP>();
        outline.mat = new Material("Outline");
        outline.OutlineColor = Palette.Get("yellow");

        OutlineRendererExtractor chosen = null;
        string[] colors = ["red", "orange", "yellow", "lime", "teal", "sky", "violet", "pink"];
        for (int i = 0; i < colors.Length; i++)
        {
            // Two rows of four, the second higher and farther back: i = 5 lands at (-0.9, 2.2, 2).
            MeshRenderer ball = Add(ShapeKind.Sphere, new Vector3(i % 4 * 1.8f - 2.7f, i / 4 * 2.2f, i / 4 * 2), colors[i]);
            // Every second one shines by itself.
            if (i % 2 == 0) ball.material.SetColor("_EmissionColor", Palette.Get(colors[i]) * 0.45f);
            if (i == 2) chosen = ball.gameObject.AddComponent<OutlineRendererExtractor>();
        }
        Add(ShapeKind.RoundedBox, new Vector3(0, -1.4f, 1), "blue").transform.localScale = new Vector3(8, 0.6f, 5);
        SwitchRow.Switches(camera,
            ("Bloom", isOn => Change(isOn, hasContrast)),
            ("Contrast", isOn => Change(shines, isOn)),
            ("Outline", isOn =>
            {
                // The ball is entered under its instID, and the same key takes it out again.
                if (isOn) outline.AddOutlineElement(chosen.instID, [chosen.GetComponent<Renderer>()]);
                else outline.RemoveOutlineElement(chosen.instID);
            }));
    }

    /// <summary>Both are one effect's work.</summary>
    void Change(bool shines, bool hasContrast)
    {
        (this.shines, this.hasContrast) = (shines, hasContrast);
        // The component runs while either is wanted. With contrast alone, the intensity of 0 below
        // takes the shine away; with both off, it stops.
        bloom.enabled = shines || hasContrast;
        (bloom.intensity, bloom.contrastEnabled) = (shines ? 2.5f : 0, hasContrast);
    }

    static MeshRenderer Add(ShapeKind kind, Vector3 at, string color)
    {
        var made = new GameObject(color).AddComponent<MeshRenderer>();
        made.transform.position = at;
        made.sharedMesh = Shapes.Get(kind);
        made.sharedMaterial = new Material("Lit") { color = Palette.Get(color) };
        return made;
    }
}
