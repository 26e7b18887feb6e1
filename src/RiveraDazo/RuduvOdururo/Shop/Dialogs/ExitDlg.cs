/*
 * Plays the click, then quits the application or hides itself, by the name of the pressed button.
 */
namespace RuduvOdururoEnter;

public class ExitDlg : BaseDlg
{
    public void OnBtnListener(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        string name = ((GameObject)button).name;
        if (name == "ExitBtn") Application.Quit();
        else if (name == "CloseBtn") UIManager.Instance.HideDlg<ExitDlg>(false);
    }
}
