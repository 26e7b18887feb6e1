/*
 * Keeps the board in two forms: BlocksInGame lists the blocks by line in the order of their
 * coming, and gridInGame says by place what fills each cell. MoveNextLine, BlockFall and
 * DeleteLine are steps of the turn loop; the last two read the cells, so these must be up to date,
 * which UpdateAllGridInGame sees to. SetUp builds empty cells, and ClearAllDataBeginGame removes
 * the blocks and can start the opening. RestartGame and SecondChance only ask the turn loop for a
 * step through blockState.
 */
namespace FallingUnblock;

/// <summary>The board: what its cells hold, and how lines rise, fall and break.</summary>
public partial class PlayingController : Component, ISetUpWhenPlay
{
    /// <summary>Of a line that rises, and of a block that falls.</summary>
    const float MoveSeconds = 0.3f;

    public static PlayingController instance { get; private set; }

    public static int gridWidth = 8, gridHeight = 12;

    /// <summary>Row 0 lies at the bottom.</summary>
    public List<GridList> gridInGame = new();
    /// <summary>
    /// The oldest line comes first and the waiting one last. A line's index is also kept in its
    /// blocks' X_InBoard, so taking a line out calls for NumberLines.
    /// </summary>
    public List<BlockContainer> BlocksInGame = new();
    public Camera GameCamera;

    public GameObject warningArea8x10, warningArea10x12, warningArea;
    public GameObject MoveGuide_Board_1, MoveGuide_Board_2, MoveGuide;

    /// <summary>Of a falling block.</summary>
    public Curve anicurve = Curve.Linear(0, 0, 1, 1);

    public bool destroyLineInBoard, blockFallInBoard;

    /// <summary>Seconds that the effects of the last break need.</summary>
    public float waitTimeNextLine = 0.1f;

    static LevelStaticItem row => StaticPool.Get<LevelStatic>().Get(GameSetting.Instance.LevelIndex);

    static float depth => BlockController.instance.blockContainer.transform.position.z;

    public override void Awake()
    {
        instance = this;
        // The handlers must be taken off again in OnDestroy, or touches would still reach a
        // destroyed board.
        TouchGestures.started += OnTouchStart;
        TouchGestures.dragged += OnDrag;
        TouchGestures.ended += OnTouchEnd;
    }

    public override void Start()
    {
        currentGameState = GameState.NONE;
        GameController.instance.AddSetUpWhenPlay(this);
        ShowLevel();
    }

    void ShowLevel()
    {
        level.text = string.Format(FallingUnblockEnter.Instance.levelCaption, GameSetting.Instance.LevelIndex + 1);
        ShowScores();
        process.fillAmount = 0;
    }

    public override void OnDestroy()
    {
        TouchGestures.started -= OnTouchStart;
        TouchGestures.dragged -= OnDrag;
        TouchGestures.ended -= OnTouchEnd;
    }

    public void SetUp()
    {
        blockMovePointMax = gridWidth;
        gridInGame.Clear();
        for (int row = 0; row < gridHeight; row++) gridInGame.Add(new GridList { gridList = [.. new GameObject[gridWidth]] });
        MoveGuide_Board_1.SetActive(false);
        MoveGuide_Board_2.SetActive(false);
        MoveGuide = GameController.isBoard8x8 ? MoveGuide_Board_1 : MoveGuide_Board_2;
        warningArea = GameController.isBoard8x8 ? warningArea8x10 : warningArea10x12;
        highScore = DataInGame.BestScore;
        ShowLevel();
    }

    public void NewGame() => ClearAllDataBeginGame(true, true);

    /// <summary>
    /// Empties the board. With newGame the opening starts; without it the board stays empty, as on
    /// the way to the main menu. gridInGame keeps its old entries until the opening has the cells
    /// read again.
    /// </summary>
    public void ClearAllDataBeginGame(bool newGame, bool resetScore)
    {
        BlockController.instance.Reset();
        BoosterController.instance.Restart();
        tutorialStep2 = prevUpdateBlockState = pauseGame = false;
        currentGameState = GameState.NONE;
        blockState = BlockState.NONE;
        DropSelection();
        warningArea8x10.SetActive(false);
        warningArea10x12.SetActive(false);
        if (resetScore)
        {
            currentScore = comboBlockLine = DataInGame.CurrentScore = 0;
            highScore = DataInGame.BestScore;
            ShowScores();
            process.fillAmount = 0;
        }
        foreach (BlockObj block in BlocksInGame.SelectMany(line => line.blocks).Where(block => block != null)) Destroy(block.gameObject);
        BlocksInGame.Clear();
        if (newGame) opening = StartTask(CreateBlockBeginGame());
    }

