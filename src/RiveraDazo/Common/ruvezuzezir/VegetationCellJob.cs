/*
 * Schedules a test of chunk bounds against the planes of a camera's view. InitNativeData has to
 * run first, since it makes the arrays that CreateJobHandle gives to the job. The results leave
 * through OnJobCompleted, which raises the event with the array itself.
 */
namespace ruvezuzezir;

/// <summary>Asks which chunks of the ground a camera sees.</summary>
public class VegetationCellJob : IJobProxy
{
    const int BatchSize = 16;

    public Camera m_camera;
    NativeArray<Vector3> m_chunkPosWS;
    NativeArray<int> m_cullingResults;
    NativeArray<Bounds> m_bounds;
    readonly Plane[] frustrumPlanes = new Plane[6];

    public event Action<NativeArray<int>> OnCompleteJobAction;

    /// <summary>
    /// Both lists are read by one index, so chunkSize needs at least as many entries as chunkPosWS.
    /// Each position becomes the centre of its bounds.
    /// </summary>
    public void InitNativeData(List<Vector3> chunkPosWS, List<Vector3> chunkSize, Camera camera)
    {
        m_camera = camera;
        (m_chunkPosWS, m_cullingResults, m_bounds) = (new(chunkPosWS.Count), new(chunkPosWS.Count), new(chunkPosWS.Count));
        for (int i = 0; i < chunkPosWS.Count; i++) (m_chunkPosWS[i], m_bounds[i]) = (chunkPosWS[i], new Bounds(chunkPosWS[i], chunkSize[i]));
    }

    public bool CreateJob() => JobHandleManger.Instance.ExecuteJob(this);
    public void OnCompleteJob() => JobHandleManger.Instance.CompleteJob(this);

    public void DisposeData()
    {
        JobHandleManger.Instance.RemoveJob(this);
        m_chunkPosWS?.Dispose();
        m_cullingResults?.Dispose();
        m_bounds?.Dispose();
    }

    public JobHandle CreateJobHandle()
    {
        // Filled again at each scheduling, so the planes follow a camera that has moved or been
        // replaced.
        Camera.FillPlanes(m_camera.projectionMatrix * m_camera.worldToCameraMatrix, frustrumPlanes);
        var job = new ChunkCullingJob { m_frustumPlanes = frustrumPlanes, m_chunkPosWS = m_chunkPosWS, m_cullResults = m_cullingResults, m_bounds = m_bounds };
        return Jobs.Schedule(job, m_chunkPosWS.length, BatchSize);
    }

    public void OnJobCompleted() => OnCompleteJobAction?.Invoke(m_cullingResults);
}
