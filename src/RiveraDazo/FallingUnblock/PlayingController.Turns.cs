/*
 * Runs a turn as a coroutine, ManualUpdate, that acts on blockState and sets the next step itself.
 * FALL alternates with DELETE_LINE as long as blocks come down; then a new line rises and the
 * falling is checked again. A calm board ends in PLAY, game over, the lesson's second half or, if
 * almost empty, a further line. The opening and the lesson's second half are tasks of their own,
 * which hand over by setting FALL.
 */
using System.Collections;

namespace FallingUnblock;

/// <summary>What happens between two moves: blocks fall, rows break, a line rises, until the board is calm.</summary>
public partial class PlayingController
{
    public GameState currentGameState;
    public BlockState blockState;

    /// <summary>A new game is about to begin: until then nobody may set another step.</summary>
    public bool prevUpdateBlockState;

    /// <summary>The new line of this turn has risen.</summary>
    public bool finishStateInBoard;

    /// <summary>A booster has placed a block.</summary>
    public bool customPositionBooster;

    /// <summary>The second half of the lesson is due.</summary>
    public bool tutorialStep2;
    public bool pauseGame;

    RunningTask turnLoop;

    /// <summary>Lets the first lines rise, or those of the lesson's second half.</summary>
    RunningTask opening;

    /// <summary>
    /// While a restart is pending this does nothing, so a late step cannot overwrite RESTART_GAME;
    /// ClearAllDataBeginGame lifts the ban. Direct writes to blockState go past this guard.
    /// </summary>
    public void SetBlockState(BlockState state)
    {
        if (!prevUpdateBlockState) blockState = state;
    }

    /// <summary>
    /// Stops the old loop first, so that two loops do not drive the board at once.
    /// </summary>
    public void ResetManualUpdate()
    {
        StopTask(turnLoop);
        turnLoop = StartTask(ManualUpdate());
    }

    IEnumerator ManualUpdate()
    {
        // Callers set blockState or finishStateInBoard just after starting the loop; this wait
        // lets those values arrive before the first step.
        yield return Wait.FrameEnd;
        while (true)
        {
            switch (blockState)
            {
                case BlockState.MOVE_NEXT_LINE:
                    yield return Wait.Seconds(0.04f);
                    MoveNextLine(true);
                    blockState = BlockState.NONE;
                    // As long as MoveSeconds, so the line has risen before the fall is worked out.
                    yield return Wait.Seconds(0.3f);
                    SetBlockState(BlockState.FALL);
                    finishStateInBoard = true;
                    break;

                case BlockState.FALL:
                    yield return Wait.FrameEnd;
                    BlockFall();
                    blockState = BlockState.NONE;
                    // Rows are checked only after a fall or a booster. When nothing comes down,
                    // the turn moves on.
                    if (blockFallInBoard || customPositionBooster)
                    {
                        yield return Wait.Seconds(0.3f);
                        customPositionBooster = false;
                        SetBlockState(BlockState.DELETE_LINE);
                    }
                    else if (!finishStateInBoard) SetBlockState(BlockState.MOVE_NEXT_LINE);
                    else if (HasObjLimitHeight(1))
                    {
                        VisibleWarningArea(false);
                        SetBlockState(BlockState.GAME_OVER);
                        // Reached when the top row, 11 on a board of 12, holds a block. WATING
                        // sets score to 0, so this turn's points are not counted.
                        SetStateGame(GameState.WATING);
                    }
                    else if (tutorialStep2)
                    {
                        SetBlockState(BlockState.TUTORIAL);
                        tutorialStep2 = false;
                    }
                    else
                    {
                        int missing = GetLineWhenBoardEmpty();
                        if (missing == 0)
                        {
                            // On a board of 12 rows, a block in row 10, one below the top, brings
                            // the warning. PLAY then adds the turn's points, and the loop ends
                            // until ResetManualUpdate starts a new one.
                            VisibleWarningArea(HasObjLimitHeight(2));
                            SetStateGame(GameState.PLAY);
                            yield break;
                        }
                        // Kept: one line comes, after a wait for each that is missing. Then the board is asked again.
                        for (; missing > 0; missing--)
                        {
                            yield return Wait.Seconds(0.3f);
                            SetBlockState(BlockState.MOVE_NEXT_LINE);
                        }
                    }
                    break;

                case BlockState.DELETE_LINE:
                    DeleteLine();
                    blockState = BlockState.NONE;
                    yield return Wait.Seconds(destroyLineInBoard ? waitTimeNextLine : 0.04f);
                    SetBlockState(BlockState.FALL);
                    break;

                case BlockState.RESTART_GAME:
                    StartTask(DeleteAllBlock(0.1f, 0, true));
                    yield return Wait.Seconds(2);
                    // blockState is still RESTART_GAME here; this call sets it to NONE, so the
                    // board crumbles only once, and it clears prevUpdateBlockState.
                    ClearAllDataBeginGame(true, true);
                    break;

                case BlockState.SECOND_CHANCE:
                    // A width of 8 gives a limit of 4: with 12 rows, rows 11 to 4 break and rows 0
                    // to 3 stay. Eight rows at 0.1 seconds fill the 0.8 seconds waited below.
                    StartTask(DeleteAllBlock(0.1f, gridWidth / 2, true));
                    blockState = BlockState.NONE;
                    yield return Wait.Seconds(0.8f);
                    UpdateAllGridInGame(0.02f);
                    yield return Wait.Seconds(0.2f);
                    SetStateGame(GameState.PLAY);
                    TutorialManager.instance.VisibleButton(true);
                    break;

                case BlockState.GAME_OVER:
                    GameController.instance.GameOver();
                    blockState = BlockState.NONE;
                    break;

                case BlockState.TUTORIAL:
                    opening = StartTask(CreateBlockTutorialStep2());
                    blockState = BlockState.NONE;
                    break;
            }
            // A pause ends the loop between two steps, not within one.
            if (pauseGame) yield break;
            yield return Wait.FrameEnd;
        }
    }

