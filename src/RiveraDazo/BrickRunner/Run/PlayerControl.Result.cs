using System.Collections;

namespace BrickRunnerEnter;

/// <summary>How his run ends.</summary>
public partial class PlayerControl
{
    /// <summary>Seconds in which he cheers.</summary>
    const float Cheer = 1.8f;

    /// <summary>Decides the run; only the first time counts.</summary>
    public void OnResult(bool isSuccess)
    {
        if (gameOver) return;
        Log.Info("该局结束了");
        gameOver = dieBool = true;
        gameResult = isSuccess;
        Count();
        if (isSuccess) StartTask(Win());
        else
        {
            Topple();
            UIManager.instance.HideDlg(false);
            BrickRunnerEnter.Instance.Lose();
        }
    }

    /// <summary>For the client's card.</summary>
    void Count()
    {
        BrickRunnerEnter entry = BrickRunnerEnter.Instance;
        float lane = (worth - 1) * 10;
        if (gameResult) (entry.stars, entry.allStars) = (worth >= GroundInfo.StageWorth ? 3 : lane * 2 >= LineStraightPool.instance.index ? 2 : 1, 3);
        else (entry.reached, entry.goal) = ((int)(100 * moveObj.position.z / GroundInfo.instance.endEntrance[0].transform.position.z), 100);
    }

    static IEnumerator Win()
    {
        SoundManager.instance.Play(SoundId.win);
        yield return Wait.Seconds(Cheer);
        UIManager.instance.HideDlg(false);
        BrickRunnerEnter.Instance.Finish();
    }

    /// <summary>Goes on where he was before he met the danger. Nothing offers it.</summary>
    public void Revive()
    {
        gameOver = dieBool = false;
        moveBoolIng = true;
        endPoint = curCubeDanger.revivePos;
        curCubeDanger = null;
    }

    public void NoRevive()
    {
        SoundManager.instance.Play(SoundId.lose);
        UIManager.instance.HideDlg(false);
        App.instance.OnClose();
        // The client has closed the game, and all of this with it.
        if (this == null) return;
        Init();
        EndExit.instance.Reset();
        DimianPool.instance.RestoreAll();
        LineStraightPool.instance.RestoreAll();
        UIManager.instance.firstBool = false;
    }
}
