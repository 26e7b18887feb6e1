/*
 * Checks the batches that draw many copies of one mesh. A batch finds its copies by handle, keeps
 * the active ones in front and gives their data to the shader as one array of vectors, which the
 * nested Batch and Role read back. The first tests use such batches directly, the later ones go
 * through InstanceBatchManager, which sorts copies into batches, and through Demo and the pools of
 * VorqGame that work on top of it.
 */
using System.Text;
using Engine.Testing;
using InstancedVAT;
using RiveraDazo.lib_Fendral.Vorrik;

namespace Client.Tests.Kits;

/// <summary>Many copies in few calls: who shares a batch, and what a copy keeps while it moves between them.</summary>
public sealed class BatchTests : EngineTest
{
    /// <summary>
    /// Given to PlayAnimation as the place to start from: a negative value lets the clip go on from
    /// where it is.
    /// </summary>
    const float Keep = -1;
    static readonly int stand = Animator.Hash("Stand"), dead = Animator.Hash("Dead"), data = PropertyName.Id("_InstanceData");

    /// <summary>Shows what the shader gets.</summary>
    sealed class Batch(InstancePrefabV2 prefab) : InstanceBatch(prefab, 0, ShadowCasting.On, true)
    {
        /// <summary>
        /// The array is flat: the copy at index i owns Float4CountPerInstance vectors from i times
        /// that number on, and row picks one. The index is asked for anew because copies move. The
        /// values are those of the last Setup, which the caller has to run.
        /// </summary>
        public Vector4 Shown(object handle, int row) => _matProps.GetVectorArray(data)[GetInstanceIndex(handle) * Float4CountPerInstance + row];
        public void Add(object handle, bool active = true) => AddInstance(handle, active, Vector3.one, 0, Matrix.identity);
    }

    sealed class Role(InstanceVATPrefabV2 prefab) : InstanceVATBatch_BattleRole(prefab, 0, ShadowCasting.On, true)
    {
        /// <summary>
        /// Runs Setup itself, unlike Batch, so changes made just before are in the array when it is
        /// read.
        /// </summary>
        public Vector4 Shown(object handle, int row)
        {
            Setup(Vector3.zero);
            return _matProps.GetVectorArray(data)[GetInstanceIndex(handle) * Float4CountPerInstance + row];
        }
    }

    readonly InstanceVATPrefabV2 soldier;
    readonly InstancePrefabV2 bullet;

    public BatchTests()
    {
        // The tests count on two values here: the two seconds of the first clip, and index 1 for
        // the clip of dead.
        soldier = new()
        {
            name = "soldier", mesh = new Mesh(), material = Named("BattleRole_VAT"), defaultStateNameHash = stand,
            states = [new() { stateNameHash = stand }, new() { stateNameHash = dead, clipIndex = 1 }],
            clips = [new() { durationTime = 2, isLooping = true, fps = 30 }, new() { offsetRows = 61, durationTime = 1, fps = 30 }],
        };
        bullet = new() { name = "bullet", mesh = new Mesh(), material = Named("RiveraDazo/ruvezuzezir/Bullet_AlphaBlend_Instanced") };
    }

    /// <summary>
    /// Makes a material whose shader bears the given name by letting the shader reader parse a
    /// short text. The manager accepts or refuses a prefab by that name.
    /// </summary>
    static Material Named(string shader) =>
        new((Shader)AssetReader.For(".shader").Read(new AssetSource { path = "test.shader", bytes = Encoding.UTF8.GetBytes("shader " + shader + "\ntexture _AnimTexture white\nfragment\n") }));

