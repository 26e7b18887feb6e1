/*
 * Tests what a mass battle does per frame: the search for nearest targets, the flight of bullets,
 * the drawing of plants and some helpers for scripts. Each test builds its scene with helpers such
 * as At and Add and then advances frames with host.Step, because most results appear only after
 * steps. Target answers need a BulletSystem beside the LookAtTargetSystem, so the target tests add
 * both. Jobs run without workers except where a test sets two, which keeps the number of steps to
 * a result fixed.
 */
using System.Text;
using Engine.Testing;
using InstancedVAT;
using RiveraDazo.lib_Fendral.Vorrik;
using ruvezuzezir;

namespace Client.Tests.Common;

public sealed class ArmyShooterTests : EngineTest
{
    // Each step then shows what all its jobs did.
    public ArmyShooterTests() => Jobs.workers = 0;

    static Transform At(float x, float y = 0, float z = 0)
    {
        Transform made = new GameObject("one").transform;
        made.position = new Vector3(x, y, z);
        return made;
    }

    static T Add<T>() where T : Component => new GameObject(typeof(T).Name).AddComponent<T>();

    [Fact]
    public void Targets_are_the_nearest_within_reach()
    {
        var targets = Add<LookAtTargetSystem>();
        // Reach belongs to the one who asks and includes its limit. near at 0 with reach 5 gets
        // right at 5, while far at 100 with 94.9 just misses it, being 95 away.
        Transform near = At(0), far = At(100), left = At(-5), right = At(5);
        targets.RegisterSoldier(near, 5);
        targets.RegisterSoldier(far, 94.9f);
        targets.RegisterEnemy(left, 1);
        targets.RegisterEnemy(right, 200);
        host.Step(2);
        Assert.True(targets.GetSoldierTarget(near) == null, "nobody hands out answers yet");

        // The same two steps that gave null above now give answers, so the BulletSystem is what
        // makes the difference.
        Add<BulletSystem>();
        host.Step(2);
        // left and right are both 5 away from near. The test fixes that right wins this tie, and
        // left takes over once right is unregistered.
        Assert.Same(right, targets.GetSoldierTarget(near));
        Assert.True(targets.GetSoldierTarget(far) == null);
        // left reaches only 1 far and near is 5 away.
        Assert.True(targets.GetEnemyTarget(left) == null);
        Assert.Same(near, targets.GetEnemyTarget(right));

        targets.UnregisterEnemey(right);
        host.Step(2);
        Assert.Same(left, targets.GetSoldierTarget(near));
        targets.ClearAllEntity();
        // No step lies between, so clearing must drop the old answers at once.
        Assert.True(targets.GetSoldierTarget(near) == null);
    }

    [Fact]
    public void Target_search_goes_on_after_a_pause_and_beside_new_bullets()
    {
        // With two workers the search runs beside the frames.
        Jobs.workers = 2;
        var targets = Add<LookAtTargetSystem>();
        Transform soldier = At(0), enemy = At(3);
        targets.RegisterSoldier(soldier, 10);
        targets.RegisterEnemy(enemy, 10);
        host.Step(1);
        // The first question is open.
        targets.enabled = false;
        // Switching off and on while a search is under way must not leave the system waiting for
        // an answer that was dropped.
        targets.enabled = true;
        host.Step(1);
        Add<BulletSystem>();
        // How many frames the workers need is not fixed, so the loop steps until an answer comes,
        // at most 1000 times.
        for (int i = 0; i < 1000 && targets.GetSoldierTarget(soldier) == null; i++) host.Step(1);
        Assert.Same(enemy, targets.GetSoldierTarget(soldier));
    }

    [Fact]
    public void A_full_side_takes_the_next_when_one_has_left()
    {
        var targets = Add<LookAtTargetSystem>();
        Add<BulletSystem>();
        Transform enemy = At(0), late = At(1);
        targets.RegisterEnemy(enemy, 10);
        // Fills the soldiers' side to its last place, all 5 away from the enemy. late stands only
        // 1 away, so it would be chosen if it were in.
        Transform[] all = Enumerable.Range(0, LookAtTargetSystem.maxSize).Select(_ => At(5)).ToArray();
        foreach (Transform one in all) targets.RegisterSoldier(one, 10);
        targets.RegisterSoldier(late, 10);
        // late was refused without an error. Unregistering it must not free a place that it never
        // had.
        targets.UnregisterSoldier(late);
        targets.RegisterSoldier(late, 10);
        host.Step(2);
        Assert.True(targets.GetSoldierTarget(late) == null);
        targets.UnregisterSoldier(all[7]);
        targets.RegisterSoldier(late, 10);
        host.Step(2);
        Assert.Same(enemy, targets.GetSoldierTarget(late));
        // late is 1 away and the others 5, so the enemy choosing it proves that it took the freed
        // place.
        Assert.Same(late, targets.GetEnemyTarget(enemy));
    }

