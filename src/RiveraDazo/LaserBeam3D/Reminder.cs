using System.Globalization;
using RiveraDazo.Kits;

namespace LaserBeam3D;

/// <summary>Points to the way out when a cut has led nowhere, and counts the last seconds of a round.</summary>
public class Reminder : Component
{
    /// <summary>Seconds since the last cut, between two pulses, and that are counted.</summary>
    const float Patience = 6, Pause = 4, Counted = 15;

    public GameObject clock;
    public Label seconds;

    float due = float.PositiveInfinity;

    static LaserBeam3DGameManager manager => LaserBeam3DGameManager.Ins;

    public override void Start() => manager.AddEventListener("HideHelpObj", () => due = manager.m_Timer + Patience);

    public override void Update()
    {
        float left = Math.Max(0, manager.m_SetTime - manager.m_Timer);
        clock.SetActive(left < Counted);
        seconds.text = MathF.Ceiling(left).ToString(CultureInfo.InvariantCulture);
        if (manager.m_IsGameEnd || manager.m_Timer < due) return;
        due = manager.m_Timer + Pause;
        AgainButton.Remind();
    }
}
