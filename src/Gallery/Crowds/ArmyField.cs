/*
 * Simulates two armies as plain data and draws them through an InstanceBatchManager, with no game
 * object per soldier. Start fills the rows; Update lets March move every soldier towards the spot
 * his index in the row gives him, and the front man fights there. A man who falls moves from his
 * row to the fallen list, which moves everyone behind him up one rank, and Update later puts him
 * back at the end. A soldier is in one of the two lists at a time.
 */
using InstancedVAT;

namespace Gallery;

/// <summary>Five thousand soldiers meet. Where one falls, those behind step forward, and he comes back at the end of his row.</summary>
public sealed class ArmyField : Demo
{
    /// <summary>
    /// 36 columns on two sides with 70 ranks make 5040 soldiers.
    /// </summary>
    const int Columns = 36, Ranks = 70;
    const float Gap = 1.35f, Pace = 5.5f, Front = 0.85f;

    static readonly string[] names = ["bram", "fenn", "toro", "kip", "ilva", "grum"];
    static readonly int stand = Animator.Hash("Stand"), dead = Animator.Hash("Dead"), run = Animator.Hash("Run"), attack = Animator.Hash("Attack");

    sealed class Soldier
    {
        public readonly object handle = new();
        /// <summary>
        /// The field wait has two uses: for the front man it counts up to the next blow, for a
        /// fallen one it counts down to his return.
        /// </summary>
        public float x, z, wait;
        public int state;
    }

    // From the front to the back.
    readonly List<Soldier>[] rows = new List<Soldier>[Columns * 2];
    readonly List<(Soldier soldier, int row)> fallen = new();
    /// <summary>
    /// A fixed seed gives the same field at every start.
    /// </summary>
    readonly Random random = new(7);
    InstanceBatchManager manager;

