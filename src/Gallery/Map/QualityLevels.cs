/*
 * Builds a small scene and lets four buttons change the quality preset it is drawn with. Trees and
 * ground are plain renderers, while the sixty soldiers are entries in an InstanceBatchManager. One
 * PostProfile is given both to the camera's bloom and to CustomQualitySettings. The buttons come
 * last, because building them already chooses the last preset.
 */
using InstancedVAT;

namespace Gallery;

/// <summary>A camp of soldiers as each quality preset shows it: size of the picture, shadows, smooth edges, shine.</summary>
public sealed class QualityLevels : Demo
{
    static readonly string[] names = ["bram", "fenn", "toro", "kip", "ilva", "grum"];

    public override void Start()
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        (camera.clearFlags, camera.backgroundColor, camera.fieldOfView, camera.farClipPlane) = (CameraClear.Color, Palette.Get("sky-light"), 42, 120);
        camera.transform.SetPose(new Vector3(0, 11, -17), Rotation.Euler(32, 0, 0));
        var profile = new PostProfile { bloom = new BloomSettings { threshold = 1.05f, softKnee = 0.3f, intensity = 1.2f }, colorGrading = new ColorGradingSettings { contrast = 10 } };
        camera.gameObject.AddComponent<BloomStandalone>().profile = profile;
        Add(ShapeKind.Cube, new Vector3(0, -0.5f, 0), new Vector3(200, 1, 200), "green");
        for (int i = 0; i < 14; i++)
        {
            // Even numbers stand left, odd ones right, at three distances from the middle: i = 5
            // gives x = 5.7 and z = -0.5.
            var at = new Vector3((i % 2 * 2 - 1) * (4.1f + i % 3 * 0.8f), 0, i * 1.1f - 6);
            Add(ShapeKind.Cylinder, at + Vector3.up * 0.4f, new Vector3(0.3f, 0.4f, 0.3f), "brown");
            Add(ShapeKind.Cone, at + Vector3.up * 1.9f, new Vector3(1.6f, 2.4f, 1.6f), "green-dark");
        }
        Add(ShapeKind.Sphere, new Vector3(0, 0.5f, -3), Vector3.one * 0.7f, "orange").sharedMaterial.SetColor("_EmissionColor", Palette.Get("yellow"));

        var manager = gameObject.AddComponent<InstanceBatchManager>();
        for (int i = 0; i < 60; i++)
        {
            // Serves only as the key by which the manager knows this soldier, so AddInstance must
            // come before the calls that place and animate it.
            var one = new object();
            manager.AddInstance(one, true, 0, ShadowCasting.On, true, HeroStage.Load<InstanceVATPrefabV2>("art/crowds/" + names[i % 6] + ".asset"));
            manager.SetWorldPos(one, new Vector3(i % 6 * 1.2f - 3, 0, i / 6 * 1.3f - 1.4f));
            manager.SetRotation(one, Rotation.Euler(0, 180, 0));
            // Ten rows of six: every third row attacks, starting with the first. The last argument
            // takes one of seven values from 0 to 6/7, so that neighbours do not move in step.
            manager.PlayAnimation(one, Animator.Hash(i / 6 % 3 == 0 ? "Attack" : "Stand"), 1, i % 7 / 7f);
        }

        CustomQualitySettings settings = CustomQualitySettings.Inst;
        settings.ppProfile = profile;
        // Applies what is chosen in the next frame, once the machine is known.
        settings.IsRunInEditor = true;
        // The button's place is cast straight to ePreset, so the texts must stay in the order of
        // its values.
        SwitchRow.Choice(camera, level => settings.SetPreset((ePreset)level), "Fastest", "Low", "Medium", "High");
    }

    static MeshRenderer Add(ShapeKind kind, Vector3 at, Vector3 size, string color)
    {
        var made = new GameObject(color).AddComponent<MeshRenderer>();
        (made.sharedMesh, made.sharedMaterial) = (Shapes.Get(kind), new Material("Lit") { color = Palette.Get(color) });
        made.transform.position = at;
        made.transform.localScale = size;
        return made;
    }
}
