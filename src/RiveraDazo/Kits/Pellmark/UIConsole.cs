namespace Pellmark.Util;

/// <summary>Shows a log on the screen. It only grows.</summary>
public class UIConsole : Component
{
    static string M_allInfor = "";

    /// <summary>Kept; nothing reads it.</summary>
    public static Label M_TxtContainer;

    public Label m_text;

    public static string AllInfor => M_allInfor;

    public static void Log(string infor) => M_allInfor += infor + "\n";

    public override void Update()
    {
        if (m_text != null && m_text.text != M_allInfor) m_text.text = M_allInfor;
    }
}
