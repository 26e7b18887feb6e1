/*
 * Keeps soldiers and enemies in numbered slots and has a job find the nearest opponent for each.
 * Update copies the slots into native arrays and starts the job through LookAtTargetJobProxy. When
 * JobHandleManger delivers the answer, OnTargetsFound turns slot numbers back into transforms and
 * fills the two dictionaries that the Get methods read. _updateJobCommit keeps a second search
 * from starting meanwhile, so targets can be some frames old. Registering and unregistering change
 * only the managed arrays and reach the job with the next copy.
 */
namespace ruvezuzezir;

/// <summary>
/// Tells each soldier its nearest enemy and each enemy its nearest soldier. Answers come while a <see cref="BulletSystem"/>
/// or a <see cref="VegetationInstanceRender"/> is there to hand them out.
/// </summary>
public class LookAtTargetSystem : Component
{
    /// <summary>Of each side; more are left out.</summary>
    public const int maxSize = 256;
    /// <summary>
    /// Only a filler for empty slots: Register writes a unit's own reach before Copy can pass it
    /// on.
    /// </summary>
    const float DefaultLockDis = 100;

    readonly IndexSlots _soldierSlots = new(maxSize), _enemySlots = new(maxSize);
    /// <summary>
    /// A slot's number is its index here, in the reaches and in the native arrays of its side. Null
    /// marks a slot without a unit.
    /// </summary>
    readonly Transform[] _soldierTrans = new Transform[maxSize], _enemyTrans = new Transform[maxSize];
    readonly float[] _soldierLockDis = new float[maxSize], _enemyLockDis = new float[maxSize];
    readonly Dictionary<Transform, Transform> _soldierTargetDict = new(), _enemyTargetDict = new();
    NativeArray<Vector3> SoldierPositions, EnemyPositions;
    NativeArray<bool> SoldierPositionValidFlag, EnemyPositionValidFlag;
    NativeArray<float> SoldierLockDis, EnemyLockDis;
    NativeArray<int> NearestEnemyIndices, NearestSoldierIndices;
    LookAtTargetJobProxy _lookAtTargetJobProxy;

    /// <summary>The arrays belong to a job until its answer is here.</summary>
    bool _updateJobCommit;

    /// <summary>The one that was made last.</summary>
    public static LookAtTargetSystem Instance { get; private set; }

    public override void Awake()
    {
        Instance = this;
        (SoldierPositions, EnemyPositions) = (new(maxSize), new(maxSize));
        (SoldierPositionValidFlag, EnemyPositionValidFlag) = (new(maxSize), new(maxSize));
        (SoldierLockDis, EnemyLockDis) = (new(maxSize), new(maxSize));
        (NearestEnemyIndices, NearestSoldierIndices) = (new(maxSize), new(maxSize));
        // OnEnable subscribes to it, so it has to exist by then.
        _lookAtTargetJobProxy = new();
        Empty();
    }

    public override void OnEnable() => _lookAtTargetJobProxy.OnCompleteJobAction += OnTargetsFound;

    public override void OnDisable()
    {
        _lookAtTargetJobProxy.OnCompleteJobAction -= OnTargetsFound;
        // Nobody would hear the answer, and the next question would wait for it for ever.
        _lookAtTargetJobProxy.Dispose();
        _updateJobCommit = false;
    }

    public override void OnDestroy()
    {
        // Waits for a running job first, because it works on the arrays that are disposed next.
        _lookAtTargetJobProxy.Dispose();
        foreach (IDisposable one in new IDisposable[]
            { SoldierPositions, EnemyPositions, SoldierPositionValidFlag, EnemyPositionValidFlag, SoldierLockDis, EnemyLockDis, NearestEnemyIndices, NearestSoldierIndices }) one.Dispose();
        // Scripts may hold on to it, but not through it to a closed game's soldiers.
        _soldierSlots.Clear();
        _enemySlots.Clear();
        Array.Clear(_soldierTrans);
        Array.Clear(_enemyTrans);
        _soldierTargetDict.Clear();
        _enemyTargetDict.Clear();
    }

    public void RegisterSoldier(Transform soldier, float lockTargetDis) => Register(soldier, lockTargetDis, _soldierSlots, _soldierTrans, _soldierLockDis);
    public void RegisterEnemy(Transform enemy, float lockTargetDis) => Register(enemy, lockTargetDis, _enemySlots, _enemyTrans, _enemyLockDis);

    static void Register(Transform one, float reach, IndexSlots slots, Transform[] side, float[] reaches)
    {
        // When a side is full, Take gives no slot and nothing is stored: the unit gets no target
        // and is nobody's target, and the caller is not told.
        if (slots.Take(one, out int index)) (side[index], reaches[index]) = (one, reach);
    }

