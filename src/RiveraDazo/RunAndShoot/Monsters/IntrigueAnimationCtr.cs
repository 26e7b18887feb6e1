/*
 * Plays a randomly chosen group of clips, then rests until OpenRandomPlayAni arms it again.
 */
namespace RunAndShootEnter;

/// <summary>Lets one group of figures beside the road do something now and then.</summary>
public class IntrigueAnimationCtr : Component
{
    public float intervalTime;
    public List<AnimationList> aniList;
    public bool isStart;
    public float curTime;

    /// <summary>
    /// Starting with a full timer lets the first Update play without a wait.
    /// </summary>
    public override void Start() => (isStart, curTime) = (true, intervalTime);

    public override void Update()
    {
        // The timer stands still while isStart is off, so rearming is followed by a whole
        // interval.
        if (!isStart || (curTime += Clock.deltaTime) < intervalTime) return;
        curTime = 0;
        RandomPlayAnimation();
    }

    public void RandomPlayAnimation()
    {
        if (aniList is not { Count: > 0 }) return;
        foreach (ClipPlayer one in aniList[Chance.Range(0, aniList.Count)].list) one.Play("Intrigue_001");
        isStart = false;
    }

    /// <summary>Once more.</summary>
    public void OpenRandomPlayAni() => isStart = true;
}
