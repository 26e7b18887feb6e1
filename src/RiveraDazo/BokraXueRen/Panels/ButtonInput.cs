using RiveraDazo.Kits;

namespace BokraXueRen;

/// <summary>The jump button. What it says holds until the first physics step of a later frame, so that no step misses it.</summary>
public class ButtonInput : LevelPart<ButtonInput>
{
    bool m_down, m_up;
    int m_downFrame, m_upFrame;

    public bool GetDown() => m_down;
    public bool GetUp() => m_up;

    public override void OnPointerDown(PointerEvent e)
    {
        (m_down, m_downFrame) = (true, Clock.frameCount);
        PanelMain.Instance.ShowGuide2(false);
    }

    public override void OnPointerUp(PointerEvent e) => (m_up, m_upFrame) = (true, Clock.frameCount);

    public override void FixedUpdate()
    {
        if (m_downFrame < Clock.frameCount) m_down = false;
        if (m_upFrame < Clock.frameCount) m_up = false;
    }
}
