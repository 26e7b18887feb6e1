/*
 * Carries the step of the bullets from the arrays of BulletSystem to its listeners. InitNativeData
 * has to come before CreateJob, which has JobHandleManger call CreateJobHandle and so finishes the
 * step on the spot. Listeners still hear of it only when the manager delivers finished jobs in
 * OnLateUpdate.
 */
namespace ruvezuzezir;

public class MovementJob : IJobProxy
{
    const int BatchSize = 32;

    NativeArray<Vector3> _bulletPositions, _bulletforwards;
    NativeArray<float> _bulletSpeed;
    /// <summary>
    /// Slots to move, counted from 0, and not bullets in the air: BulletSystem passes its highest
    /// number ever given plus one, so freed slots below it are moved too.
    /// </summary>
    int _batchCount;

    public event Action<NativeArray<Vector3>> OnCompleteJobAction;

    public void InitNativeData(NativeArray<Vector3> bulletPositions, NativeArray<float> bulletSpeed, NativeArray<Vector3> bulletforwards, int batchCount) =>
        (_bulletPositions, _bulletSpeed, _bulletforwards, _batchCount) = (bulletPositions, bulletSpeed, bulletforwards, batchCount);

    public void CreateJob() => JobHandleManger.Instance.ExecuteJob(this);
    /// <summary>
    /// Takes the job off the manager's list without telling the listeners, so the arrays can be
    /// disposed afterwards.
    /// </summary>
    public void Dispose() => JobHandleManger.Instance.RemoveJob(this);

    /// <summary>Waits at once: scripts may add bullets to the same arrays in this frame.</summary>
    public JobHandle CreateJobHandle()
    {
        var job = new BulletMovementJob { Positions = _bulletPositions, Forwards = _bulletforwards, Speed = _bulletSpeed, DeltaTime = Clock.deltaTime };
        JobHandle handle = Jobs.Schedule(job, _batchCount, BatchSize);
        handle.Complete();
        return handle;
    }

    /// <summary>
    /// The job writes its results over its input, so the positions handed out are the array that
    /// was passed in.
    /// </summary>
    public void OnJobCompleted() => OnCompleteJobAction?.Invoke(_bulletPositions);
}
