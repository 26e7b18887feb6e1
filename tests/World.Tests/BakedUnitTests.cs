/*
 * Checks baked animation at three levels: the bare step function, whole units run by the host, and
 * the containers that hold many units' data. States builds the clips and Unit puts a playable
 * object around them; tests then move time with host.Step and read back either the component's
 * fields or the values in the renderer's block. The same clips serve a lone unit and one in an
 * entity world, so that the two ways of playing can be compared. The last two tests cover the
 * flock component with its skin helper, and the numbered test buttons.
 */
using GPUAnimationBaker.Engine;

namespace Map.Tests;

/// <summary>Units with baked animations: time, what follows what, and the ways in which they live.</summary>
public class BakedUnitTests : MapTest
{
    // Stands, runs, falls, attacks and stands again: a second each.
    static GpuAnimationData[] States(int count = 4) => [.. Enumerable.Range(0, count).Select(i => new GpuAnimationData { startFrameIndex = i * 31, nbrOfFramesPerSample = 31, loop = i < 2, nextStateIndex = i == 3 ? 0 : -1 })];

    /// <summary>
    /// Builds a unit with one second clips. The object is inactive until animations and names are
    /// set, so activation finds them in place. The names follow the order of States: 2 is Dead,
    /// which does not loop, and 3 is Attack, which leads back to 0.
    /// </summary>
    static GpuAnimatorBehaviour Unit()
    {
        var unit = new GameObject("unit");
        unit.SetActive(false);
        unit.AddComponent<MeshRenderer>().sharedMaterial = new Material("Lit");
        var played = unit.AddComponent<GpuAnimatorBehaviour>();
        (played.animations, played.stateNames) = (States(), ["Stand", "Run", "Dead", "Attack"]);
        unit.SetActive(true);
        return played;
    }

    /// <summary>
    /// Reads what the unit last wrote for its shader, not its own fields, so a test sees what would
    /// be drawn.
    /// </summary>
    static Vector4 Shown(GpuAnimatorBehaviour unit)
    {
        var block = new MaterialBlock();
        unit.GetComponent<MeshRenderer>().GetBlock(block);
        return block.GetVector("_AnimationState");
    }

    /// <summary>
    /// A clip has 31 frames and so 30 steps a second. After 1.25 seconds state 0 has wrapped to
    /// 0.25, which is 7.5 steps: frame 7 and half way to the next. State 2 starts at frame 62 and
    /// ends on 92, given as frame 91 with a blend of 1, so the pair never reads beyond the clip.
    /// </summary>
    [Theory]
    [InlineData(0, 0.5f, 15, 0, false)]
    [InlineData(0, 1.25f, 7, 0.5f, false)] // goes round
    [InlineData(2, 1.25f, 91, 1, true)]    // lies at the end of its last pair of frames
    [InlineData(9, 0.5f, 0, 0, false)]     // no such state
    public void A_state_goes_round_or_stays_at_its_end(int id, float seconds, float frame, float between, bool stopped)
    {
        GpuAnimatorStateComponent state = default;
        var control = new GpuAnimatorControl { animationID = id };
        Vector4 shown = default;
        StatePlay.Step(ref control, ref state, States(), seconds, ref shown);
        Assert.Equal((frame, between, stopped), (shown.z, MathF.Round(shown.y, 3), state.stoppedCurrent));
    }

    /// <summary>
    /// With an interval of 2 seconds and steps of 0.1, the attack plays for its first second (index
    /// 5), gives way to standing (index 15) and returns after two seconds (index 22).
    /// </summary>
    [Fact]
    public void Attacks_come_again_from_their_beginning()
    {
        GpuAnimatorBehaviour unit = Unit();
        unit.SetAttackLoopInterval(true, 2);
        var played = new List<int>();
        for (int i = 0; i < 23; i++)
        {
            host.Step(1, 0.1);
            played.Add(unit.animControl.animationID);
        }
        Assert.Equal((3, 0, 3), (played[5], played[15], played[22]));
        // A small normalized time shows that the second attack started afresh instead of going on
        // from the end of the first.
        Assert.InRange(unit.gpuAnimatorState.currentNormalizedTime, 0, 0.5f);
        unit.SetAttackLoopInterval(false, 0);
        // There are states 0 to 3, so 4 is one past the end; the unit must come out standing, not
        // at a bad index.
        unit.SetAnimatorState(4);
        Assert.Equal(0, unit.animControl.animationID);
    }

    [Fact]
    public void A_unit_burns_away_while_it_lies_still()
    {
        GpuAnimatorBehaviour unit = Unit();
        MeshRenderer look = unit.GetComponent<MeshRenderer>();
        Material before = look.sharedMaterial;
        unit.SetAnimatorState(2);
        // Runs 1.8 seconds, well past the one second death clip, so the animation has stopped. The
        // dissolve must still reach the renderer.
        host.Step(3, 0.6);
        unit.SetDissolve(0.5f);
        host.Step();
        var block = new MaterialBlock();
        look.GetBlock(block);
        // Shadow strength goes down with the dissolve: 0.4 * (1 - 0.5) = 0.2. The renderer shows a
        // material with the keyword on, and gets its earlier material back once the dissolve is 0.
        Assert.Equal((0.5f, 0.2f, true), (block.GetFloat("_SliceAmount"), block.GetColor("_Shadow_Color").a, look.sharedMaterial.IsKeywordEnabled("DISSOLVE_ON")));
        unit.SetDissolve(0);
        host.Step();
        look.GetBlock(block);
        Assert.Equal((0.4f, before), (block.GetColor("_Shadow_Color").a, look.sharedMaterial));
    }

