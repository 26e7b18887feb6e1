namespace StackLadderEnter;

/// <summary>An object that is put away after some seconds. (The name is fixed.)</summary>
public class DelayRecliam(GameObject go, float time)
{
    public GameObject go = go;
    public float time = time;

    public void Update()
    {
        time -= Clock.deltaTime;
        if (time > 0) return;
        ObjectPool.Instance.RemoveDelay(this);
        if (go == null) return;
        go.SetActive(false);
        go.transform.SetParent(ObjectPool.Instance.ObjectPoolTR, true);
    }
}
