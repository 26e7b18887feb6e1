namespace ruvezuzezir;

/// <summary>Finds for each soldier the nearest enemy within its reach, and the other way round.</summary>
struct LookAtTargetJob : IParallelJob
{
    public NativeArray<Vector3> EnemyPositions, SoldierPositions;
    public NativeArray<bool> _soldierPositionsValidFlag, _enemyPositionValidFlag;
    public NativeArray<float> SoldierLockDis, EnemyLockDis;
    public NativeArray<int> NearestEnemyIndices, NearestSoldierIndices;

    public readonly void Run(int index)
    {
        if (_soldierPositionsValidFlag[index])
            NearestEnemyIndices[index] = Nearest(SoldierPositions[index], SoldierLockDis[index], EnemyPositions.span, _enemyPositionValidFlag.span);
        if (_enemyPositionValidFlag[index])
            NearestSoldierIndices[index] = Nearest(EnemyPositions[index], EnemyLockDis[index], SoldierPositions.span, _soldierPositionsValidFlag.span);
    }

    /// <summary>Of several at the same distance the last; -1 when none is near enough.</summary>
    static int Nearest(Vector3 from, float reach, ReadOnlySpan<Vector3> others, ReadOnlySpan<bool> present)
    {
        int nearest = -1;
        for (int i = 0; i < others.Length; i++)
        {
            if (!present[i]) continue;
            float distance = Vector3.Distance(from, others[i]);
            if (!(distance <= reach)) continue;
            reach = distance;
            nearest = i;
        }
        return nearest;
    }
}
