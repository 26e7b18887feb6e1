/*
 * Advances every animator row that is on, in one job a frame. EntityWorld schedules it in
 * LateUpdate, passes its handle to the mesh system and waits for the result before drawing.
 */
using Entities;

namespace GPUAnimationBaker.Engine;

/// <summary>Plays the states of units that live in an <see cref="EntityWorld"/>.</summary>
public sealed class GpuAnimatorSystem
{
    internal struct Row
    {
        public GpuAnimatorStateComponent state;
        public GpuAnimatorControl control;
        public IndexAndCount range;
        public Vector4 shown;
    }

    internal readonly EntityTable<Row> animators = new();

    public GpuAnimationDataArray gpuAnimationDataArray { get; } = new();

    struct GpuAnimatorUpdateJob : IJob
    {
        public EntityTable<Row> animators;
        public GpuAnimationData[] shareGpuAnimationData;
        public float deltaTime;

        public readonly void Run()
        {
            foreach (ref EntityTable<Row>.Slot slot in animators.slots)
            {
                ref Row row = ref slot.row;
                // The span makes state numbers count from the start of the kind: with index 5 and
                // count 3, state 2 is element 7 of the shared list. Index -1 marks a kind that was
                // refused.
                if (slot.isOn && row.range.index >= 0) StatePlay.Step(ref row.control, ref row.state, shareGpuAnimationData.AsSpan(row.range.index, row.range.count), deltaTime, ref row.shown);
            }
        }
    }

    internal JobHandle Schedule() => Jobs.Schedule(new GpuAnimatorUpdateJob { animators = animators, shareGpuAnimationData = gpuAnimationDataArray.animDataList, deltaTime = Clock.deltaTime });
}
