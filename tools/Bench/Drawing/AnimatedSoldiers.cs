/*
 * Compares the frame time of instanced soldiers with that of separate skinned objects at the same
 * places. Measure builds both crowds once in a single scene, then takes turns: one crowd is
 * switched on and the other off, and Frame times a few frames of moving and drawing. The best time
 * of each side over all turns makes the ratio, so both are measured under like conditions and
 * passing disturbances drop out.
 */
using InstancedVAT;
using Packer;

namespace Bench.Drawing;

/// <summary>
/// A frame of 5,000 soldiers that run, in batches against as many objects with bones and an animator. What the main thread
/// does counts, so each soldier is a single triangle: a machine without a graphics card would bend and paint whole bodies on it.
/// </summary>
sealed class AnimatedSoldiers : Row
{
    const int Count = 5000, Rounds = 12;

    /// <summary>
    /// Plain objects that serve only as keys: the batch manager finds an instance again by the
    /// handle it was added with.
    /// </summary>
    readonly object[] handles = new object[Count];
    readonly Transform[] soldiers = new Transform[Count];

    public override string name => "5,000 animated soldiers in batches, against 5,000 separate objects";
    public override double target => 0.1;

    static T Load<T>(string file) where T : EngineObject =>
        Bundle.Open(Ostrel.Base.BaseLoader.GetStreamingAssetsPath() + "art/" + file).Load<T>(System.IO.Path.GetFileNameWithoutExtension(file));

    /// <summary>
    /// Rows of 70 along x, from -35 to 34, shifted a little in z from turn to turn. Soldier 75 in
    /// turn 3 stands at x = 5 - 35 = -30 and z = 1 + 0.3 = 1.3.
    /// </summary>
    static Vector3 Place(int i, int turn) => new(i % 70 - 35, 0, i / 70 + turn % 10 * 0.1f);

    public override double Measure()
    {
        using var host = new WindowHost(new Window("soldiers", new Vector2Int(270, 480), screenNeeded: false), new HostOptions { installFolder = ProjectContent.InstallFolder }, stepped: true);
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        camera.transform.SetPose(new Vector3(0, 60, -30), Rotation.Euler(45, 0, 0));
        (camera.fieldOfView, camera.farClipPlane) = (80, 500);
        // Both crowds share this mesh, so neither has more to draw. It keeps bone weights and bind
        // poses, without which the skinned side would have no bones to follow.
        var triangle = new Mesh { vertices = [default, Vector3.up, Vector3.right], normals = [Vector3.up, Vector3.up, Vector3.up], triangles = [0, 1, 2], boneWeights = [new(0), new(1), new(2)], bindPoses = [Matrix.identity, Matrix.identity, Matrix.identity] };

        var batches = new GameObject("batches").AddComponent<InstanceBatchManager>();
        // The mesh is replaced on a clone, so the loaded asset keeps its own.
        var template = (InstanceVATPrefabV2)Load<InstanceVATPrefabV2>("crowds/bram/plain.asset").Clone();
        template.mesh = triangle;
        for (int i = 0; i < Count; i++)
        {
            batches.AddInstance(handles[i] = new object(), true, 0, ShadowCasting.On, true, template);
            // Seven different starting points, from 0 to 6/7, keep the crowd from moving in step;
            // soldier 10 gets 3/7.
            batches.PlayAnimation(handles[i], Animator.Hash("Run"), 1, i % 7 / 7f);
        }

        var objects = new GameObject("objects");
        var plain = new Material("Lit");
        GameObject figure = Load<GameObject>("crowds/bram/skin.prefab");
        AnimatorPlan plan = Load<AnimatorPlan>("heroes/bram/bram.animator");
        for (int i = 0; i < Count; i++)
        {
            GameObject one = Copy(figure);
            SkinnedMeshRenderer look = one.GetComponentInChildren<SkinnedMeshRenderer>();
            (look.sharedMesh, look.sharedMaterial) = (triangle, plain);
            var animator = one.AddComponent<Animator>();
            // The plan must be set before Play, which looks for "move" in it.
            animator.plan = plan;
            animator.Play("move");
            (soldiers[i] = one.transform).SetParent(objects.transform, false);
        }

        double ours = double.MaxValue, others = double.MaxValue;
        for (int turn = 0; turn < Rounds; turn++)
        {
            // Only one crowd is active while it is timed; otherwise each side would pay for the
            // other as well.
            batches.enabled = true;
            objects.SetActive(false);
            // The moves are part of the timed work, because placing the soldiers is a cost in
            // which the two ways differ.
            ours = Math.Min(ours, Frame(host, () => { for (int i = 0; i < Count; i++) batches.SetWorldPos(handles[i], Place(i, turn)); }));
            batches.enabled = false;
            objects.SetActive(true);
            others = Math.Min(others, Frame(host, () => { for (int i = 0; i < Count; i++) soldiers[i].localPosition = Place(i, turn); }));
        }
        if (Environment.GetEnvironmentVariable("BENCH_TIMES") is not null)
            Console.WriteLine(FormattableString.Invariant($"  ours {ours * 1000:0.000} ms, other {others * 1000:0.000} ms"));
        return ours / others;
    }

    /// <summary>The best of a few, after one that gets used to the change.</summary>
    static double Frame(WindowHost host, Action move)
    {
        double best = double.MaxValue;
        for (int i = 0; i < 4; i++)
        {
            // Only the move and the frame are timed. The read after them waits for the device, so
            // leftover drawing does not slow the next frame.
            double seconds = Seconds(() =>
            {
                move();
                host.StepFrame();
            });
            // The first of the four frames bears the cost of switching the crowds and is left out.
            if (i > 0) best = Math.Min(best, seconds);
            // The device finishes in its own time.
            Engine.Drawing.device.Read(null, 0, 0, 1, 1);
        }
        return best;
    }
}
