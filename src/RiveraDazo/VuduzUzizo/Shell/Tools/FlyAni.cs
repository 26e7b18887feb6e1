namespace vuskVuduzUzizo.SampleFrame02.Scripts.Activity;

/// <summary>Icons that burst apart, hold for a moment and fly to one point, where each is counted.</summary>
/// <param name="targetPos">Like all places here: within the icons' parent, or in the world.</param>
public class FlyAni(Vector3 targetPos, bool isLocal)
{
    public List<GameObject> anis;

    /// <summary>Units a second.</summary>
    public float Speed;
    public float BurstTime = 0.3f, StopTime = 0.15f;

    /// <summary>An icon has arrived: its number in the list.</summary>
    public Action<int> ReachBack;

    readonly Vector3 targetPos = targetPos;
    readonly bool isLocal = isLocal;
    readonly List<Vector3> moveDir = new();
    Vector3[] burstDir;
    bool[] arrived;
    float timer;
    int count;
    bool isBrust;

    Vector3 PlaceOf(GameObject icon) => isLocal ? icon.transform.localPosition : icon.transform.position;

    void Place(GameObject icon, Vector3 at)
    {
        if (isLocal) icon.transform.localPosition = at;
        else icon.transform.position = at;
    }

    public void Init()
    {
        foreach (GameObject icon in anis) moveDir.Add(icon == null ? Vector3.zero : (targetPos - PlaceOf(icon)).normalized);
    }

    public void Burst()
    {
        int n = moveDir.Count;
        burstDir = new Vector3[n];
        // Kept: whole degrees, used as radians, look like a loose bunch.
        for (int i = 0; i < n; i++) burstDir[i] = Utilities.Utilities.Utilities.RotateZ(moveDir[i], 360 / n * i);
        isBrust = true;
        MonoMgr.Instance.AddUpdate(BurstStep);
    }

    void BurstStep()
    {
        if (isBrust)
        {
            for (int i = 0; i < burstDir.Length; i++)
                if (anis[i] != null) Place(anis[i], PlaceOf(anis[i]) + burstDir[i] * (Speed * 0.66f * Clock.deltaTime));
            if (timer >= BurstTime) isBrust = false;
        }
        timer += Clock.deltaTime;
        if (timer < BurstTime + StopTime) return;
        MonoMgr.Instance.RemoveUpdate(BurstStep);
        MonoMgr.Instance.AddUpdate(FlyStep);
        count = 0;
        moveDir.Clear();
        arrived = new bool[anis.Count];
        Init();
    }

    void FlyStep()
    {
        for (int i = 0; i < moveDir.Count; i++)
        {
            // One that has arrived may be gone by now, and must not count again.
            if (arrived[i]) continue;
            GameObject icon = anis[i];
            if (icon == null)
            {
                // Its screen was closed or built anew: what it carries still arrives.
                Arrive(i);
                continue;
            }
            if (!icon.activeSelf) continue;
            Vector3 next = PlaceOf(icon) + moveDir[i] * (Speed * 1.5f * Clock.deltaTime);
            bool isThere = Vector3.Dot((targetPos - next).normalized, moveDir[i]) <= 0;
            Place(icon, isThere ? targetPos : next);
            if (isThere) Arrive(i);
        }
    }

    void Arrive(int i)
    {
        arrived[i] = true;
        ReachBack?.Invoke(i);
        count++;
        if (anis[i] != null) anis[i].SetActive(false);
        if (count < moveDir.Count) return;
        Stop();
        foreach (GameObject icon in anis) Pool.Instance.Push(icon);
    }

    /// <summary>The icons stay where they are.</summary>
    public void Stop()
    {
        MonoMgr.Instance.RemoveUpdate(BurstStep);
        MonoMgr.Instance.RemoveUpdate(FlyStep);
    }
}
