/*
 * Plays the closing clip for either button through Leave, and acts only when it has ended.
 * HaltingDlg stops the run on show and lets it go on when the dialog hides.
 */
namespace BrickRunnerEnter;

/// <summary>Halts the run, and leads back to the home screen.</summary>
public class PauseDlg : HaltingDlg
{
    public ClipPlayer anim;

    public void BtnClickList(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        if (button.name == "ClostBtn") Leave(anim, () => UIManager.instance.HideDlg<PauseDlg>(false));
        else if (button.name == "BtnToMain") Leave(anim, ToMain);
    }

    static void ToMain()
    {
        UIManager manager = UIManager.instance;
        PlayerControl player = PlayerControl.instance;
        manager.HideDlg<PauseDlg>(false);
        manager.HideDlg(false);
        manager.ShowLayer<MainLayer>(null);
        player.trial.SetActive(false);
        player.Init();
        DimianPool.instance.RestoreAll();
        LineStraightPool.instance.RestoreAll();
        player.Recovery();
        manager.firstBool = false;
        // Must follow Init, which clears gameStart. The home screen is shown by now, and isHome
        // keeps him still.
        player.StartGame(0);
        EndExit.instance.Reset();
    }
}