    /// <summary>The board crumbles, and a new game of the same level begins. While it does, further calls change nothing.</summary>
    public void RestartGame()
    {
        if (prevUpdateBlockState) return;
        // OTHER_SCREEN keeps touches from moving blocks and makes MoveNextLine do nothing while
        // the board crumbles.
        currentGameState = GameState.OTHER_SCREEN;
        DropSelection();
        TutorialManager.instance.Reset();
        opening?.Stop();
        ResetManualUpdate();
        // Must come before prevUpdateBlockState is set, which would make this call do nothing. The
        // loop is started anew above because the old one ends whenever the player's turn begins.
        SetBlockState(BlockState.RESTART_GAME);
        prevUpdateBlockState = true;
    }

    public void GameOver()
    {
        StartTask(DeleteAllBlock(0.02f, 0, true));
        Timer.Register(2, GameController.instance.ShowGameOverPopUp, GameController.TimerKey);
    }

    /// <summary>
    /// Relies on a turn loop that still runs: after GAME_OVER it idles in NONE and picks this state
    /// up.
    /// </summary>
    public void SecondChance() => SetBlockState(BlockState.SECOND_CHANCE);

    public void GoToMainMenu()
    {
        currentGameState = GameState.OTHER_SCREEN;
        Timer.Register(0.15f, () =>
        {
            SetBlockState(BlockState.NONE);
            StopTask(turnLoop);
            StartTask(DeleteAllBlock(0.02f, 0, false));
            ClearAllDataBeginGame(false, true);
        }, GameController.TimerKey);
    }

    /// <summary>A new line comes in below the board, where it waits half visible; the one that waited enters, and all others rise.</summary>
    public void MoveNextLine(bool updateGrid)
    {
        if (currentGameState == GameState.OTHER_SCREEN) return;
        BlocksInGame.Add(new BlockContainer { blocks = BlockController.instance.CreateLine(currentScore) });
        NumberLines(0);
        foreach (BlockObj block in BlocksInGame.SelectMany(line => line.blocks))
        {
            block.BlockInGrid = false;
            if (block.Destroy) continue;
            Vector3 place = block.transform.position;
            float target = place.y + 1;
            if (target is >= -0.5f and < 0)
            {
                // A waiting block at -1.3 would end at -0.3. It is set to -1 first, so that its
                // rise of one ends exactly on row 0.
                block.transform.position = new Vector3(place.x, -1, depth);
                target = 0;
            }
            block.currentY = (int)target;
            block.transform.TweenPosition(new Vector3(place.x, target, place.z), MoveSeconds);
        }
        if (updateGrid) UpdateAllGridInGame(0.3f);
    }

    void NumberLines(int from)
    {
        for (int i = from; i < BlocksInGame.Count; i++)
            foreach (BlockObj block in BlocksInGame[i].blocks) block.X_InBoard = i;
    }

    public void RemoveBlockInBoard(int line, BlockObj block)
    {
        if (line >= BlocksInGame.Count) return;
        BlocksInGame[line].blocks.Remove(block);
        if (BlocksInGame[line].blocks.Count > 0) return;
        BlocksInGame.RemoveAt(line);
        // The lines after it have moved up.
        NumberLines(line);
    }

    /// <summary>The blocks of a row, each once, from the left.</summary>
    List<BlockObj> BlocksOf(int row) =>
        gridInGame[row].gridList.Where(box => box != null).Select(box => box.transform.parent.parent.GetComponent<BlockObj>()).Distinct().ToList();

    /// <summary>
    /// Looks at width cells from column from to the right; they must all lie within the row, or
    /// GetRange throws.
    /// </summary>
    bool IsFree(int row, int from, int width) => gridInGame[row].gridList.GetRange(from, width).TrueForAll(box => box == null);

    /// <summary>From the bottom up, so that each block finds what those below have left or taken.</summary>
    public void BlockFall()
    {
        blockFallInBoard = false;
        for (int row = 1; row < gridHeight; row++)
            foreach (BlockObj block in BlocksOf(row))
            {
                (int x, int y, int free) = (block.GetIntPositionX, block.GetIntPositionY, 0);
                while (free < y && IsFree(y - free - 1, x, block.blockType)) free++;
                // For a block of width 2 at column 3 in row 4, with columns 3 and 4 free in rows 3
                // and 2 but not in row 1, free is 2 and the block goes to row 2.
                if (free == 0) continue;
                blockFallInBoard = true;
                block.currentY = y - free;
                if (block.Destroy) continue;
                // The cells change at once, though the picture takes MoveSeconds, so that the rows
                // above are judged by the new places.
                block.UpdateBoxObjBoard(x, y, y - free);
                block.transform.TweenPositionAxis(1, y - free, MoveSeconds).Ease(anicurve).OnEnd(block.Squash);
            }
    }

