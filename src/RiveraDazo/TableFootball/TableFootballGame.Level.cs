/*
 * Sets up a match, either for a new level or once more with the same teams. LoadNewGame reads the
 * level, clears the old match and fills the slots with figures, while GameReset keeps the figures
 * and resets them. Both then run ui.Init and queue the opening node. That node has to come after
 * Clear, which empties the queue.
 */
using vusk;

namespace RiveraDazo.TableFootball;

public partial class TableFootballGame
{
    public void LoadNewGame(int levelID)
    {
        levelConfigs ??= ReadLevels();
        // Levels count from 1, so level 1 is levelConfigs[0]; 0 or Length + 1 ends here, before
        // the running match is cleared. Fail goes first, as Close destroys the game.
        if (levelID < 1 || levelID > levelConfigs.Length)
        {
            Log.Error("未配置的关卡");
            TableFootballEnter.Instance.Fail();
            TableFootballEnter.Instance.Close();
            return;
        }
        // Asked before levelConfig is overwritten below: while its id is that of None, there is no
        // match to clear.
        if (isLoaded) Clear();
        gameData.state = GAME_STATE.PLAYING;
        TFPlayer.DisposePlayers(ref gameData);
        gameData.levelConfig = levelConfigs[levelID - 1];
        PlayerColorConfig colors = oppPlayerColors[Chance.Range(0, oppPlayerColors.Length)];
        ui.SetRightImg(colors.UIIndex);
        gameData.ourGoalkeeper = gameData.oppGoalkeeper = null;
        if (gameData.isTutorial)
        {
            gameData.ourStartPos = gameData.oppStartPos = guideStartPos.position;
            MakePlayer(GuideSlot, true, colors).Setup(ourColor, true);
        }
        else
        {
            (gameData.ourStartPos, gameData.oppStartPos) = (ourStartPos.position, oppStartPos.position);
            int[] formation = gameData.levelConfig.formation;
            for (int i = 0; i < Math.Min(formation.Length, playersRoot.childCount); i++)
            {
                if (formation[i] is not (1 or 2)) continue;
                TFPlayer made = MakePlayer(i, formation[i] == 1, formation[i] == 1 ? ourColor : colors);
                // The first figure made is taken as the player's keeper and the last as the
                // opponent's, so the formation must run from one goal to the other: [1, 0, 2, 2]
                // gives slots 0 and 3.
                if (gameData.ourGoalkeeper == null) gameData.ourGoalkeeper = made;
                gameData.oppGoalkeeper = made;
            }
        }
        gameData.oppColor = colors;
        TFPlayer.InitPlayers(ref gameData);
        ui.Init(ref gameData);
        EnqueueOnGameStart();
    }

    static LevelConfig[] ReadLevels()
    {
        LevelStatic table = StaticPool.Get<LevelStatic>();
        return [.. Enumerable.Range(0, table.Count).Select(i => LevelConfig.From(table.Get(i)))];
    }

    TFPlayer MakePlayer(int slot, bool our, PlayerColorConfig colors)
    {
        GameObject made = Copy(player, playersRoot.GetChild(slot));
        made.transform.localPosition = Vector3.zero;
        var figure = made.GetComponentInChildren<TFPlayer>();
        figure.ID = slot;
        figure.Setup(colors, our);
        return figure;
    }

    public void EnqueueOnGameStart() => queues.Enqueue(gameData.isTutorial ? new FingerGuide() : new StartCountDown());

    bool isLoaded => gameData.levelConfig.id != LevelConfig.None.id;

    /// <summary>Begins the match anew. The teams stay.</summary>
    public void GameReset()
    {
        if (!isLoaded || activeNode is { AllowReset: false }) return;
        TFPlayer.ResetPlayers(ref gameData);
        Clear();
        ui.Init(ref gameData);
        EnqueueOnGameStart();
    }

    /// <summary>Leaves nothing of the match so far: what waits, the ball, the clock, the goals.</summary>
    void Clear()
    {
        // The active node leaves first, then each waiting one, even if its turn never came.
        activeNode?.OnLeave(ref gameData);
        while (queues.TryDequeue(out IQueueNode waiting)) waiting.OnLeave(ref gameData);
        activeNode = null;
        // True gives the player the ball, as after a goal of the opponent.
        _footBall.GameReset(ref gameData, true);
        gameData.previousTime = gameData.gameTime = 0;
        gameData.pause = false;
        gameData.oppScore = gameData.ourScore = 0;
        gameData.passToBackCount = 0;
        gameData.audioFactory.StopAll();
        gameData.putDefend = gameData.end = false;
        gameData.StopCameraShake();
        StopAllHandle();
    }
}