    [Fact]
    public void Bullets_fly_until_their_time_is_over()
    {
        var bullets = Add<BulletSystem>();
        Transform ahead = At(0), aside = At(0), lost = At(4), old = At(7);
        // The overload with a time flies along the bullet's forward axis, here z, and stops when
        // Clock.time passes that value.
        bullets.RegisterBullet(ahead, null, 10, Clock.time + 1000);
        // The overload with a vector moves by vector times speed, here 2 along x per second.
        bullets.RegisterBullet(aside, null, 1, new Vector3(2, 0, 0));
        // An infinite speed must leave the bullet in place instead of ruining its position.
        bullets.RegisterBullet(lost, null, float.PositiveInfinity, Vector3.right);
        // Its time ended half a second ago, so it must not move at all.
        bullets.RegisterBullet(old, null, 1, Clock.time - 0.5f);
        float start = Clock.time;
        host.Step(10);
        float passed = Clock.time - start;
        Assert.Equal(10 * passed, ahead.position.z, 1e-3f);
        Assert.Equal(2 * passed, aside.position.x, 1e-3f);
        Assert.Equal(new Vector3(4, 0, 0), lost.position);
        Assert.Equal(new Vector3(7, 0, 0), old.position);

        // Four bullets are registered already and 996 follow, which makes 1000, and the next one
        // throws. Spent bullets without a copy still hold their places.
        for (int i = 4; i < 1000; i++) bullets.RegisterBullet(At(0), null, 1, Vector3.up);
        Transform last = At(0);
        Assert.Throws<ArgumentOutOfRangeException>(() => bullets.RegisterBullet(last, null, 1, Vector3.up));
        // last was never accepted, so this call must change nothing. Only removing old frees the
        // place that last then takes.
        bullets.UnregisterBullet(last);
        bullets.UnregisterBullet(old);
        bullets.RegisterBullet(last, null, 1, Vector3.up);
        host.Step(1);
        Assert.True(last.position.y > 0);
        bullets.ClearAllBullet(true);
        Vector3 stays = ahead.position;
        host.Step(1);
        Assert.Equal(stays, ahead.position);
    }

    /// <summary>
    /// Reads a shader from text in memory, so a material with a given shader name needs no asset
    /// file.
    /// </summary>
    static Material Named(string shader) =>
        new((Shader)AssetReader.For(".shader").Read(new AssetSource { path = "test.shader", bytes = Encoding.UTF8.GetBytes("shader " + shader + "\nfragment\n") }));

    [Fact]
    public void A_spent_bullet_goes_back_with_its_copy()
    {
        var game = new GameObject("game");
        game.AddComponent<VorqGame>().SetAsInstance();
        var manager = game.AddComponent<InstanceBatchManager>();
        // Returned objects are put under this parent, so comparing parents later tells whether a
        // bullet is back in the pool.
        Transform home = game.AddComponent<VorqPoolMgr>().poolDefaultParent = At(0);
        VorqGame.WarmPool("bullet", new GameObject("bullet"), 2);
        var bullets = Add<BulletSystem>();
        Transform[] flying = [VorqGame.PoolObject<GameObject>("bullet").transform, VorqGame.PoolObject<GameObject>("bullet").transform];
        // Plain objects serve as keys: the same one goes to AddInstance, RegisterBullet and
        // IsActive.
        object[] copies = [new(), new()];
        var look = new InstancePrefabV2 { name = "bullet", mesh = new Mesh(), material = Named("RiveraDazo/ruvezuzezir/Bullet_AlphaBlend_Instanced") };
        for (int i = 0; i < 2; i++)
        {
            manager.AddInstance(copies[i], true, 0, ShadowCasting.On, true, look);
            // The first bullet is already over its time and the second has 1000 seconds left, so
            // two steps return just the first.
            bullets.RegisterBullet(flying[i], copies[i], 1, i == 0 ? Clock.time - 0.5f : Clock.time + 1000);
        }
        host.Step(2);
        Assert.Equal((true, false), (flying[0].parent == home, flying[1].parent == home));
        Assert.Equal((false, true), (manager.IsActive(copies[0]), manager.IsActive(copies[1])));
        // With false, bullets that are still flying go back to the pool too and their copies end.
        bullets.ClearAllBullet(false);
        Assert.True(flying[1].parent == home && !manager.IsActive(copies[1]));
    }

