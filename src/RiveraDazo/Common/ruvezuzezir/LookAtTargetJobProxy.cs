/*
 * Carries one search for nearest targets from its input arrays to its listeners. InitNativeData
 * has to come before CreateJob, which has JobHandleManger call CreateJobHandle at once and
 * OnJobCompleted after the job has ended. CompleteJob waits and delivers the answer, while Dispose
 * waits and delivers nothing.
 */
namespace ruvezuzezir;

public class LookAtTargetJobProxy : IJobProxy
{
    const int BatchSize = 64;

    LookAtTargetJob job;

    /// <summary>Gets each soldier's nearest enemy, then each enemy's nearest soldier.</summary>
    public event Action<NativeArray<int>, NativeArray<int>> OnCompleteJobAction;

    public void InitNativeData(NativeArray<Vector3> enemyPositions, NativeArray<Vector3> soldierPositions, NativeArray<bool> soldierValid, NativeArray<bool> enemyValid,
        NativeArray<float> soldierLockDis, NativeArray<float> enemyLockDis, NativeArray<int> nearestEnemyIndices, NativeArray<int> nearestSoldierIndices) => job = new()
    {
        EnemyPositions = enemyPositions, SoldierPositions = soldierPositions,
        _soldierPositionsValidFlag = soldierValid, _enemyPositionValidFlag = enemyValid,
        SoldierLockDis = soldierLockDis, EnemyLockDis = enemyLockDis,
        NearestEnemyIndices = nearestEnemyIndices, NearestSoldierIndices = nearestSoldierIndices,
    };

    /// <summary>
    /// Starts nothing while this job is still under way; the manager's false is not passed on.
    /// </summary>
    public void CreateJob() => JobHandleManger.Instance.ExecuteJob(this);
    public void CompleteJob() => JobHandleManger.Instance.CompleteJob(this);
    public void Dispose() => JobHandleManger.Instance.RemoveJob(this);

    /// <summary>
    /// An index stands for a soldier and an enemy at once, and the count comes from the soldiers
    /// alone, so both sides' arrays must have the same length.
    /// </summary>
    public JobHandle CreateJobHandle() => Jobs.Schedule(job, job.SoldierPositions.length, BatchSize);
    public void OnJobCompleted() => OnCompleteJobAction?.Invoke(job.NearestEnemyIndices, job.NearestSoldierIndices);
}
