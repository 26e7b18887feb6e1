/*
 * Keeps two lists for each template, keyed by its instanceId: copies that lie idle and copies that
 * are lent. Spawn reuses the idle copy that has waited longest, or makes a new one, and Update
 * takes back those whose end time has come. End times count from m_curTime, the clock at the last
 * Update. Only the active flag, end time and callback are set here, so borrowers must reset the
 * rest of a copy's state themselves.
 */
using System.Globalization;
using RiveraDazo.Kits;

namespace BokraXueRen;

/// <summary>Lends copies of templates, and takes them back at a given time.</summary>
public class PoolManager : LevelPart<PoolManager>
{
    /// <summary>By the number of the template.</summary>
    readonly Dictionary<int, GameObject> m_cacheDic = [];
    readonly Dictionary<int, List<PoolObj>> m_poolsNoUse = [], m_poolsUse = [];

    Transform m_tran;
    float m_curTime;

    public override void Awake()
    {
        base.Awake();
        m_tran = transform;
        m_curTime = Clock.time;
    }

    public override void OnDestroy()
    {
        Clear();
        base.OnDestroy();
    }

    /// <param name="time">Seconds until it goes back by itself; -1: never.</param>
    public PoolObj Spawn(GameObject template, float time, Action callback)
    {
        int id = template.instanceId;
        m_cacheDic[id] = template;
        // Both dictionaries get the id together, so TakeBack can index m_poolsNoUse with an id
        // from m_poolsUse.
        if (!m_poolsUse.TryGetValue(id, out List<PoolObj> used)) (m_poolsUse[id], m_poolsNoUse[id]) = (used = [], []);
        List<PoolObj> idle = m_poolsNoUse[id];
        PoolObj lent;
        if (idle.Count > 0)
        {
            lent = idle[0];
            idle.RemoveAt(0);
        }
        else lent = new PoolObj { obj = Copy(template, m_tran) };
        SetPoolData(lent, time, callback);
        used.Add(lent);
        lent.obj.SetActive(true);
        return lent;
    }

    /// <summary>
    /// This also gives an end to an entry lent with -1, as SnowShot does when it bursts.
    /// </summary>
    public void SetEndTime(PoolObj entry, float time) => entry.endtime = m_curTime + time;

    /// <summary>
    /// At m_curTime 12, a time of 0.6 gives 12.6; -1 stays -1, which Update's test for endtime &gt;
    /// 0 passes over.
    /// </summary>
    public void SetPoolData(PoolObj entry, float time, Action callback) => (entry.endtime, entry.callback) = (time == -1 ? -1 : m_curTime + time, callback);

    public override void Update()
    {
        m_curTime = Clock.time;
        TakeBack(entry => entry.endtime > 0 && entry.endtime <= m_curTime);
        if (Input.GetKeyDown(Key.P)) Tell();
    }

    /// <summary>Takes back all that is lent.</summary>
    public void Reset() => TakeBack(_ => true);

    void TakeBack(Func<PoolObj, bool> isDue)
    {
        foreach ((int id, List<PoolObj> used) in m_poolsUse)
            for (int i = used.Count - 1; i >= 0; i--)
            {
                PoolObj entry = used[i];
                if (!isDue(entry)) continue;
                entry.obj.SetActive(false);
                m_poolsNoUse[id].Add(entry);
                used.RemoveAt(i);
                // Last, when the entry is already idle: a Spawn in the callback may lend this copy
                // again.
                entry.callback?.Invoke();
            }
    }

    void Tell()
    {
        foreach ((int id, List<PoolObj> idle) in m_poolsNoUse) Log.Error(string.Format(CultureInfo.InvariantCulture, "m_poolsNoUse = {0} {1}", id, idle.Count));
        foreach ((int id, List<PoolObj> used) in m_poolsUse) Log.Error(string.Format(CultureInfo.InvariantCulture, "m_poolsUse = {0} {1}", id, used.Count));
    }

    public void Clear()
    {
        // Only forgets the copies: none is deactivated and no callback runs.
        m_cacheDic.Clear();
        m_poolsNoUse.Clear();
        m_poolsUse.Clear();
    }
}