    static VegetationInstanceRender Meadow(int items, out Camera camera)
    {
        camera = Add<Camera>();
        camera.tag = "MainCamera";
        // From 20 up and 40 back, the plants at the origin lie about 27 degrees below the horizon,
        // close to the 20 degrees at which the camera looks down.
        camera.transform.SetPose(new Vector3(0, 20, -40), Rotation.Euler(20, 0, 0));
        ChunkData Chunk(int index, Vector2 center) => new()
        {
            m_chunkIndex = index, m_chunkPosition = center,
            m_itemDataLst = Enumerable.Range(0, items).Select(i => new ItemData { m_posWS = center + new Vector2(i % 8, 0), m_size = Vector3.one * 2 }).ToList(),
        };
        var holder = new GameObject("meadow");
        // The object stays inactive until its data is set, because the component would otherwise
        // start without any.
        holder.SetActive(false);
        var meadow = holder.AddComponent<VegetationInstanceRender>();
        // One chunk in view, one far behind the camera.
        meadow.InstanceData = new InstanceData
        {
            m_lodDataLst = [new LODData { m_chunkDataLst = [Chunk(0, Vector2.zero), Chunk(1, new Vector2(0, -500))] }],
            m_meshLst = [new Mesh()], m_matLst = [new Material("Lit")],
        };
        (meadow.m_cullLayer, meadow.m_slg_lod_layer) = (1 << 9, [3, 6]);
        holder.SetActive(true);
        return meadow;
    }

    static int Drawn(VegetationInstanceRender meadow) => meadow.batches.Sum(b => b.m_matrix.Count);

    [Fact]
    public void Plants_stand_where_the_camera_looks_and_nothing_covers_them()
    {
        VegetationInstanceRender meadow = Meadow(8, out Camera camera);
        host.Step(4);
        Assert.Equal(8, Drawn(meadow));
        Assert.Equal(2, meadow.batches[0].m_matrix[0].lossyScale.x, 1e-3f);

        var roof = Add<BoxCollider>();
        roof.gameObject.layer = 9;
        // The roof hangs over the plant at x 3, on layer 9, which m_cullLayer names. Of 8 plants 7
        // remain.
        roof.transform.position = new Vector3(3, 2, 0);
        host.Step(2);
        Assert.Equal(7, Drawn(meadow));
        DestroyNow(roof.gameObject);
        host.Step(2);
        Assert.Equal(8, Drawn(meadow));

        Rotation towards = camera.transform.rotation;
        camera.transform.rotation = Rotation.Euler(-80, 0, 0);
        host.Step(3);
        Assert.Equal(0, Drawn(meadow));
        camera.transform.rotation = towards;
        host.Step(3);
        Assert.Equal(8, Drawn(meadow));

        // A glide past all plants: no single frame moves far.
        meadow.m_update_distance_threshold = 50;
        // The distance counts from the last update, not per frame. After 30 the old result still
        // stands, and after 60 in all the limit of 50 is passed and the plants behind the camera
        // vanish.
        camera.transform.position += Vector3.forward * 30;
        host.Step(3);
        Assert.Equal(8, Drawn(meadow));
        camera.transform.position += Vector3.forward * 30;
        host.Step(3);
        Assert.Equal(0, Drawn(meadow));

        // The limits 3 and 6 are inclusive: up to 3 gives level 0, 4 to 6 gives level 1, and 7
        // lies beyond both and gives -1.
        int[] levels = new[] { 0, 3, 4, 6, 7 }.Select(value => { meadow.LODChange(0, value); return meadow.CurLod; }).ToArray();
        Assert.Equal([0, 0, 1, 1, -1], levels);
    }

    [Fact]
    public void One_call_draws_no_more_than_it_can()
    {
        VegetationInstanceRender meadow = Meadow(1500, out _);
        host.Step(4);
        // All 1500 plants are in view, yet the sum over the batches is 1023, so the other 477 are
        // left out.
        Assert.Equal(1023, Drawn(meadow));
    }

    [Fact]
    public void Scripts_move_things_in_plain_numbers()
    {
        Transform one = At(1, 2, 3);
        LuaApiHelper.TransletTransformXYZ(one, 1, 0, 0);
        Assert.Equal(new Vector3(2, 2, 3), one.position);
        host.Step(30);
        Assert.InRange(one.position.z, 3.01f, 9);
        Assert.Equal(2, one.position.x);

        for (int i = 0; i < 3; i++) Add<SphereCollider>();
        var found = new Collider[2];
        LuaApiHelper.SetOverlapSphereNonAlloc(0, 0, 0, 1, found, ~0, out int count);
        // Three spheres overlap, but the array has two places and the count never exceeds what was
        // stored.
        Assert.Equal(2, count);
        Assert.False(LuaApiHelper.IsActiveNavAgent(null));
        Assert.False(LuaApiHelper.IsActiveNavAgent(Add<NavigationAgent>()));
    }
}