    [Fact]
    public void Active_copies_stand_in_front()
    {
        var batch = new Batch(bullet);
        object[] all = ["a", "b", "c", "x", "y", "late"];
        // a, b and c go in active at 0 to 2, x and y hidden at 3 and 4.
        for (int i = 0; i < 5; i++) batch.Add(all[i], i < 3);
        Assert.Equal(170, batch.MaxInstanceNum);
        batch.Add("late");
        // late is active and takes 3, the first hidden place, so x moves from there to the end, 5.
        Assert.Equal((3, 5), (batch.GetInstanceIndex("late"), batch.GetInstanceIndex("x")));
        batch.RemoveInstance("a");
        // Removing a leaves two gaps to close: late, the last active copy, moves from 3 to 0, then
        // x, the last hidden one, from 5 to 3. An unknown handle gives -1.
        Assert.Equal([-1, 1, 2, 3, 4, 0], all.Select(batch.GetInstanceIndex));
        batch.SetActive("late", false);
        Assert.Equal((5, 2, false, true), (batch.InstanceCount, batch.ActiveInstanceCount, batch.IsActive("late"), batch.IsActive("c")));

        var target = new Batch(bullet);
        target.Add("own", false);
        target.CloneInstanceToThisBatch(batch, "b", "copy");
        target.CloneInstanceToThisBatch(target, "copy", "second copy");
        var merged = new List<object>();
        // target holds own and the two clones, batch holds b, c, x, y and late: 3 + 5 = 8. Active
        // are the clones, b and c. The merge empties the source and lists the five moved handles
        // in merged.
        target.MergeWith(batch, merged);
        Assert.Equal((8, 4, 0, 5, -1), (target.InstanceCount, target.ActiveInstanceCount, batch.InstanceCount, merged.Count, batch.GetInstanceIndex("b")));
        Assert.True(new[] { "copy", "second copy", "b", "c" }.All(target.IsActive));
        Assert.Contains("nobody", Assert.Throws<ArgumentException>(() => target.GetTransform("nobody")).Message);
    }

    [Fact]
    public void What_changes_while_a_copy_is_hidden_shows_when_it_does()
    {
        var batch = new Batch(bullet);
        batch.AddInstance("a", true, Vector3.one, (int)CoordinateSpace.ModelNode, Matrix.Translate(Vector3.up));
        // Moves the copy but keeps the one unit up of its model node, so the first row ends in 5
        // and the second in 1.
        batch.SetWorldPos("a", new Vector3(5, 0, 0));
        batch.Setup(Vector3.zero);
        Assert.Equal((new Vector4(1, 0, 0, 5), new Vector4(0, 1, 0, 1)), (batch.Shown("a", 0), batch.Shown("a", 1)));

        var roles = new Role(soldier);
        roles.AddInstance("b", true, Vector3.one, 0, Matrix.identity);
        roles.AddInstance("c", true, Vector3.one, 0, Matrix.identity);
        roles.Setup(Vector3.zero);
        roles.SetActive("c", false);
        roles.PlayAnimation("c", dead, 1, Keep);
        roles.SetColor("c", 1, 0, 0, 1);
        // Runs while c is hidden. The new clip and colour must outlast it and show once c is
        // active again.
        roles.Setup(Vector3.zero);
        roles.SetActive("c", true);
        Assert.Equal((1f, new Vector4(1, 0, 0, 1)), (roles.Shown("c", 3).x, roles.Shown("c", 4)));
    }

    [Fact]
    public void A_clip_keeps_its_place_when_its_speed_changes()
    {
        var roles = new Role(soldier);
        roles.AddInstance("a", true, Vector3.one, 0, Matrix.identity);
        // Row 3 has the start time in y and the speed in z, so the time since the start,
        // multiplied by the speed, is the place in the clip in seconds.
        float Played() => (Clock.timeSinceSceneLoaded - roles.Shown("a", 3).y) * roles.Shown("a", 3).z;
        host.Step(20, 0.1);
        float then = Played();
        foreach (float speed in new[] { 2, 0, 0.5f })
        {
            // No time passes between these calls, so each speed has to show the same place, even
            // zero and the speed that follows it.
            roles.PlayAnimation("a", stand, speed, Keep);
            Assert.Equal(then, Played(), 0.001f);
        }
        // The place is a share of the clip: half of two seconds is 1.
        roles.PlayAnimation("a", stand, 1, 0.5f);
        Assert.Equal(1, Played(), 0.001f);
        // A jump at speed 0 is refused with an error, and so is the unknown state 5 after it.
        roles.PlayAnimation("a", stand, 0, 0.5f);
        Expect("速度为0的情况下，不能跳转进度");
        roles.PlayAnimation("a", 5, 1, 0);
        Expect("soldier 不包含指定的动画状态，stateNameHash = 5");
    }

