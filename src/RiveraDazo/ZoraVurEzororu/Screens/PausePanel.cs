/*
 * Fades in a dark ground and a small window while the time scale is 0, which is why its tweens run
 * in real time. Continue restores the pace from BattlePanel.doubleSpeed and closes the panel.
 */
namespace ZoraVurEzororu;

/// <summary>Time stands still until the player goes on.</summary>
public class PausePanel : PausePanelProperty
{
    const int ClickSound = 2;
    const float Seconds = 0.1f, Darkness = 0.7f;

    public override void Start() => PauseText_Tex.text = CSVManager.Instance.GetLang(ZoraVurEzororuEnter.PauseText);

    public override void Show()
    {
        base.Show();
        PausePanelBG_Ima.color = Color.clear;
        PausePanelBG_Ima.TweenAlpha(Darkness, Seconds).RealTime();
        // Can't be pressed until the window has fully opened, nor again once it was clicked.
        ContinueBtn_Btn.interactable = false;
        Panel_Rec.localScale = Vector3.zero;
        Panel_Rec.TweenScale(1, Seconds).RealTime().OnEnd(() => ContinueBtn_Btn.interactable = true);
    }

    public override void Hide()
    {
        PausePanelBG_Ima.TweenAlpha(0, Seconds).RealTime();
        // The object is switched off only when the window has shrunk, so isShowing stays true for
        // another 0.1 seconds.
        Panel_Rec.TweenScale(0, Seconds).RealTime().OnEnd(base.Hide);
    }

    public override void OnContinueBtnBtnClick()
    {
        ContinueBtn_Btn.interactable = false;
        AudioManager.Instance.PlayAudio(transform, ClickSound, 0);
        UIManager.Instance.TryGetPanel(out BattlePanel battle, true);
        GameManager.Instance.SetTimeScale(battle.doubleSpeed ? 2 : 1);
        HidePanel();
    }
}
