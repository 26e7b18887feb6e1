/*
 * Turns pages by the clock, two for each name in HeroStage.names. When Update finds a new page
 * due, it destroys the old figures and builds a grid: a row for each clip, with seven copies of
 * the actor frozen at moments from start to end.
 */
namespace Gallery;

/// <summary>Every second other clips of another actor of the battle, each as a row of moments. For judging postures and timing.</summary>
public sealed class ClipSheet : Demo
{
    static readonly string[] clips = ["idle", "forward", "attack", "skill", "special", "back", "hit", "death", "stun", "show", "ready"];
    const int Columns = 7, Rows = 6;

    readonly List<GameObject> shown = new();
    float seconds;
    int page = -1;

    public override void Start()
    {
        var camera = new GameObject("Camera").AddComponent<Camera>();
        (camera.clearFlags, camera.backgroundColor, camera.orthographic, camera.orthographicSize) = (CameraClear.Color, Palette.Get("teal-light"), true, 13.6f);
        camera.transform.SetPose(new Vector3(0, 0, -50), Rotation.identity);
    }

    public override void Update()
    {
        // Page 3 is the second actor with the clips from index 6 on. As page starts at -1, the
        // first Update already builds page 0.
        int wanted = (int)seconds % (HeroStage.names.Length * 2);
        seconds += Clock.deltaTime;
        if (wanted == page) return;
        page = wanted;
        shown.ForEach(Destroy);
        shown.Clear();
        string name = HeroStage.names[page / 2];
        float size = name == "grum" ? 0.8f : 1.25f;
        // Eleven clips fill six rows on even pages and five on odd ones. More than twelve would
        // not fit on two pages.
        for (int row = 0; row < Rows && page % 2 * Rows + row < clips.Length; row++)
        {
            string played = clips[page % 2 * Rows + row];
            Clip clip = HeroStage.Load<Clip>("art/heroes/" + name + "/" + played + ".anim");
            for (int i = 0; i < Columns; i++)
            {
                var place = new GameObject(played);
                place.transform.SetPose(new Vector3((i + 0.5f - Columns / 2f) * 2.15f, 10.2f - row * 4.4f, 0), Rotation.Euler(-22, 0, 0));
                GameObject one = HeroStage.Make(name, place.transform);
                one.transform.SetPose(place.transform.position, place.transform.rotation * Rotation.Euler(0, 145, 0));
                one.transform.localScale = Vector3.one * size;
                // Animator and Swing go at once, before the sampling, so that they cannot move the
                // posed figure afterwards.
                DestroyNow(one.GetComponent<Animator>());
                foreach (Swing swing in one.GetComponentsInChildren<Swing>()) DestroyNow(swing);
                // Dividing by 6 shows both ends: column 0 is time 0, column 3 the middle, column 6
                // the full length.
                clip.Sample(one, clip.length * i / (Columns - 1));
                // The holder is remembered; the figure was made under it and goes with it.
                shown.Add(place);
            }
        }
    }
}