    [Fact]
    public void In_an_entity_world_units_play_the_same()
    {
        // Order matters: this unit is made before the entity world exists and plays by itself,
        // while the next two are made after it.
        GpuAnimatorBehaviour alone = Unit();
        var entities = new GameObject("entities").AddComponent<EntityWorld>();
        GpuAnimatorBehaviour shared = Unit(), gone = Unit();
        alone.SetAnimatorState(1);
        shared.SetAnimatorState(1);
        // Destroyed before any frame has run; it must leave no slot behind, hence the length of 1
        // below.
        DestroyNow(gone.gameObject);
        host.Step(7, 0.1);
        GpuAnimatorSystem.Row row = entities.gpuAnimatorSystem.animators.slots[0].row;
        Assert.Equal((1, Shown(alone).z), (entities.gpuAnimatorSystem.animators.slots.Length, row.shown.z));
        // A disabled unit keeps its slot but stands still: three more frames leave the row as it
        // was.
        shared.enabled = false;
        host.Step(3, 0.1);
        Assert.Equal(row.shown, entities.gpuAnimatorSystem.animators.slots[0].row.shown);
    }

    /// <summary>
    /// Ranges lie one after another: 5 states at 0, then 4 at 5. A known key gets its first range
    /// back whatever list comes with it, and a shorter list is reported. A list of 64 is refused
    /// with index -1 and count 0.
    /// </summary>
    [Fact]
    public void Kinds_of_units_keep_their_ranges()
    {
        var shared = new GpuAnimationDataArray();
        IndexAndCount first = shared.GetOrCreateElement(1, States(5)), second = shared.GetOrCreateElement(2, States(4));
        Assert.Equal((new IndexAndCount(0, 5), new IndexAndCount(5, 4)), (first, second));
        Assert.Equal(first, shared.GetOrCreateElement(1, States(6)));
        Assert.Equal(first, shared.GetOrCreateElement(1, States(2)));
        Expect("A kind of unit has 2 states; before it had 5");
        Assert.Equal(new IndexAndCount(-1, 0), shared.GetOrCreateElement(3, States(64)));
        Expect("A kind of unit has 64 states");
        shared.FreeNode(ref first);
        // The freed range of 5 is not cut up for a request of 4, which goes to the end at 9; the
        // request of 5 then takes the free place at 0.
        Assert.Equal((9, 0), (shared.AllocateElement(4).index, shared.AllocateElement(5).index));
    }

    [Fact]
    public void A_flock_fades_into_each_clip_and_shares_its_blocks()
    {
        var copy = new GameObject("copy").AddComponent<GpuSkinAnimaCom>();
        copy.curFrameIndex = 59.5f;
        copy.curClip = new AnimationInfo { frameCount = 60 };
        host.Step(1, 1 / 30.0);
        // One thirtieth of a second adds one frame, and 60.5 is not wrapped although the clip has
        // 60 frames.
        Assert.Equal(new Vector4(60.5f, 0, 1, 0), copy.frameData);
        // Ten frames without any time passing still bring the weight to 0, so the fade counts
        // frames and not seconds.
        host.Step(10, 0);
        Assert.Equal(0, copy.weight, 0.001f);

        var bone = new GameObject("hips").transform;
        var skin = new GameObject("skin").AddComponent<SkinnedMeshRenderer>();
        (skin.sharedMesh, skin.bones) = (new Mesh { bindPoses = [Matrix.Translate(new Vector3(1, 2, 3))] }, [bone]);
        // The index is the bone's place in the given list, as a float. A bone that is not in the
        // list gives -1 and a message with its name.
        Assert.Equal([1f], GpuSkinHelper.GetBoneIdxs([skin.transform, bone], skin));
        Assert.Equal([-1f], GpuSkinHelper.GetBoneIdxs([skin.transform], skin));
        Expect("未找到骨骼：hips");
        // Row 1 of the bind pose: the y axis with the y translation of 2 in the last component.
        Assert.Equal([new Vector4(0, 1, 0, 2)], GpuSkinHelper.GetBoneMatrixes(skin, 1));
    }

    [Fact]
    public void Buttons_play_animations_by_number()
    {
        GpuAnimatorBehaviour unit = Unit();
        unit.gameObject.AddComponent<AnimationInstancing>();
        var buttons = unit.gameObject.AddComponent<AniInstancingAnim>();
        buttons.TestAnim2();
        // Number 5 is outside the 4 states, so it is reported and the unit stays in state 2.
        buttons.TestAnim5();
        Expect("animIndex越界！animIndex:5,count:4");
        Assert.Equal(2, unit.animControl.animationID);
        new GameObject("lamp").AddComponent<AniInstancingAnim>();
        Expect("lamp");
    }
}
