/*
 * Counts down in Update, plays "Attack" at zero and starts Rest, which returns the model to "Idle"
 * once that clip's length has passed.
 */
using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>Lets a gun model strike every few seconds.</summary>
public class TankAnim : Component
{
    const float Pause = 5;

    public float timer = Pause;
    public ClipPlayer tank;
    RunningTask waiting;

    public override void Start() => tank = GetComponent<ClipPlayer>();

    public override void Update()
    {
        timer -= Clock.deltaTime;
        if (timer > 0) return;
        timer = Pause;
        if (tank == null) return;
        tank.Play("Attack");
        // Without this, a Rest left from the previous strike could cut the new one short.
        StopTask(waiting);
        waiting = StartTask(Rest());
    }

    IEnumerator Rest()
    {
        yield return Wait.Seconds(tank.clips.Find(c => c.name == "Attack").length);
        tank.Play("Idle");
    }
}
