using System.Globalization;
using RiveraDazo.Kits;

namespace LaserBeam3D;

/// <summary>Points to the way out when a cut has led nowhere, and counts the last seconds of a round.</summary>
public class Reminder : Component
{
    /// <summary>Seconds since the last cut, between two pulses, and that are counted.</summary>
    const float Patience = 6, Pause = 4, Counted = 15;

    /// <summary>Of the button that begins the level anew.</summary>
    public Image again;
    public GameObject clock;
    public Label seconds;

    float due = float.PositiveInfinity;
    Color calm;

    static LaserBeam3DGameManager manager => LaserBeam3DGameManager.Ins;

    public override void Start()
    {
        calm = again.color;
        manager.AddEventListener("HideHelpObj", () =>
        {
            due = manager.m_Timer + Patience;
            again.color = calm;
        });
    }

    public override void Update()
    {
        float left = Math.Max(0, manager.m_SetTime - manager.m_Timer);
        clock.SetActive(left < Counted);
        seconds.text = MathF.Ceiling(left).ToString(CultureInfo.InvariantCulture);
        if (manager.m_IsGameEnd || manager.m_Timer < due) return;
        due = manager.m_Timer + Pause;
        again.color = Palette.Get("yellow");
        AgainButton.Remind();
    }
}
