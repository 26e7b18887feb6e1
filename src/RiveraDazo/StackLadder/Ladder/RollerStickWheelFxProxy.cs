namespace StackLadderEnter;

/// <summary>Shows effects at the wheels for a moment.</summary>
public class RollerStickWheelFxProxy
{
    public List<GameObject> fxList = new();

    /// <summary>Without a delay they stay as they were set.</summary>
    public float curTime, delayTime;

    public void Add(GameObject item)
    {
        if (item != null && !fxList.Contains(item)) fxList.Add(item);
    }

    public void SetActive(bool active, float delay)
    {
        foreach (GameObject item in fxList)
            if (item.activeSelf != active) item.SetActive(active);
        (curTime, delayTime) = (0, delay);
    }

    public void Update()
    {
        if (delayTime == 0) return;
        curTime += Clock.deltaTime;
        if (curTime >= delayTime) SetActive(false, 0);
    }
}
