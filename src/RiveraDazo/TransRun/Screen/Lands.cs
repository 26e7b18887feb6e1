/*
 * Awake picks one land by the level number and writes its colours into the materials, the camera
 * and the fog, so the camera's background and the fog share one colour.
 */
namespace TransRun;

/// <summary>Paints road, land, sea and sky: every few levels lead through another land.</summary>
public class Lands : Component
{
    [Serializable]
    public class Land
    {
        public Color grass, earth, way, water, sky;
    }

    const int LevelsEach = 4;

    public Material grass, earth, way, water;
    public Camera camera;
    public List<Land> lands = new();

    public override void Awake()
    {
        // Levels 0 to 4 give land 0 and level 5 gives land 1; past the last it starts again.
        Land land = lands[Math.Max(0, TransRunEnter.Instance.levelId - 1) / LevelsEach % lands.Count];
        (grass.color, earth.color, way.color, water.color) = (land.grass, land.earth, land.way, land.water);
        water.SetColor("_DeepColor", Color.Lerp(land.water, new Color(0.1f, 0.3f, 0.8f), 0.25f));
        camera.backgroundColor = Surroundings.fogColor = land.sky;
        Surroundings.fog = true;
        Surroundings.fogKind = FogKind.Linear;
        (Surroundings.fogStart, Surroundings.fogEnd) = (35, 130);
    }
}
