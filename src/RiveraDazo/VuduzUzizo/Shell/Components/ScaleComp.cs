namespace vuskVuduzUzizo.SampleFrame02.Scripts.Componet;

/// <summary>Lets its object grow and shrink: a number of times, or for ever.</summary>
public class ScaleComp(ComponentMgr owner) : BaseComponent(owner)
{
    public bool isLoop;
    public Vector3 toScale = Vector3.one;

    /// <summary>At the end; in a loop at each turn.</summary>
    public Action callBack;

    /// <summary>How often it turns back before it ends.</summary>
    public int maxCount = 1;
    public int curCount;

    Vector3 oriScale = Vector3.one, fromScale = Vector3.one, curScale;
    float timer, scaleTime = 1;

    /// <summary>Seconds from one size to the other.</summary>
    public float ScaleTime { get => scaleTime; set => scaleTime = value > 0 ? value : 1; }

    public void SetFromScale(float x, float y, float z) => owner.transform.localScale = oriScale = fromScale = new Vector3(x, y, z);
    public void SetToScale(float x, float y, float z) => toScale = new Vector3(x, y, z);
    public void SetCallBack(Action callBack) => this.callBack = callBack;
    public void SetCount(int count) => maxCount = count;

    /// <summary>Ends it at the size from which it began.</summary>
    public void Stop()
    {
        owner.transform.localScale = oriScale;
        isLoop = false;
        timer = scaleTime;
    }

    public override void Update()
    {
        // Once ended, the two are the same number.
        if (!enable || timer == scaleTime) return;
        timer += Clock.deltaTime;
        if (timer >= scaleTime)
        {
            bool goesOn = isLoop || curCount < maxCount;
            if (goesOn)
            {
                (fromScale, toScale, timer) = (toScale, fromScale, 0);
                if (!isLoop) curCount++;
            }
            else timer = scaleTime;
            if (isLoop || !goesOn) callBack?.Invoke();
            // The call may have been the end of the object.
            if (owner == null) return;
        }
        curScale = Vector3.LerpUnclamped(fromScale, toScale, timer / scaleTime);
        owner.transform.localScale = curScale;
    }
}
