/*
 * Finds the position of the device in a task and keeps the progress in m_state, which callers
 * poll. StartGPS sets READY, Start goes on from there to LOCATING, and StartGPSService ends in one
 * of the four states that IsFinished accepts. m_v2LatLng is written just before SUC, so read it
 * once IsSuc says yes.
 */
using System.Collections;

/// <summary>Asks once where the device is. Call <see cref="StartGPS"/> right after adding it, or <see cref="Start"/> again later.</summary>
[ScriptSlots]
public class GPS : Component
{
    const float Accuracy = 100, Distance = 100;
    const int Patience = 5;

    public GPS_STATE m_state = GPS_STATE.NONE;

    /// <summary>Degrees: x north, y east.</summary>
    public Vector2 m_v2LatLng;
    RunningTask waiting;

    public void StartGPS() => m_state = GPS_STATE.READY;

    public override void Start()
    {
        // Only READY gets through, so a call while LOCATING starts no second task, and another try
        // needs StartGPS first.
        if (m_state != GPS_STATE.READY) return;
        m_state = GPS_STATE.LOCATING;
        waiting = StartTask(StartGPSService());
    }

    public IEnumerator StartGPSService()
    {
        if (!Location.isEnabledByUser)
        {
            m_state = GPS_STATE.NOT_ENABLE_BY_USER;
            yield break;
        }
        Location.Start(Accuracy, Distance);
        int left = Patience;
        // Looks once a second, so Patience allows five waits of one second each.
        for (; Location.state == LocationState.Starting && left > 0; left--) yield return Wait.Seconds(1);
        if (left < 1) m_state = GPS_STATE.TIMEOUT;
        else if (Location.state == LocationState.Failed) m_state = GPS_STATE.FAIL;
        else (m_v2LatLng, m_state) = (Location.last, GPS_STATE.SUC);
    }

    public bool IsFinished() => m_state is GPS_STATE.SUC or GPS_STATE.FAIL or GPS_STATE.TIMEOUT or GPS_STATE.NOT_ENABLE_BY_USER;
    public bool IsSuc() => m_state == GPS_STATE.SUC;
    public Vector2 GetLatLng() => m_v2LatLng;

    public void StopGPS()
    {
        // Without this the waiting task could still write its result over NONE.
        StopTask(waiting);
        m_state = GPS_STATE.NONE;
        Location.Stop();
    }
}
