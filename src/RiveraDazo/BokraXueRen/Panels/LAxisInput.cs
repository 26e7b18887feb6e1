using RiveraDazo.Kits;

namespace BokraXueRen;

/// <summary>The slider for the left hand: it leads to the left or to the right, and springs back when let go.</summary>
public class LAxisInput : LevelPart<LAxisInput>
{
    Slider m_slider;
    bool m_down;

    public override void Awake()
    {
        base.Awake();
        m_slider = GetComponent<Slider>();
    }

    public bool GetDown() => m_down;

    public float GetValue() => m_slider.value == 0 ? 0 : m_slider.value > 0 ? 1 : -1;

    public override void OnPointerDown(PointerEvent e)
    {
        m_down = true;
        PanelMain.Instance.ShowGuide1(false);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        m_down = false;
        m_slider.value = 0;
    }
}
