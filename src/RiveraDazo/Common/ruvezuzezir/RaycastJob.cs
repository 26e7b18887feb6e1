namespace ruvezuzezir;

/// <summary>Asks what stands above each item, with a ray from the sky.</summary>
public class RaycastJob : IJobProxy
{
    /// <summary>Later items of a list are not asked for, and so not drawn.</summary>
    public const int MAX_DRAW_NUM = 1024;
    const float Height = 10, Length = 100;

    readonly RayQuery[] m_rayCastCommands = new RayQuery[MAX_DRAW_NUM];
    readonly RayHit[] m_rayCastResults = new RayHit[MAX_DRAW_NUM];
    List<ItemData> m_collect_itemDatas;
    LayerMask m_cullLayer;
    int m_lst_count = -1;

    public event Action<RayHit[]> OnCompleteJobAction;

    public List<ItemData> Collect_ItemDatas => m_collect_itemDatas;

    /// <summary>How long the list was when the rays were cast.</summary>
    public int LstCount => m_lst_count;

    public void InitNativeData(LayerMask cullLayer) => m_cullLayer = cullLayer;

    public void CreateJob(List<ItemData> collect_item_data_lst)
    {
        m_collect_itemDatas = collect_item_data_lst;
        JobHandleManger.Instance.ExecuteJob(this);
    }

    public void OnCompleteJob() => JobHandleManger.Instance.CompleteJob(this);
    public void DisposeData() => JobHandleManger.Instance.RemoveJob(this);

    public JobHandle CreateJobHandle()
    {
        m_lst_count = m_collect_itemDatas.Count;
        if (m_lst_count == 0) return default;
        int count = Math.Min(m_lst_count, MAX_DRAW_NUM);
        for (int i = 0; i < count; i++)
        {
            Vector2 at = m_collect_itemDatas[i].m_posWS;
            m_rayCastCommands[i] = new RayQuery(new Vector3(at.x, Height, at.y), Vector3.down, Length, m_cullLayer);
        }
        return Physics.RaycastLater(m_rayCastCommands, m_rayCastResults, count);
    }

    public void OnJobCompleted() => OnCompleteJobAction?.Invoke(m_rayCastResults);
}