    /// <summary>Breaks every full row, or what a booster has chosen.</summary>
    public void DeleteLine()
    {
        waitTimeNextLine = 0;
        BoosterController booster = BoosterController.instance;
        bool withRainbow = false;
        var broken = new List<BlockObj>();
        if (booster.boosterType == BoosterController.BoosterType.ONE_ROW_DESTROY && booster.RowPosition is >= 0 and var chosen)
        {
            broken.AddRange(BlockController.instance.GetListObjPositionY(chosen).Distinct());
            broken.ForEach(block => block.boosterType = BoosterController.BoosterType.ONE_ROW_DESTROY);
            booster.EffectOneRowDestroy(new Vector3(-5, chosen, 0));
            booster.CompleteUsedBooster(BoosterController.BoosterType.ONE_ROW_DESTROY);
        }
        else if (booster.boosterType == BoosterController.BoosterType.ONE_BLOCK_DESTROY && booster.destroyObj != null)
        {
            broken.Add(booster.destroyObj);
            booster.destroyObj.boosterType = BoosterController.BoosterType.ONE_BLOCK_DESTROY;
            booster.EffectOneBlockDestroy(booster.destroyObj.transform.position);
            booster.CompleteUsedBooster(BoosterController.BoosterType.ONE_BLOCK_DESTROY);
        }
        else
            for (int row = 0; row < gridHeight; row++)
            {
                if (gridInGame[row].gridList.Exists(box => box == null)) continue;
                foreach (BlockObj block in BlocksOf(row))
                {
                    withRainbow |= block.BlockSpecial;
                    // Except keeps a block that two full rows or rainbow blocks reach from
                    // breaking and scoring twice. ToList is needed because Except reads broken
                    // lazily, while AddRange changes it.
                    broken.AddRange((block.BlockSpecial ? block.GetBlockAround() : [block]).Except(broken).ToList());
                }
                // The count runs on over all the breaks of a turn. The first row shows nothing;
                // the second shows combo 1.
                if (++comboBlockLine < 2) continue;
                ComboTextEffect.instance.ShowCombo(null, comboBlockLine - 1);
                ComboTextEffect.instance.ShowTextEffect(comboBlockLine);
            }
        booster.SetBoosterType(BoosterController.BoosterType.NONE);

        destroyLineInBoard = broken.Count > 0;
        if (!destroyLineInBoard) return;
        foreach (BlockObj block in broken)
        {
            waitTimeNextLine = MathF.Max(waitTimeNextLine, block.WaitTimeNextLine());
            // A chained block is only unlocked and not destroyed here, but it scores like the
            // others.
            if (block.hasBlockChain) block.UnlockChain();
            else
            {
                block.SetGray(false);
                block.ClearBoxBlock();
                block.DestroyBlock(true, withRainbow);
            }
            // A block of width 3 in colour 6 gives 2 * 3 * 2 * 1 = 12 after one broken row and 24
            // after two. The rows are counted before this loop, so all blocks of a pass get the
            // same factor.
            score += 2 * block.blockType * (block.colorID == 6 ? 2 : 1) * Math.Max(1, comboBlockLine);
        }
        SoundController.instance.BlockBroken();
        GoOnTeaching();
    }

    /// <summary>
    /// The first break asks the turn loop for the lesson's second half through tutorialStep2; the
    /// second break ends the lesson.
    /// </summary>
    void GoOnTeaching()
    {
        BlockController blocks = BlockController.instance;
        if (!blocks.tutorial) return;
        if (blocks.Tutorial_step_2)
        {
            blocks.tutorial = blocks.Tutorial_step_2 = false;
            blocks.FinishTutorial();
        }
        else blocks.Tutorial_step_2 = tutorialStep2 = true;
        TutorialManager.instance.Reset();
    }

    /// <summary>How many lines an almost empty board lacks.</summary>
    public int GetLineWhenBoardEmpty()
    {
        bool IsEmpty(int row) => IsFree(row, 0, gridWidth);
        // Any block in row 2 or above means that nothing is lacking. Otherwise an empty row 0
        // gives 2, and a filled row 0 under an empty row 1 gives 1.
        if (!Enumerable.Range(2, gridHeight - 2).All(IsEmpty)) return 0;
        return IsEmpty(0) ? 2 : IsEmpty(1) ? 1 : 0;
    }

    /// <param name="height">Rows from the top, which is 1.</param>
    public bool HasObjLimitHeight(int height) => !IsFree(gridHeight - height, 0, gridWidth);

    public void VisibleWarningArea(bool visible) => warningArea.SetActive(visible);

    /// <summary>
    /// Runs later, so callers pass a wait that covers the movement under way. All cells are emptied
    /// before any block fills its own; otherwise a place just left would stay taken.
    /// </summary>
    public void UpdateAllGridInGame(float wait) => STimer.Schedule(this, wait, () =>
    {
        foreach (GridList row in gridInGame)
            for (int x = 0; x < row.gridList.Count; x++) row.gridList[x] = null;
        foreach (BlockObj block in BlockController.instance.GetBlockInBoard) block.UpdateBoxGrid();
    });
}
