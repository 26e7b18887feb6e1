using InstancedVAT;
using RiveraDazo.lib_Fendral.Vorrik;

namespace ruvezuzezir;

/// <summary>Moves all bullets, with the copies that are drawn for them, and takes them back when their time is over.</summary>
public class BulletSystem : Component
{
    const int maxBullets = 1000;
    const float Never = -1;

    readonly IndexSlots slots = new(maxBullets);
    readonly Transform[] _activeBullets = new Transform[maxBullets];
    readonly object[] _activeGpuInstanceHandles = new object[maxBullets];
    NativeArray<Vector3> _bulletPositions, _bulletforwards;
    NativeArray<float> _bulletSpeed, _recycleTimes;
    MovementJob m_movementJob;
    InstanceBatchManager _instanceBatchMgr;

    /// <summary>The one that was made last.</summary>
    public static BulletSystem Instance { get; private set; }

    public override void Awake()
    {
        Instance = this;
        (_bulletPositions, _bulletforwards) = (new(maxBullets), new(maxBullets));
        (_bulletSpeed, _recycleTimes) = (new(maxBullets), new(maxBullets));
        m_movementJob = new();
        _instanceBatchMgr = VorqGame.GetMgr<InstanceBatchManager>();
    }

    public override void OnEnable() => m_movementJob.OnCompleteJobAction += OnMoved;
    public override void OnDisable() => m_movementJob.OnCompleteJobAction -= OnMoved;

    public override void OnDestroy()
    {
        m_movementJob.Dispose();
        _bulletPositions.Dispose();
        _bulletforwards.Dispose();
        _bulletSpeed.Dispose();
        _recycleTimes.Dispose();
        slots.Clear();
    }

    /// <param name="bullet">Flies on from where it is, the way it looks.</param>
    /// <param name="gpuInstanceHandle">The copy that is drawn for it; may be none.</param>
    /// <param name="speed">Metres a second.</param>
    /// <param name="time">The moment of the game at which it is taken back.</param>
    public void RegisterBullet(Transform bullet, object gpuInstanceHandle, float speed, float time) => Register(bullet, gpuInstanceHandle, speed, bullet.forward, time);

    /// <summary>The same for one that flies anywhere and is never taken back by itself.</summary>
    public void RegisterBullet(Transform bullet, object gpuInstanceHandle, float speed, Vector3 direction) => Register(bullet, gpuInstanceHandle, speed, direction, Never);

    void Register(Transform bullet, object gpuInstanceHandle, float speed, Vector3 direction, float time)
    {
        Vector3 position = bullet.position;
        if (!slots.Take(bullet, out int index)) throw new ArgumentOutOfRangeException(nameof(bullet), "All " + maxBullets + " bullets are in the air");
        (_activeBullets[index], _activeGpuInstanceHandles[index]) = (bullet, gpuInstanceHandle);
        (_bulletPositions[index], _bulletforwards[index], _bulletSpeed[index], _recycleTimes[index]) = (position, direction, speed, time);
    }

    public void UnregisterBullet(Transform bullet)
    {
        if (slots.Free(bullet, out int index)) (_activeBullets[index], _activeGpuInstanceHandles[index]) = (null, null);
    }

    public bool IsValidPosition(Vector3 position) => float.IsFinite(position.x) && float.IsFinite(position.y) && float.IsFinite(position.z);

    public override void Update()
    {
        m_movementJob.InitNativeData(_bulletPositions, _bulletSpeed, _bulletforwards, slots._emptyIndex);
        m_movementJob.CreateJob();
    }

    public override void LateUpdate() => JobHandleManger.Instance.OnLateUpdate();

    void OnMoved(NativeArray<Vector3> positions)
    {
        for (int i = 0; i < slots._emptyIndex; i++)
        {
            Transform bullet = _activeBullets[i];
            if (bullet == null) continue;
            if (_recycleTimes[i] != Never && _recycleTimes[i] < Clock.time) TakeBack(i, true);
            else if (IsValidPosition(positions[i]))
            {
                bullet.position = positions[i];
                if (_instanceBatchMgr != null && _activeGpuInstanceHandles[i] is { } handle) _instanceBatchMgr.SetWorldPos(handle, positions[i]);
            }
        }
    }

    /// <summary>The number stays the bullet's own until it is unregistered.</summary>
    void TakeBack(int index, bool toPool)
    {
        (Transform bullet, object handle) = (_activeBullets[index], _activeGpuInstanceHandles[index]);
        // First, because scripts hear of the return and may register the next one here.
        (_activeBullets[index], _activeGpuInstanceHandles[index]) = (null, null);
        if (toPool) VorqGame.ReturnObject(bullet.gameObject, true);
        if (_instanceBatchMgr != null && handle is not null) _instanceBatchMgr.RemoveInstance(handle);
    }

    /// <param name="destoryFlag">The caller destroys the bullets; else they go back to their pool.</param>
    public void ClearAllBullet(bool destoryFlag)
    {
        for (int i = 0; i < slots._emptyIndex; i++)
            // A bullet that is destroyed already still has its drawn copy.
            if (_activeBullets[i] != null || _activeGpuInstanceHandles[i] is not null) TakeBack(i, !destoryFlag && _activeBullets[i] != null);
        slots.Clear();
        Array.Clear(_activeBullets);
        Array.Clear(_activeGpuInstanceHandles);
    }
}
