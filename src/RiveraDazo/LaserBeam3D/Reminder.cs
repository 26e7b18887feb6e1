using System.Globalization;

namespace LaserBeam3D;

/// <summary>Points to the way out when a cut has led nowhere, and counts the last seconds of a round.</summary>
public class Reminder : Component
{
    /// <summary>Seconds since the last cut, between two pulses, and that are counted.</summary>
    const float Patience = 9, Pause = 1.5f, Counted = 15;

    public Transform again;
    public GameObject clock;
    public Label seconds;

    float due = float.PositiveInfinity;

    static LaserBeam3DGameManager manager => LaserBeam3DGameManager.Ins;

    public override void Start() => manager.AddEventListener("HideHelpObj", () => due = manager.m_Timer + Patience);

    public override void Update()
    {
        if (manager.m_IsGameEnd) return;
        float left = manager.m_SetTime - manager.m_Timer;
        clock.SetActive(left < Counted);
        seconds.text = MathF.Ceiling(left).ToString(CultureInfo.InvariantCulture);
        if (manager.m_Timer < due) return;
        due = manager.m_Timer + Pause;
        again.PunchScale(Vector3.one * 0.3f, 0.8f, 3);
    }
}
