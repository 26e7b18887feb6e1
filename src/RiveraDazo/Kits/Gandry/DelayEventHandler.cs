namespace RiveraDazo.Kits.Gandry;

/// <summary>Calls back once after a delay in game time. An object has one countdown: a new one takes the place of the old.</summary>
public class DelayEventHandler<TCopy> : Component where TCopy : IGandryCopy
{
    public delegate void OnTimeOverEventHandler();

    [NotStored] public OnTimeOverEventHandler onTimerOver;

    /// <summary>Seconds that are left.</summary>
    public float timer;
    public bool start, dontTriggerAfterGameOver;

    public void Delay(float timer_, OnTimeOverEventHandler ontimerOverEvent, bool dontTriggerAfterGameOver)
    {
        (timer, onTimerOver, this.dontTriggerAfterGameOver) = (timer_, ontimerOverEvent, dontTriggerAfterGameOver);
        // Kept: without a delay the call never comes, and one that was running is dropped.
        if (timer_ > 0) start = true;
    }

    public override void Update()
    {
        if (!start || timer <= 0 || onTimerOver is null) return;
        timer -= Clock.deltaTime;
        if (timer > 0) return;
        start = false;
        if (!dontTriggerAfterGameOver || !TCopy.isGameOver) onTimerOver();
    }
}