    public void UnregisterSoldier(Transform soldier)
    {
        // While the entry is null, Copy marks the slot as invalid and Fill gives it no target.
        if (_soldierSlots.Free(soldier, out int index)) _soldierTrans[index] = null;
    }

    public void UnregisterEnemey(Transform enemy)
    {
        // A soldier whose current target is this enemy keeps that entry until the next answer
        // refills the dictionary or the system is emptied.
        if (_enemySlots.Free(enemy, out int index)) _enemyTrans[index] = null;
    }

    /// <summary>
    /// The target from the last answer, or null for a transform that is unknown or had nobody
    /// within reach. A null argument throws.
    /// </summary>
    public Transform GetSoldierTarget(Transform trans) => _soldierTargetDict.GetValueOrDefault(trans);
    public Transform GetEnemyTarget(Transform trans) => _enemyTargetDict.GetValueOrDefault(trans);

    public override void Update()
    {
        if (_updateJobCommit) return;
        // OnTargetsFound takes this back when the answer comes, and OnDisable when it gives the
        // job up; until then Update starts no other search.
        _updateJobCommit = true;
        UpdateEnemyPosition();
        UpdateSoldierPosition();
        _lookAtTargetJobProxy.InitNativeData(EnemyPositions, SoldierPositions, SoldierPositionValidFlag, EnemyPositionValidFlag,
            SoldierLockDis, EnemyLockDis, NearestEnemyIndices, NearestSoldierIndices);
        _lookAtTargetJobProxy.CreateJob();
    }

    /// <summary>
    /// Writes arrays that the job reads, so it may only be called while no search is running, as
    /// Update does.
    /// </summary>
    public void UpdateSoldierPosition() => Copy(_soldierTrans, _soldierLockDis, SoldierPositions, SoldierPositionValidFlag, SoldierLockDis);
    public void UpdateEnemyPosition() => Copy(_enemyTrans, _enemyLockDis, EnemyPositions, EnemyPositionValidFlag, EnemyLockDis);

    static void Copy(Transform[] side, float[] reaches, NativeArray<Vector3> positions, NativeArray<bool> valid, NativeArray<float> lockDis)
    {
        for (int i = 0; i < maxSize; i++)
        {
            // An invalid slot keeps its old position and reach; that does no harm to the search,
            // because the job looks at the flag before it uses either.
            valid[i] = side[i] != null;
            if (valid[i]) (positions[i], lockDis[i]) = (side[i].position, reaches[i]);
        }
    }

    void OnTargetsFound(NativeArray<int> nearestEnemyIndices, NativeArray<int> nearestSoldierIndices)
    {
        _updateJobCommit = false;
        // A soldier's result is the number of an enemy's slot and the other way round, so the two
        // calls swap the sides.
        Fill(_soldierTargetDict, _soldierTrans, nearestEnemyIndices, _enemyTrans);
        Fill(_enemyTargetDict, _enemyTrans, nearestSoldierIndices, _soldierTrans);
    }

    static void Fill(Dictionary<Transform, Transform> targets, Transform[] side, NativeArray<int> nearest, Transform[] others)
    {
        // Emptied first, so that a unit with nobody in reach any more loses its former target.
        targets.Clear();
        // With nearest[3] = 7 the target of side[3] is others[7], and -1 makes no entry. If slot 7
        // was freed during the search, the entry holds null, which reads like no target.
        for (int i = 0; i < maxSize; i++)
            if (nearest[i] >= 0 && side[i] != null) targets[side[i]] = others[nearest[i]];
    }

    public void ClearAllEntity()
    {
        // Has to come before Empty, which writes the job's arrays. The wait also delivers the
        // answer, so _updateJobCommit is released if this component is listening, and Empty then
        // throws the targets away.
        _lookAtTargetJobProxy.CompleteJob();
        Empty();
    }

    /// <summary>
    /// Brings slots, targets and native arrays back to the state of a new system. No job may be
    /// running, since its arrays are written here directly.
    /// </summary>
    void Empty()
    {
        _soldierSlots.Clear();
        _enemySlots.Clear();
        _soldierTargetDict.Clear();
        _enemyTargetDict.Clear();
        Array.Clear(_soldierTrans);
        Array.Clear(_enemyTrans);
        Array.Fill(_soldierLockDis, DefaultLockDis);
        Array.Fill(_enemyLockDis, DefaultLockDis);
        // The job writes no result for an invalid slot, so the start value must mean nobody; 0
        // would name the unit in slot 0.
        NearestEnemyIndices.span.Fill(-1);
        NearestSoldierIndices.span.Fill(-1);
        SoldierPositions.span.Clear();
        EnemyPositions.span.Clear();
        SoldierPositionValidFlag.span.Clear();
        EnemyPositionValidFlag.span.Clear();
        SoldierLockDis.span.Fill(DefaultLockDis);
        EnemyLockDis.span.Fill(DefaultLockDis);
    }
}