    IEnumerator RaiseLines(int count)
    {
        for (; count > 0; count--)
        {
            yield return Wait.Seconds(0.3f);
            MoveNextLine(false);
        }
    }

    IEnumerator CreateBlockBeginGame()
    {
        // Three rises bring two lines onto the board and leave the third waiting below it.
        yield return RaiseLines(3);
        // The 0.4 seconds outlast the last line's rise of 0.3, so the cells are read from blocks
        // at rest.
        UpdateAllGridInGame(0.4f);
        yield return Wait.Seconds(0.4f);
        finishStateInBoard = true;
        if (BlockController.instance.tutorial) TutorialManager.instance.ActiveHandMove(0.1f);
        else TutorialManager.instance.VisibleButton(true);
        ResetManualUpdate();
        SetBlockState(BlockState.FALL);
    }

    IEnumerator CreateBlockTutorialStep2()
    {
        yield return RaiseLines(2);
        // The next broken row counts as the second one and so shows a combo.
        comboBlockLine = 1;
        UpdateAllGridInGame(0.4f);
        yield return Wait.Seconds(0.4f);
        TutorialManager.instance.ActiveHandMove(0.02f);
        finishStateInBoard = true;
        SetBlockState(BlockState.FALL);
    }

    /// <summary>Breaks all rows from the top down to one.</summary>
    IEnumerator DeleteAllBlock(float waitTime, int limit, bool useEffect)
    {
        TutorialManager.instance.VisibleButton(false);
        for (int row = gridHeight - 1; row >= limit; row--)
        {
            List<BlockObj> blocks = BlockController.instance.GetListObjPositionY(row).Where(block => !block.Destroy).Distinct().ToList();
            foreach (BlockObj block in blocks)
            {
                if (useEffect)
                {
                    block.SetGray(true);
                    block.DestroyBlock(false, false);
                }
                else Destroy(block.gameObject);
            }
            if (blocks.Count > 0 && useEffect) yield return Wait.Seconds(waitTime);
        }
        SoundController.instance.BlockBroken();
    }

    /// <summary>Time itself runs on: only the board waits.</summary>
    public void PauseGame(bool visible)
    {
        pauseGame = visible;
        Clock.timeScale = 1;
        if (visible) Timer.Register(0.5f, () => { }, GameController.TimerKey);
        SetStateGame(visible ? GameState.WATING : GameState.PLAY);
    }
}
