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
        if (!isMain)
        {
            gameObject.SetActive(false);
            return;
        }
        AppData.Instance._index = Player._instance._index = 0;
        GameInfo._instance.DesAllDead();
        GameInfo._instance.StartGame();
        ClipPlayer black = ResultLayer._instance.black;
        black.gameObject.SetActive(true);
        black.Play("blackAnima");
        StartTask(UIManager.Instance.AnimListener(black, "blackAnima", () =>
        {
            UIManager.Instance.ShowLayer<MainLayer>(null);
            gameObject.SetActive(false);
        }));
    }
}
