/*
 * Offers a fixed sum for a film. The sum is added if the film was seen, and the dialog closes a
 * second after the film reports back, seen or not; CloseBtn passes a delay of zero.
 */
using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>Money for a film.</summary>
public class AddMoneyDlg : BaseDlg
{
    public ClipPlayer anim;
    public Label moneyText;
    public int moneyNum = 100;

    public override void OnShow(object obj)
    {
        moneyText.text = moneyNum.ToString();
        base.OnShow(obj);
    }

    public void BtnClickList(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        if (button.name == "GetBtn")
            SDKControl.Instance.ShowFilm("additiveAD", seen =>
            {
                if (seen) AppData.instance.moneyNum += moneyNum;
                StartTask(OutHide(1));
            });
        else if (button.name == "CloseBtn") StartTask(OutHide(0));
    }

    public IEnumerator OutHide(float delay)
    {
        yield return Wait.Seconds(delay);
        // The dialog is hidden in the callback, which Leave gets together with the clip player.
        Leave(anim, () => UIManager.instance.HideDlg<AddMoneyDlg>(false));
    }
}
