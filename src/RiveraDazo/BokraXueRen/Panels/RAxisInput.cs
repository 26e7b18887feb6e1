using RiveraDazo.Kits;

namespace BokraXueRen;

/// <summary>The area for the right hand: the snowman throws as long as it is held.</summary>
public class RAxisInput : LevelPart<RAxisInput>
{
    /// <summary>In level 1 it shows how to throw, once walking and jumping are learnt.</summary>
    public GameObject hint;

    bool m_down, wasUsed;

    public bool GetDown() => m_down;

    public override void Update() => hint.SetActive(!wasUsed && PanelMain.Instance.isTaught);

    public override void OnPointerDown(PointerEvent e) => m_down = wasUsed = true;
    public override void OnPointerUp(PointerEvent e) => m_down = false;
}