    [Fact]
    public void The_manager_fills_merges_and_forgets_batches()
    {
        new GameObject("camera", typeof(Camera)).tag = "MainCamera";
        var manager = new GameObject("manager").AddComponent<InstanceBatchManager>();
        void Add(object handle, InstancePrefabV2 prefab) => manager.AddInstance(handle, true, 0, ShadowCasting.On, true, prefab);
        int Batches() => manager.batches.Count(b => b.InstanceCount > 0);
        // One more than the 170 that a bullet batch takes, so a second batch begins.
        for (int i = 0; i < 171; i++) Add(i, bullet);
        Assert.Equal(2, Batches());
        // 170 copies are left and fit into one batch, so the manager must bring the two together.
        manager.RemoveInstance(3);
        Assert.Equal(1, Batches());
        // Handle 5 is still in use, so adding it again is an error. Bullets have no clips, so
        // playing one is an error too.
        Add(5, bullet);
        Expect("不能重复添加同一个对象");
        manager.PlayAnimation(5, stand, 1, 0);
        Expect("InstanceBatch 没有动画功能");

        // A second look, as it stands in the next frame.
        Add("a", soldier);
        Material glow = Named("BattleRole_VAT");
        // The same copy, material and layer twice still give two handles, and removing one leaves
        // the other.
        object dropped = manager.AddRenderPass("a", glow, 2), pass = manager.AddRenderPass("a", glow, 2);
        manager.RemoveRenderPass(dropped);
        // Two changes before the step, of which the last counts: the soldier ends in layer 3, its
        // pass stays in 2 and the bullets in 0.
        manager.SetLayer("a", 4);
        manager.SetLayer("a", 3);
        host.Step();
        Assert.Equal((glow, false), (manager.GetMaterial(pass), manager.IsActive(dropped)));
        Assert.Equal([0, 2, 3], manager.batches.Where(b => b.InstanceCount > 0).Select(b => b.Layer).Order());
        Assert.Equal(20, glow.GetVectorArray("_ClipInfo").Length);

        // Once its material is destroyed the pass is forgotten, and using its handle afterwards
        // must not throw.
        Destroy(glow);
        host.Step(2);
        Assert.Null(manager.GetMaterial(pass));
        manager.SetActive(pass, true);
        // The clip array has 20 entries, as checked above, so 21 clips are one too many and are
        // reported.
        Add("b", new InstanceVATPrefabV2 { name = "long", mesh = soldier.mesh, material = Named("BattleRole_VAT"), clips = [.. Enumerable.Repeat(new ClipInfoV2(), 21)] });
        Expect("long has 21 clips");
        // A prefab without clips can't fill an animated batch, and the shader of the next one is
        // not supported at all. Both are reported, not thrown.
        Add("c", new InstancePrefabV2 { name = "plain", mesh = soldier.mesh, material = Named("Mobile/Diffuse_VAT") });
        Expect("AddInstance()创建 InstancedVAT.InstanceVATBatch 失败, prefabName: plain");
        Add("d", new InstancePrefabV2 { name = "odd", mesh = soldier.mesh, material = new Material("Lit") });
        Expect("InstanceBatchManager 不支持这种 shader: Lit");
    }

    [Fact]
    public void Half_a_square_of_soldiers_falls_and_goes()
    {
        new GameObject("camera", typeof(Camera)).tag = "MainCamera";
        var square = new GameObject("square");
        var manager = square.AddComponent<InstanceBatchManager>();
        soldier.material = Named("Mobile/Diffuse_VAT");
        square.AddComponent<Demo>().Prefab = soldier;
        host.Step();
        // 4 * 128 + 17 = 529 soldiers, which is 23 * 23. These batches are full at 128, not at 170
        // like those of the bullets.
        Assert.Equal([128, 128, 128, 128, 17], manager.batches.Select(b => b.InstanceCount));
        host.Step(110, 0.1);
        // Half of 529, rounded up, is still active after these eleven seconds.
        Assert.Equal(265, manager.batches.Sum(b => b.ActiveInstanceCount));
    }

    [Fact]
    public void A_pool_hands_out_copies_that_are_only_drawn()
    {
        var game = new GameObject("game");
        game.AddComponent<VorqGame>().SetAsInstance();
        var manager = game.AddComponent<InstanceBatchManager>();
        game.AddComponent<VorqPoolMgr>();
        VorqGame.WarmPool("bullet", bullet, 20);
        // An instanced prefab gives a handle to a drawn copy instead of an object in the scene.
        // Lending shows the copy and returning hides it.
        object copy = VorqGame.PoolObject<object>("bullet");
        Assert.IsType<GpuInstanceHandle>(copy);
        Assert.True(manager.IsActive(copy));
        VorqGame.ReturnObject(copy);
        Assert.False(manager.IsActive(copy));
        // Asked for a thing in the scene it gives none, though one is drawn.
        Assert.Null(VorqGame.PoolObject<GameObject>("bullet", Vector3.zero, Rotation.identity));
        // One copy in all, though the pool was warmed with 20 and asked twice.
        Assert.Equal(1, manager.batches.Sum(b => b.InstanceCount));
    }
}
