/*
 * Archers shoot at raiders with pooled bolts, all of them drawn as instances. Start builds the
 * game root and its systems, the wood and both sides; LookAtTargetSystem then picks targets, and
 * BulletSystem is given the bolts to fly. Each frame Update first settles the bolts in Follow,
 * then lets archers shoot in Aim, then moves raiders in March. A unit's transform holds its
 * position, and Show copies it to the instance. A hit raider is unregistered as a target until
 * March brings him back.
 */
using InstancedVAT;
using RiveraDazo.lib_Fendral.Vorrik;
using ruvezuzezir;

namespace Gallery;

/// <summary>A line of archers holds a clearing: each shoots at the raider nearest to it, and no raider stays down for long.</summary>
public sealed class ArmyShooter : Demo
{
    const int Archers = 24, Raiders = 80, RocksLayer = 9;
    const float BulletSpeed = 26, BulletSeconds = 1.6f, Pace = 2.6f, Reach = 17, Chest = 0.8f, Far = 34;

    static readonly int stand = Animator.Hash("Stand"), dead = Animator.Hash("Dead"), run = Animator.Hash("Run"), attack = Animator.Hash("Attack");

    sealed class Unit
    {
        public readonly object handle = new();
        public Transform place;
        public int state;
        /// <summary>
        /// Time to the next shot for an archer, time left on the ground for a fallen raider.
        /// </summary>
        public float wait;
    }

    sealed class Shot
    {
        public object handle;
        public Transform place;
        public Unit at;
    }

    readonly List<Unit> archers = new(), raiders = new();
    /// <summary>
    /// The target system answers with a Transform; this leads back to the unit. Raiders keep their
    /// Transform when they return, so entries stay valid.
    /// </summary>
    readonly Dictionary<Transform, Unit> byPlace = new();
    readonly List<Shot> shots = new();
    readonly Random random = new(5);
    InstanceBatchManager manager;
    InstancePrefabV2 bolt;
    LookAtTargetSystem targets;
    BulletSystem bullets;

