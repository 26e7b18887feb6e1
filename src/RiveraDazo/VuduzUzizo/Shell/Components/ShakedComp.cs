namespace vuskVuduzUzizo.SampleFrame02.Scripts.Componet;

/// <summary>Shakes its object for a moment, again and again.</summary>
public class ShakedComp(ComponentMgr owner, bool isLocal) : BaseComponent(owner)
{
    /// <summary>Seconds of rest, and of shaking.</summary>
    public float delayTime = 2, ShakedTime = 0.5f;

    /// <summary>The furthest step to the side, in the units of the position.</summary>
    public float strength = 10;

    /// <summary>Steps between two returns to the place of rest.</summary>
    public int frequency = 1;
    public bool loop = true;

    bool isShaked, isInitPos;
    readonly bool isLocal = isLocal;
    float timer;
    int count;
    Vector3 defaultPos;

    Vector3 Position
    {
        get => isLocal ? owner.transform.localPosition : owner.transform.position;
        set
        {
            if (isLocal) owner.transform.localPosition = value;
            else owner.transform.position = value;
        }
    }

    public void Shaked() => isShaked = true;

    /// <summary>Kept: it stays where it is.</summary>
    public void Stop() => isShaked = false;

    public override void Update()
    {
        if (!enable || !isShaked) return;
        if (timer <= delayTime)
        {
            timer += Clock.deltaTime;
            return;
        }
        if (!isInitPos) (defaultPos, isInitPos) = (Position, true);
        if (timer > delayTime + ShakedTime)
        {
            if (loop) timer = 0;
            return;
        }
        if (count == frequency)
        {
            count = 0;
            Position = defaultPos;
        }
        else
        {
            Position += new Vector3(Chance.Range(0, strength), Chance.Range(0, strength));
            count++;
        }
        timer += Clock.deltaTime;
    }
}
