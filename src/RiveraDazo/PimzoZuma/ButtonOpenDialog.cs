/*
 * A click runs the base handling, then has DialogController show the chosen dialog in the chosen
 * way.
 */
namespace vuskPimzoZadiEnter;

public class ButtonOpenDialog : MyButton
{
    public DialogType dialogType;
    public DialogShow dialogShow;

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        DialogController.instance.ShowDialog(dialogType, dialogShow);
    }
}
