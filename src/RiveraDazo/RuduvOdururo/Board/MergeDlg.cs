namespace RuduvOdururoEnter;

/// <summary>Two guns have become one that nobody has seen before.</summary>
public class MergeDlg : BaseDlg
{
    public static MergeDlg _instance;

    public override void Awake() => _instance = this;

    public void Close() => OnHide();
}
