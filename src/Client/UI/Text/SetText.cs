/// <summary>Gives the text on its object a font when asked.</summary>
[ScriptSlots]
public class SetText : Component
{
    public Font m_Font;
    public Label m_Text;

    public void SetTextFont()
    {
        m_Text = GetComponent<Label>();
        m_Text.font = m_Font;
    }
}
