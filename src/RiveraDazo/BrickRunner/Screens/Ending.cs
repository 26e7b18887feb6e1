namespace BrickRunnerEnter;

/// <summary>Shows the result once the client knows it, until the client's own card comes.</summary>
public class Ending : Component
{
    bool isShown;

    public override void Update()
    {
        if (isShown || !PlayerControl.instance.gameOver || BrickRunnerEnter.Instance.State() != vusk.GAME_STATE.FINISH) return;
        isShown = true;
        UIManager.instance.ShowDlg<ResultDlg>(null);
    }
}
