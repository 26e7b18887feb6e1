using System.Collections;

namespace BrickRunnerEnter;

/// <summary>Offers the way out after a lost run; after a moment, so that nobody leaves by mistake. Nothing opens it.</summary>
public class ReviveDlg : HaltingDlg
{
    const float Thinking = 2;

    public ClipPlayer anim;
    public GameObject btnExit;

    public override void OnShow(object param)
    {
        base.OnShow(param);
        btnExit.SetActive(false);
        StartTask(ShowExit());
    }

    IEnumerator ShowExit()
    {
        yield return Wait.Seconds(Thinking);
        btnExit.SetActive(true);
    }

    public void BtnClickList(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        // "BtnRevive" would show an advert; no platform here has any.
        if (button.name == "BtnExit")
            Leave(anim, () =>
            {
                UIManager.instance.HideDlg<ReviveDlg>(false);
                PlayerControl.instance.NoRevive();
            });
    }
}
