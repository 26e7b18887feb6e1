namespace RunAndShootEnter;

/// <summary>Hears from the panel's clip when the gold may be counted.</summary>
public class ResultFirstPanel : Component
{
    public ResultDlg resultDlg;

    public void OnFunction() => resultDlg.GoldAnimation();
}
