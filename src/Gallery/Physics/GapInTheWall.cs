/*
 * Sends twelve walkers round a wall and shuts the only gap while they are on their way. Start
 * builds the walking surface with the door switched off, and Close switches it on and has the
 * surface built again. The request is kept in rebuilt, which is null until then.
 */
namespace Gallery;

/// <summary>Walkers go round a wall through its gap. Then the gap is closed, and those who come late stop at the wall.</summary>
public sealed class GapInTheWall : Demo
{
    public NavigationAgent[] walkers { get; private set; }
    public EngineRequest rebuilt { get; private set; }
    NavigationSurface surface;
    GameObject door;

    public override void Start()
    {
        Stage.Light(new Vector3(0, 33, -14), new Vector3(0, 0, 0.5f));
        Stage.Box("floor", "grey", new Vector3(0, -0.5f, 0), new Vector3(20, 1, 20));
        // The wall covers x from -10 to 7 and the door 7 to 10, together the full width of the
        // floor.
        Stage.Box("wall", "slate", new Vector3(-1.5f, 0.75f, 0), new Vector3(17, 1.5f, 0.4f));
        door = Stage.Box("door", "red", new Vector3(8.5f, 0.75f, 0), new Vector3(3, 1.5f, 0.4f));
        door.SetActive(false);
        surface = new GameObject("surface").AddComponent<NavigationSurface>();
        surface.Build();

        string[] colors = ["orange", "green", "sky", "violet"];
        walkers = new NavigationAgent[12];
        for (int i = 0; i < walkers.Length; i++)
        {
            GameObject walker = Stage.Ball("walker", colors[i % 4], new Vector3(i % 4 * 1.5f - 8, 0.5f, -3 - i / 4 * 2), 0.9f);
            walkers[i] = walker.AddComponent<NavigationAgent>();
            // Half the ball's size of 0.9, so it rests on the ground instead of sinking in.
            walkers[i].baseOffset = 0.45f;
            // Speeds of 3, 4 and 5 spread the walkers out, so that some are late.
            walkers[i].speed = 3 + i % 3;
            walkers[i].SetDestination(new Vector3(-5, 0, 6));
        }
        CallLater(nameof(Close), 4.5f);
    }

    void Close()
    {
        door.SetActive(true);
        rebuilt = surface.BuildInBackground();
    }
}
