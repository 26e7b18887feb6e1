namespace BrickRunnerEnter;

/// <summary>Nothing opens it.</summary>
public class ExitDlg : BaseDlg
{
    public GameObject img;

    public void ShowImg() => img.SetActive(true);

    public override void OnHide()
    {
        base.OnHide();
        img.SetActive(false);
    }

    /// <summary>For editors: the object's name says which dialog it is.</summary>
    public override void Reset()
    {
        if (!Enum.TryParse(gameObject.name, out id)) Log.Warning("未找到对应的DlgId:" + gameObject.name);
    }
}