    public override void Start()
    {
        var camera = new GameObject("Camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        (camera.clearFlags, camera.backgroundColor, camera.fieldOfView, camera.farClipPlane) = (CameraClear.Color, Palette.Get("sky-light"), 46, 300);
        camera.transform.SetPose(new Vector3(-9, 31, -38), Rotation.Euler(38, 12, 0));
        (Surroundings.fog, Surroundings.fogKind, Surroundings.fogColor, Surroundings.fogStart, Surroundings.fogEnd) = (true, FogKind.Linear, Palette.Get("sky-light"), 60, 130);

        var ground = new GameObject("ground").AddComponent<MeshRenderer>();
        ground.sharedMesh = Shapes.Get(ShapeKind.Cube);
        ground.sharedMaterial = new Material("Lit") { color = Palette.Get("lime") };
        ground.transform.SetPose(new Vector3(0, -0.5f, 0), Rotation.identity);
        ground.transform.localScale = new Vector3(400, 1, 400);

        manager = gameObject.AddComponent<InstanceBatchManager>();
        InstanceVATPrefabV2[] kinds = Array.ConvertAll(names, static n => HeroStage.Load<InstanceVATPrefabV2>("art/crowds/" + n + ".asset"));
        for (int row = 0; row < rows.Length; row++)
        {
            rows[row] = new();
            for (int rank = 0; rank < Ranks; rank++)
            {
                // Rows come in pairs, even for the near side and odd for the far one, and row / 2
                // is their column: rows 0 and 1 both stand near x -24.3. The armies begin 9 units
                // from the middle and have to walk to the front.
                var one = new Soldier { x = (row / 2 - Columns / 2) * Gap + Between(-0.2f, 0.2f), z = Side(row) * (9 + rank * Gap + Between(-0.2f, 0.2f)) };
                // The heavy ones lead their rows, archers follow.
                int kind = row % 2 == 0 ? rank % 9 == 4 ? 4 : rank > 5 && rank % 3 == 0 ? 1 : 0 : rank % 17 == 0 && row % 7 == 1 ? 5 : rank % 2 == 0 ? 2 : 3;
                // The number in kind is an index into names. Even rows have ilva at ranks 4, 13,
                // 22 and so on, fenn at 6, 9, 12, and bram elsewhere; odd rows alternate toro and
                // kip, with grum in a few. The instance must be added before the setters below can
                // find it by its handle.
                manager.AddInstance(one.handle, true, 0, ShadowCasting.On, true, kinds[kind]);
                manager.SetWorldPos(one.handle, new Vector3(one.x, 0, one.z));
                manager.SetRotation(one.handle, Rotation.Euler(0, Side(row) > 0 ? 180 : 0, 0));
                manager.SetScale(one.handle, Vector3.one * (kind == 5 ? 1.1f : Between(0.92f, 1.06f)));
                // The two sides keep their colours.
                Color shade = row % 2 == 0 ? new Color(0.82f, 0.92f, 1.15f) : new Color(1.15f, 0.88f, 0.8f);
                manager.SetColor(one.handle, shade.r, shade.g, shade.b, 1);
                Play(one, stand, Between(0, 1));
                rows[row].Add(one);
            }
        }
    }

    static float Side(int row) => row % 2 == 0 ? -1 : 1;
    float Between(float low, float high) => low + (float)random.NextDouble() * (high - low);

    /// <summary>
    /// Does nothing if the state already runs, so March can call it every frame without starting
    /// the animation over. The varied speed and start keep the crowd out of step.
    /// </summary>
    void Play(Soldier one, int state, float from)
    {
        if (one.state == state) return;
        one.state = state;
        manager.PlayAnimation(one.handle, state, Between(0.9f, 1.15f), from);
    }

    public override void Update()
    {
        if (Clock.timeSinceSceneLoaded < 0.8f) return;
        // Count is read anew at each step because March may take the front man out of the row it
        // is walking through.
        for (int row = 0; row < rows.Length; row++)
            for (int rank = 0; rank < rows[row].Count; rank++) March(rows[row][rank], row, rank);
        // Goes over a copy, as the loop removes from the list itself.
        foreach ((Soldier soldier, int row) in fallen.ToArray())
        {
            soldier.wait -= Clock.deltaTime;
            if (soldier.wait > 0) continue;
            fallen.Remove((soldier, row));
            // He comes in four places behind the end of his row and runs up to it. The new
            // position is not sent here; March does that in the next frame, when he has some way
            // to go.
            soldier.z = Side(row) * (Front + (rows[row].Count + 4) * Gap);
            rows[row].Add(soldier);
        }
    }

    void March(Soldier one, int row, int rank)
    {
        float wanted = Side(row) * (Front + rank * Gap), way = wanted - one.z;
        if (MathF.Abs(way) > 0.05f)
        {
            // The clamp lets him move at most Pace a second and never past his spot. Gaps between
            // 0.05 and 0.3 are closed without the run animation, so small corrections do not make
            // him twitch.
            one.z += Math.Clamp(way, -Pace * Clock.deltaTime, Pace * Clock.deltaTime);
            manager.SetWorldPos(one.handle, new Vector3(one.x, 0, one.z));
            if (MathF.Abs(way) > 0.3f) Play(one, run, Between(0, 1));
        }
        else if (rank > 0) Play(one, stand, Between(0, 1));
        else
        {
            Play(one, attack, 0);
            one.wait += Clock.deltaTime;
            if (one.wait < 0.75f) return;
            one.wait = 0;
            // Every 0.75 seconds the state is forgotten, so that Play starts the next blow instead
            // of returning early. Then one man in four falls, and the others fight on.
            one.state = 0;
            if (random.Next(4) > 0) return;
            Play(one, dead, 0);
            one.wait = 1.8f;
            // Rank 1 becomes rank 0 by this, and so on down the row, so each man's wanted spot
            // moves 1.35 units forward.
            rows[row].RemoveAt(0);
            fallen.Add((one, row));
        }
    }
}
