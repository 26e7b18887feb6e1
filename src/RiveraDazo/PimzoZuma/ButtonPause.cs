/*
 * A click runs the base handling, then pauses through the PimzoZadiEnter instance.
 */
namespace vuskPimzoZadiEnter;

public class ButtonPause : MyButton
{
    public override void OnButtonClick()
    {
        base.OnButtonClick();
        PimzoZadiEnter.Instance.Pause();
    }
}
