namespace RunAndShootEnter;

/// <summary>Marks a dialog. It closes itself.</summary>
public class NewUIDlg : AbstractParamWindow
{
    public UIDlgId dlg;
}
