namespace BrickRunnerEnter;

public class BaseDlg : RiveraDazo.Kits.ShownDialog
{
    public DlgId id;
}