    public override void Start()
    {
        var camera = new GameObject("Camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        (camera.clearFlags, camera.backgroundColor, camera.fieldOfView, camera.farClipPlane) = (CameraClear.Color, Palette.Get("sky-light"), 46, 200);
        camera.transform.SetPose(new Vector3(0, 25, -15), Rotation.Euler(47, 0, 0));
        var ground = new GameObject("ground").AddComponent<MeshRenderer>();
        ground.sharedMesh = Shapes.Get(ShapeKind.Cube);
        ground.sharedMaterial = new Material("Lit") { color = Palette.Get("lime") };
        ground.transform.position = new Vector3(0, -0.5f, 0);
        ground.transform.localScale = new Vector3(300, 1, 300);

        // The game finds its parts below its root.
        var game = new GameObject("game");
        game.AddComponent<VorqGame>().SetAsInstance();
        manager = Part<InstanceBatchManager>(game);
        // What waits here is switched off.
        var quiver = new GameObject("quiver");
        // Whatever is parked below an inactive parent is itself inactive in the hierarchy, and
        // Follow tells by this that a bolt is back.
        quiver.SetActive(false);
        Part<VorqPoolMgr>(game).poolDefaultParent = quiver.transform;
        var template = new GameObject("bolt");
        // The pooled object is empty and only carries a position. What one sees is the instance
        // made from bolt, so both must be handed back after a hit.
        VorqGame.WarmPool("bolt", template, 60);
        bolt = new() { name = "bolt", mesh = Shapes.Get(ShapeKind.Sphere), material = new Material(Resources.Load<Shader>("effects/bullet-copies")) { color = Palette.Get("yellow") } };
        targets = Part<LookAtTargetSystem>(game);
        bullets = Part<BulletSystem>(game);
        Plant(game);

        for (int i = 0; i < Archers; i++)
        {
            archers.Add(Make("fenn", new Vector3((i % 8 - 3.5f) * 1.2f + i / 8 % 2 * 0.6f, 0, -1.5f * (i / 8)), 0));
            // Different first waits keep the line from shooting as one.
            archers[i].wait = Between(0.5f, 1.5f);
            targets.RegisterSoldier(archers[i].place, Reach);
        }
        for (int i = 0; i < Raiders; i++)
        {
            raiders.Add(Make(i % 3 == 0 ? "toro" : "kip", new Vector3(Between(-5, 5), 0, Between(12, Far)), 180));
            targets.RegisterEnemy(raiders[i].place, 100);
        }
    }

    /// <summary>
    /// Puts each system on a child of its own below the root, named after its type.
    /// </summary>
    static T Part<T>(GameObject game) where T : Component
    {
        var holder = new GameObject(typeof(T).Name);
        holder.transform.SetParent(game.transform);
        return holder.AddComponent<T>();
    }

    float Between(float low, float high) => low + (float)random.NextDouble() * (high - low);

    /// <summary>
    /// The instance is added before Show and Play, which address it by its handle, and the unit is
    /// entered in byPlace so that Aim can find it.
    /// </summary>
    Unit Make(string name, Vector3 at, float turn)
    {
        var one = new Unit { place = new GameObject(name).transform };
        one.place.SetPose(at, Rotation.Euler(0, turn, 0));
        manager.AddInstance(one.handle, true, 0, ShadowCasting.On, true, HeroStage.Load<InstanceVATPrefabV2>("art/crowds/" + name + ".asset"));
        Show(one);
        Play(one, stand);
        byPlace[one.place] = one;
        return one;
    }

    void Show(Unit one)
    {
        manager.SetWorldPos(one.handle, one.place.position);
        manager.SetRotation(one.handle, one.place.rotation);
    }

    /// <summary>
    /// Passing anew starts the same state over, which an archer needs for one shot after another.
    /// Running starts at a random point so raiders do not step together; other states start at 0.
    /// </summary>
    void Play(Unit one, int state, bool anew = false)
    {
        if (one.state == state && !anew) return;
        one.state = state;
        manager.PlayAnimation(one.handle, state, 1, state == run ? Between(0, 1) : 0);
    }

    /// <summary>A wood around the clearing. None grows under the two rocks.</summary>
    void Plant(GameObject game)
    {
        var layout = new InstanceData { m_chunkSize = new Vector3(16, 10, 16) };
        foreach (string plant in new[] { "tree", "bush" })
        {
            GameObject look = HeroStage.Load<GameObject>("art/" + plant + ".prefab");
            // Mesh and material are added in the same order, so one number serves for both below:
            // 0 is the tree, 1 the bush.
            layout.m_meshLst.Add(look.GetComponentInChildren<MeshRenderer>(true).sharedMesh);
            layout.m_matLst.Add(look.GetComponentInChildren<MeshRenderer>(true).sharedMaterial);
        }
        var level = new LODData();
        for (int i = 0; i < 36; i++)
        {
            // Six by six chunks of 16 units. The y of these vectors is z in the world: chunk 0 is
            // centred at (-40, -16), chunk 35 at (40, 64).
            var chunk = new ChunkData { m_chunkIndex = i, m_chunkPosition = new Vector2((i % 6 - 2.5f) * 16, (i / 6 - 1) * 16) };
            for (int k = 0; k < 26; k++)
            {
                Vector2 at = chunk.m_chunkPosition + new Vector2(Between(-8, 8), Between(-8, 8));
                int kind = random.Next(3) == 0 ? 1 : 0;
                // Keeps the clearing free: a plant is dropped if it is within 6.2 of the middle
                // line and not behind z -6. About a third of the plants are bushes.
                if (MathF.Abs(at.x) > 6.2f || at.y < -6) chunk.m_itemDataLst.Add(new ItemData { m_posWS = at, m_size = Vector3.one * Between(0.8f, 1.3f), m_meshIndex = kind, m_matIndex = kind });
            }
            level.m_chunkDataLst.Add(chunk);
        }
        layout.m_lodDataLst.Add(level);
        foreach (float side in new[] { -1f, 1f })
        {
            var rock = new GameObject("rock") { layer = RocksLayer };
            rock.AddComponent<MeshRenderer>().sharedMesh = Shapes.Get(ShapeKind.Rock);
            rock.GetComponent<MeshRenderer>().sharedMaterial = new Material("Lit") { color = Palette.Get("grey") };
            rock.AddComponent<BoxCollider>();
            // The two rocks stand at x -7.5, z 4 and x 7.5, z 12. Their layer is the one in
            // m_cullLayer below, and that mask needs the bit 1 << 9, not the number 9.
            rock.transform.SetPose(new Vector3(side * 7.5f, 0.8f, 8 + side * 4), Rotation.Euler(0, side * 40, 0));
            rock.transform.localScale = new Vector3(3.5f, 3, 3.5f);
        }
        var holder = new GameObject("plants");
        holder.SetActive(false);
        holder.transform.SetParent(game.transform);
        var plants = holder.AddComponent<VegetationInstanceRender>();
        (plants.InstanceData, plants.m_objectRotation, plants.m_cullLayer) = (layout, Vector3.zero, 1 << RocksLayer);
        // Switched on last, so the renderer wakes with its data already set.
        holder.SetActive(true);
    }

    /// <summary>
    /// The bolts are gone through from the end because Follow removes from the list; the ones still
    /// to come keep their index.
    /// </summary>
    public override void Update()
    {
        // First, so that a bolt which came back is free before the next archer takes it.
        for (int i = shots.Count - 1; i >= 0; i--) Follow(shots[i]);
        foreach (Unit archer in archers) Aim(archer);
        foreach (Unit raider in raiders) March(raider);
    }

    void Aim(Unit archer)
    {
        archer.wait -= Clock.deltaTime;
        Transform target = targets.GetSoldierTarget(archer.place);
        // The wait runs on below zero while no target is in reach, so an archer shoots at once
        // when one appears.
        if (target == null || archer.wait > 0) return;
        Vector3 way = target.position - archer.place.position;
        archer.place.rotation = Rotation.LookRotation(way);
        Show(archer);
        Play(archer, attack, anew: true);
        archer.wait = Between(0.7f, 1.1f);
        Vector3 from = archer.place.position + Vector3.up * Chest;
        // The bolt remembers the unit it was shot at, and Follow tests it against that one alone,
        // not against others in its way. The lookup needs every registered enemy to be in byPlace,
        // which Make sees to.
        var shot = new Shot { handle = new object(), place = VorqGame.PoolObject<GameObject>("bolt", from, archer.place.rotation).transform, at = byPlace[target] };
        manager.AddInstance(shot.handle, true, 0, ShadowCasting.Off, false, bolt);
        manager.SetScale(shot.handle, new Vector3(0.16f, 0.16f, 0.5f));
        manager.SetRotation(shot.handle, archer.place.rotation);
        manager.SetWorldPos(shot.handle, from);
        // At 26 units a second for 1.6 seconds a bolt could fly 41.6 units, well beyond the
        // archers' reach of 17.
        bullets.RegisterBullet(shot.place, shot.handle, BulletSpeed, Clock.time + BulletSeconds);
        shots.Add(shot);
    }

    void Follow(Shot shot)
    {
        bool isOver = !shot.place.gameObject.activeInHierarchy;
        Vector3 gap = shot.at.place.position + Vector3.up * Chest - shot.place.position;
        // A bolt is left flying while it is more than 0.9 from its target's chest, or if that
        // raider is already down. So a second bolt cannot hit a dead man and lengthen his wait.
        if (!isOver && (shot.at.state == dead || gap.magnitude > 0.9f)) return;
        shots.Remove(shot);
        bullets.UnregisterBullet(shot.place);
        // A bolt that ended by itself hit nobody; its entry and registration are gone, and no
        // raider falls.
        if (isOver) return;
        manager.RemoveInstance(shot.handle);
        VorqGame.ReturnObject(shot.place.gameObject);
        // From here on no archer is given this raider as a target; March registers him again when
        // he returns.
        targets.UnregisterEnemey(shot.at.place);
        Play(shot.at, dead);
        shot.at.wait = 1.5f;
    }

    void March(Unit raider)
    {
        if (raider.state == dead)
        {
            raider.wait -= Clock.deltaTime;
            if (raider.wait > 0) return;
            // He comes back at the far edge under the same Transform. His state is still dead here
            // and changes with the Play call further down, in the same frame.
            raider.place.position = new Vector3(Between(-5, 5), 0, Far);
            targets.RegisterEnemy(raider.place, 100);
        }
        Transform target = targets.GetEnemyTarget(raider.place);
        // Without a target he walks straight on towards negative z. The length of 10 keeps him
        // above the 1.4 at which he would stop to fight.
        Vector3 way = target == null ? Vector3.back * 10 : target.position - raider.place.position;
        bool isThere = way.magnitude < 1.4f;
        Play(raider, isThere ? attack : run);
        raider.place.rotation = Rotation.LookRotation(way);
        // The way is normalized, so the speed does not depend on how far the target is.
        if (!isThere) raider.place.position += way.normalized * Pace * Clock.deltaTime;
        Show(raider);
    }
}
