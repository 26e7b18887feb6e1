using System.Collections;

namespace RunAndShootEnter;

/// <summary>The end of a road without a finish line: who comes here has won.</summary>
public class EndGamePosTrigger : HeroTrigger
{
    public bool isEnd;

    protected override void Reach()
    {
        if (isEnd) return;
        isEnd = true;
        Log.Info("游戏结束");
        // Else the card would call it a loss.
        SceneControl.Instance.isCompleteStage = true;
        PlayerController.Instance.SwitchEndGame(false);
        StartTask(close());
    }

    static IEnumerator close()
    {
        yield return Wait.Seconds(3);
        Launch.Instance.OnWin();
    }
}
