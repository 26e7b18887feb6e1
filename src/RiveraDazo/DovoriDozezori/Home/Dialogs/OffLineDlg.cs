/*
 * Works out the money for the time away each time it is shown, and adds it to the player's on a
 * touch: directly for GetBtn, after a seen film for GetBtnX.
 */
using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>What came in while the player was away.</summary>
public class OffLineDlg : BaseDlg
{
    public static OffLineDlg instance;

    public ClipPlayer anim;
    public Label moneyText;
    public int moneyNum;
    public Button getBtn, getBtnX;

    public override void Awake() => instance = this;

    public override void OnShow(object obj)
    {
        DatasInfo data = DatasInfo.instance;
        // Grows evenly with the level and drops the fraction: a step of 0.5, level 2 and a base of
        // 100 give 200, and level 0 gives the base alone.
        moneyNum = (int)((data.addOffLineNum * AppData.instance.offLineLv + 1) * data.basicOffLine);
        // A touch switches both buttons off, so each showing must switch them on again.
        ClickEnable(true);
        moneyText.text = moneyNum.ToString();
        base.OnShow(obj);
    }

    public void ClickEnable(bool on) => getBtn.enabled = getBtnX.enabled = on;

    public void BtnClickList(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        ClickEnable(false);
        if (button.name == "GetBtn") AppData.instance.moneyNum += moneyNum;
        else if (button.name == "GetBtnX")
            SDKControl.Instance.ShowFilm("additiveAD", seen =>
            {
                if (seen) AppData.instance.moneyNum += moneyNum;
                else ClickEnable(true);
            });
        StartTask(OutHide());
    }

    public IEnumerator OutHide()
    {
        yield return Wait.Seconds(1);
        Leave(anim, () => UIManager.instance.HideDlg<OffLineDlg>(false));
    }
}
