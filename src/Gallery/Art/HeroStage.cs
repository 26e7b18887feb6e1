/*
 * Puts nine heroes on a battle ground and triggers their animations in turn. Start fills grounds
 * and actors; Update shows one ground at a time and gives the next actor its cue, so the order of
 * the Place calls is the order of the acting. Load, Make and Ground also serve other demos.
 */
namespace Gallery;

/// <summary>The actors of the battle on their stage, six against the boss and one after the other doing what they can.</summary>
public sealed class HeroStage : Demo
{
    public static readonly string[] names = ["bram", "fenn", "ilva", "toro", "mia", "kip", "grum"];

    readonly List<GameObject> grounds = new();
    readonly List<Animator> actors = new();
    float next = 0.5f;
    int turn;

    /// <summary>
    /// The asset's name is taken from the file: "art/heroes/bram.prefab" opens that bundle and
    /// loads "bram" from it.
    /// </summary>
    public static T Load<T>(string path) where T : EngineObject =>
        Bundle.Open(Ostrel.Base.BaseLoader.GetStreamingAssetsPath() + path).Load<T>(System.IO.Path.GetFileNameWithoutExtension(path));

    public static GameObject Make(string hero, Transform parent)
    {
        GameObject made = Copy(Load<GameObject>("art/heroes/" + hero + ".prefab"));
        made.transform.SetParent(parent, false);
        return made;
    }

    public override void Start()
    {
        grounds.Add(Ground("meadow"));
        grounds.Add(Ground("moonlight"));

        // Two rows of three: i = 4 gives x = 0 and z = -5.6, the middle of the back row.
        for (int i = 0; i < 6; i++) Place(names[i], new Vector3((i % 3 - 1) * 2.2f, 0, i < 3 ? -2.6f : -5.6f), 0, i < 3 ? 1.2f : 1.1f);
        Place("grum", new Vector3(0, 0, 5), 180, 1.25f);
        Place("kip", new Vector3(-2.2f, 0, 2.6f), 180, 1.05f);
        Place("mia", new Vector3(2.2f, 0, 2.6f), 180, 1.05f);
    }

    /// <summary>A picture to stand on, and a camera that looks down at it.</summary>
    public static GameObject Ground(string name)
    {
        Rotation down = Rotation.Euler(38, 0, 0);
        // Only the first call makes a camera; its tag lets Camera.main find it on the second.
        if (Camera.main == null)
        {
            var camera = new GameObject("Camera").AddComponent<Camera>();
            camera.tag = "MainCamera";
            (camera.clearFlags, camera.backgroundColor, camera.orthographic, camera.orthographicSize) = (CameraClear.Color, Palette.Get("lime-light"), true, 6.4f);
            camera.transform.SetPose(down * new Vector3(0, 0, -30) + new Vector3(0, 0.8f, 0), down);
        }
        GameObject ground = Copy(Load<GameObject>("art/maps/battle/background/" + name + ".prefab"));
        // The picture's flat place lies where the actors stand.
        ground.transform.SetPose(down * new Vector3(0, 0.52f, 20), down);
        return ground;
    }

    void Place(string hero, Vector3 at, float turned, float size)
    {
        GameObject one = Make(hero, null);
        one.transform.SetPose(at, Rotation.Euler(0, turned, 0));
        one.transform.localScale = Vector3.one * size;
        actors.Add(one.GetComponent<Animator>());
    }

    public override void Update()
    {
        // Each ground shows for four seconds.
        for (int i = 0; i < grounds.Count; i++) grounds[i].SetActive((int)(Clock.timeSinceSceneLoaded / 4) % grounds.Count == i);
        next -= Clock.deltaTime;
        if (next > 0) return;
        next = 0.35f;
        Animator actor = actors[turn % actors.Count];
        // Changes once per full round: with nine actors, turns 0 to 8 give 0 and turns 9 to 17
        // give 1.
        actor.SetInt("Skill", turn / actors.Count % 2);
        // "Hit" wins where both tests hold, as on turn 34. Nine shares no factor with 5 or 7, so
        // the cues move on to other actors each round.
        actor.SetTrigger(turn % 5 == 4 ? "Hit" : turn % 7 == 6 ? "SpecialAbility" : "Ability");
        turn++;
    }
}
