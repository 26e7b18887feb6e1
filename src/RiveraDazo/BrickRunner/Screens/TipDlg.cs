namespace BrickRunnerEnter;

/// <summary>A word that goes by itself. Kept: it stays among the shown dialogs.</summary>
public class TipDlg : BaseDlg
{
    const float Seconds = 1.5f;

    public Label tip;
    Tween hiding;

    public override void OnShow(object param)
    {
        tip.text = param?.ToString() ?? "";
        base.OnShow(param);
        hiding?.Stop();
        hiding = Tweens.Later(Seconds, OnHide).TiedTo(this);
    }
}
