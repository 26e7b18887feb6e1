using System.IO;

namespace Gallery;

/// <summary>
/// All things of the triple match as their cards show them, a page after the other. Each page stands on black for a second and
/// then on white, so that pictures of both tell what is see-through.
/// </summary>
public sealed class Portraits : Demo
{
    const int Columns = 3, OnPage = 15;
    const float Cell = 2, PageWidth = 20;

    Camera camera;
    float seconds;

    public override void Start()
    {
        camera = new GameObject("Camera").AddComponent<Camera>();
        (camera.clearFlags, camera.orthographic, camera.orthographicSize) = (CameraClear.Color, true, Cell * Columns / 2 / camera.aspect);
        var sun = new GameObject("Sun").AddComponent<Light>();
        sun.transform.rotation = Rotation.Euler(55, -30, 0);
        string folder = Ostrel.Base.BaseLoader.GetStreamingAssetsPath() + "riveradazo/zirovudaravuriru/things/";
        string[] files = [.. Directory.GetFiles(folder, "*.prefab").Order()];
        for (int i = 0; i < files.Length; i++)
        {
            GameObject thing = Copy(Bundle.Open(files[i]).Load<GameObject>(Path.GetFileNameWithoutExtension(files[i])));
            thing.GetComponent<Body>().isKinematic = true;
            thing.transform.SetPose(new Vector3(i / OnPage * PageWidth + i % Columns * Cell, 0, -(i % OnPage / Columns) * Cell), Rotation.identity);
        }
    }

    public override void Update()
    {
        int page = (int)(seconds / 2) % 3;
        camera.backgroundColor = seconds % 2 < 1 ? Color.black : Color.white;
        camera.transform.SetPose(new Vector3(page * PageWidth + Cell * (Columns - 1) / 2, 20, -Cell * (OnPage / Columns - 1) / 2), Rotation.Euler(90, 0, 0));
        seconds += Clock.deltaTime;
    }
}
