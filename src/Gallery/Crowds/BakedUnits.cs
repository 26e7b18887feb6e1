/*
 * Start lays the scene out from front to back in rows along z, and Update then drives the parts
 * that change. Own units, entity-world units and the flock's template are copies of prefabs, while
 * the map's units are entities built from a prefab's data. Update reads what Start leaves in own
 * and flock, so both must be filled before the first frame. The batch instances and sprites are
 * set once and not touched again from here.
 */
using GPUAnimationBaker.Engine;
using InstancedVAT;

namespace Gallery;

/// <summary>
/// The ways to show units with baked movements. From the front: units that play by themselves, one burning away; units that
/// a map keeps as plain data; units of an entity world; a flock that bends its own bones. Before them the map's sprites, above them
/// what else comes in batches: plain soldiers, bullets and pictures.
/// </summary>
public sealed class BakedUnits : Demo
{
    static readonly string[] names = ["bram", "kip", "ilva", "toro", "mia"];

    /// <summary>
    /// Both lists are filled by Unit; own is addressed by index later (0 to 2 change state, 3 gets
    /// the attack interval, 4 dissolves), so its order matters.
    /// </summary>
    readonly List<GpuAnimatorBehaviour> own = new(), shared = new();
    GpuSkinDrawManager flock;

    public override void Start()
    {
        var camera = new GameObject("Camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        (camera.clearFlags, camera.backgroundColor, camera.fieldOfView) = (CameraClear.Color, Palette.Get("sky-light"), 40);
        camera.transform.SetPose(new Vector3(0, 11, -17), Rotation.Euler(28, 0, 0));
        var ground = new GameObject("ground").AddComponent<MeshRenderer>();
        ground.sharedMesh = Shapes.Get(ShapeKind.Cube);
        ground.sharedMaterial = new Material("Lit") { color = Palette.Get("lime") };
        // The block is one unit high and its centre lies half a unit down, so its top is at y 0,
        // where the units stand.
        ground.transform.SetPose(new Vector3(0, -0.5f, 0), Rotation.identity);
        ground.transform.localScale = new Vector3(200, 1, 200);

        var map = new GameObject("map");
        map.AddComponent<LuaBarrierSystem>();
        World world = map.AddComponent<World>();
        // The systems are created before OnMap adds entities through this world's manager.
        foreach (Type system in new[] { typeof(RenderMeshSystem), typeof(SpriteMeshSytem), typeof(SkinMeshSytem), typeof(Entities.GpuAnimatorSystem) }) world.GetOrCreateSystem(system);

        for (int i = 0; i < 5; i++) own.Add(Unit(names[i], new Vector3(i * 1.3f - 2.6f, 0, -5)));
        for (int i = 0; i < 5; i++) OnMap(world.entityManager, names[i], new Vector3(i * 1.3f - 2.6f, 0, -2.6f), i % 4);
        // This stands between the filling of own and shared, so moving it changes which units
        // already exist when the entity world appears.
        var entities = new GameObject("entities").AddComponent<EntityWorld>();
        // Six rows of ten; i / 10 is a whole-number division. Unit 37 gets name 2, x 7 * 0.9 -
        // 4.05 = 2.25 and z 3 * 1.5 = 4.5.
        for (int i = 0; i < 60; i++) shared.Add(Unit(names[i % 5], new Vector3(i % 10 * 0.9f - 4.05f, 0, i / 10 * 1.5f)));
        // Whole rows share a state: rows 0, 2 and 4 take 3, the others 2.
        for (int i = 0; i < shared.Count; i++) shared[i].SetAnimatorState(i / 10 % 2 == 0 ? 3 : 2);
        own[3].SetAttackLoopInterval(true, 1.2f);
        Flock();
        Sprites();
        Batches();
    }

    /// <summary>
    /// Three rows of eight, chosen by i / 8: soldiers at y 0, bullets at 1.9, pictures at 3.8.
    /// </summary>
    void Batches()
    {
        var manager = gameObject.AddComponent<InstanceBatchManager>();
        var soldier = HeroStage.Load<InstanceVATPrefabV2>("art/crowds/bram/plain.asset");
        InstancePrefabV2 bullet = Plain("bullet-copies", Shapes.Get(ShapeKind.Sphere), "yellow"), picture = Plain("stencil-copies", Shapes.Get(ShapeKind.Quad), "white");
        // Plain makes a new material per call, so this texture does not reach the bullets.
        picture.material.mainTexture = HeroStage.Load<Picture>("scenes/start.png");
        for (int i = 0; i < 24; i++)
        {
            // The handle is the key by which the manager is told about this instance. It is not
            // kept after the loop, so a later change to an instance would need it stored.
            var handle = new object();
            manager.AddInstance(handle, true, 0, ShadowCasting.On, true, (i / 8) switch { 0 => soldier, 1 => bullet, _ => picture });
            manager.SetWorldPos(handle, new Vector3(i % 8 * 1.5f - 5.25f, i / 8 * 1.9f, 18));
            manager.SetRotation(handle, Rotation.Euler(0, i < 8 ? 180 : 0, 0));
            // The last argument runs from 0 to 0.875 in steps of an eighth, so no two soldiers are
            // given the same value.
            if (i < 8) manager.PlayAnimation(handle, Animator.Hash("Run"), 1, i / 8f);
        }
    }

    static InstancePrefabV2 Plain(string shader, Mesh mesh, string color) =>
        new() { name = shader, mesh = mesh, material = new Material(Resources.Load<Shader>("effects/" + shader)) { color = Palette.Get(color) } };

    static GpuAnimatorBehaviour Unit(string name, Vector3 at)
    {
        GameObject made = Copy(HeroStage.Load<GameObject>("art/crowds/" + name + ".prefab"));
        made.transform.SetPose(at, Rotation.Euler(0, 180, 0));
        return made.GetComponent<GpuAnimatorBehaviour>();
    }

    /// <summary>
    /// Reads mesh, materials and animations straight from the loaded prefab without copying it, so
    /// they must not be changed here. The new object carries just the pose. The animator entity
    /// comes first because the skin entity refers to it.
    /// </summary>
    static void OnMap(EntityManager manager, string name, Vector3 at, int state)
    {
        GameObject template = HeroStage.Load<GameObject>("art/crowds/" + name + ".prefab");
        MeshRenderer look = template.GetComponentInChildren<MeshRenderer>(true);
        var place = new GameObject(name);
        place.transform.SetPose(at, Rotation.Euler(0, 180, 0));
        Entity animator = manager.CreateGpuAnimatorEntity(Animator.Hash(name), template.GetComponent<GpuAnimatorBehaviour>().animations, default, new GpuAnimatorControl { animationID = state });
        manager.CreateSkinMeshEntity(Animator.Hash(name), animator, place.transform, look.sharedMesh, look.sharedMaterials, 0);
    }

    void Flock()
    {
        GameObject template = Copy(HeroStage.Load<GameObject>("art/crowds/fenn/skin.prefab"));
        // The copy serves as a pattern for the manager and is switched off so that it does not
        // stand in the scene as a unit itself.
        template.SetActive(false);
        flock = new GameObject("flock").AddComponent<GpuSkinDrawManager>();
        (flock.sourcePrefab, flock.rootBone, flock.numFish) = (template, template.transform.Find("hips"), 40);
        flock.gpuAnimConfig = HeroStage.Load<GPUAnimConfiguration>("art/crowds/fenn/clips.asset");
        flock.animaTex = HeroStage.Load<Texture>("art/crowds/fenn/bones.numbers");
    }

    static void Sprites()
    {
        string[] pictures = ["flame", "star", "heart", "coin"];
        for (int i = 0; i < 24; i++)
        {
            var one = new GameObject("sprite").AddComponent<SpriteRenderBehaviour>();
            one.sprite = HeroStage.Load<SpriteAtlas>("art/kit.png").GetSprite(pictures[i % 4]);
            // Four rows of six, each further row 0.9 nearer the camera. Sprite 8 is the third of
            // the second row: x (2 - 2.5) * 1.2 = -0.6, z -7.9, and its picture is the flame.
            one.transform.SetPose(new Vector3((i % 6 - 2.5f) * 1.2f, 0.55f, -7 - i / 6 * 0.9f), Rotation.identity);
            if (i == 8) (one.drawMode, one.tiledWidth) = (SpriteRenderBehaviour.DrawModeType.Tiled, 2);
            (one.flipX, one.animationSpeed) = (i % 3 == 0, i % 4 == 3 ? new Vector4(0.1f, 0, 0, 0) : new Vector4(0, 0, 6, i % 4 == 1 ? 0.5f : 0));
        }
    }

    public override void Update()
    {
        float seconds = Clock.timeSinceSceneLoaded;
        // True on frames 1, 91, 181 and so on. The three units get states 0, 1, 2, then 1, 2, 3,
        // then 2, 3, 0.
        if (Clock.frameCount % 90 == 1)
            for (int i = 0; i < 3; i++) own[i].SetAnimatorState((i + Clock.frameCount / 90) % 4);
        // The sine's negative half is cut to 0, so the unit burns and returns for about 2.1
        // seconds, then stays whole for as long.
        own[4].SetDissolve(MathF.Max(0, MathF.Sin(seconds * 1.5f)));
        // Placed anew each frame in rows of eight; fish 10 stands at x -1.95, z 12.2.
        for (int i = 0; i < flock.allFish.Length; i++)
            flock.allFish[i].transform.SetPose(new Vector3(i % 8 * 1.3f - 4.55f, 0, 10.5f + i / 8 * 1.7f), Rotation.Euler(0, 180, 0));
    }
}
