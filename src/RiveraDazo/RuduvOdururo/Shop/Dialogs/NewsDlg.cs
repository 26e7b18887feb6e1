namespace RuduvOdururoEnter;

/// <summary>Tells what has been won. Shown with its name.</summary>
public abstract class NewsDlg : BaseDlg
{
    public Label Name;

    /// <summary>Closing it leads home from the end of a road.</summary>
    public bool isMain;

    public override void OnShow(object param)
    {
        Name.text = param?.ToString() ?? "";
        base.OnShow(param);
    }

    public void OnBtnListener(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        if (((GameObject)button).name != "CloseBtn") return;
        gameObject.SetActive(false);
        if (isMain) ResultLayer._instance.Return();
    }
}
