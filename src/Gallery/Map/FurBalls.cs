/*
 * Shows three spheres as fur made of instanced shells. Start sets up the camera and the title,
 * gives each sphere its own fur material and a FurCtrl, and keeps the FurCtrls in a list.
 * LateUpdate moves the camera, then asks each FurCtrl for a shell count as seen from it, and draws
 * that many shells.
 */
using Fur;

namespace Gallery;

/// <summary>Three furry things come nearer and go away again: the larger they look, the more shells they get.</summary>
public sealed class FurBalls : Demo
{
    readonly List<FurCtrl> furs = new();
    Camera camera;
    TextMesh title;

    public override void Start()
    {
        camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        (camera.clearFlags, camera.backgroundColor, camera.fieldOfView) = (CameraClear.Color, Palette.Get("sky-light"), 50);
        (string skin, string tips)[] colors = [("orange-dark", "yellow-light"), ("violet-dark", "pink-light"), ("teal-dark", "lime-light")];
        for (int i = 0; i < colors.Length; i++)
        {
            var ball = new GameObject(colors[i].skin).AddComponent<MeshRenderer>();
            ball.transform.position = new Vector3(0, 2.1f - i * 2.1f, 0);
            ball.transform.localScale = Vector3.one * 1.7f;
            ball.sharedMesh = Shapes.Get(ShapeKind.Sphere);
            ball.sharedMaterial = new Material(Resources.Load<Shader>("effects/fur")) { color = Palette.Get(colors[i].skin) };
            ball.sharedMaterial.SetColor("_TipColor", Palette.Get(colors[i].tips));
            // Only its shells are drawn.
            ball.enabled = false;
            furs.Add(ball.gameObject.AddComponent<FurCtrl>());
        }
        title = new GameObject("title").AddComponent<TextMesh>();
        (title.fontSize, title.anchor, title.characterSize, title.color) = (40, Alignment.MiddleCenter, 0.02f, Palette.Get("ink"));
        title.transform.position = new Vector3(0, 3.9f, 0);
    }

    public override void LateUpdate()
    {
        // Swings z between -18.5 and -9.5. This has to come before the loop, because the shell
        // counts are taken from the camera's place.
        camera.transform.position = new Vector3(0, 0, -14 + 4.5f * MathF.Sin(Clock.timeSinceSceneLoaded));
        foreach (FurCtrl fur in furs)
        {
            fur.OnPreRenderHandle_By_ScreenHeightFraction(camera, fur.Renderer, out int shells);
            // Needs the count from the call above and must run before the draw, which reads the
            // matrices. A count of zero skips the draw.
            fur.Update_O2W_Matrix(shells);
            title.text = shells + " shells each";
            if (shells > 0) Drawing.DrawInstances(fur.Mesh, 0, fur.Renderer.sharedMaterial, fur._FurMatrixHelper);
        }
    }
}
