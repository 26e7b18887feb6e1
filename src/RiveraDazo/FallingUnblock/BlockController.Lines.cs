/*
 * Makes new lines of blocks for the board, scripted ones at the start of a tutorial and random
 * ones otherwise. CreateLine chooses between them, and both ways end in CreateBlock, which copies
 * a prefab, places it in the cellar and gives it a look. Scripted lines also register the block to
 * be taught with TutorialManager.
 */
namespace FallingUnblock;

public partial class BlockController
{
    /// <summary>New lines begin here, below all that is to be seen.</summary>
    const float Cellar = -2.5f;

    public int gridWidth = 8;

    /// <summary>This game teaches; its first lines are written down below.</summary>
    public bool tutorial;
    public bool Tutorial_step_2;
    public int countLineTutorial;

    public List<BlockObj> CreateLine(int score)
    {
        if (!tutorial) return CreateBlockLine(false);
        bool isWide = gridWidth > 8;
        (int start, int width)[] more = isWide ? [(8, 2)] : [];
        // Each tutorial call uses up one script, so from the sixth on the lines are random. The
        // extra run at 8 is for wide boards, since the other runs reach only to column 7.
        switch (countLineTutorial++)
        {
            case 0: return Line([(0, 2), (3, 3)], 1, new Vector3(7, 1, 0), 1.5f);
            case 1:
                Log.Info("Line 2");
                return Line([(0, 2), (2, 3), .. more]);
            case 2: return Line([(6, 2)], 0, new Vector3(3, 2, 0), 8);
            case 3: return Line([(0, 3), (5, 3), .. more]);
            case 4: return Line([(2, 2), (4, 4), .. more]);
            default: return CreateBlockLine(false);
        }
    }

    /// <summary>
    /// taught is the index of the run that the hand shows; -1 teaches nothing. The slots become a
    /// list first, so that marks set on one are still there when the blocks are created.
    /// </summary>
    List<BlockObj> Line((int start, int width)[] runs, int taught = -1, Vector3 target = default, float wait = 1)
    {
        var slots = runs.Select(run => new BlockSlotDetail { startIndex = run.start, length = run.width }).ToList();
        if (taught >= 0) (slots[taught].blockTutorial, slots[taught].positionTutorial, slots[taught].waitTimeTutorial) = (true, target, wait);
        return CreateBlockLineTutorial(slots, [.. runs.Select(run => run.width)]);
    }

    public List<BlockObj> CreateBlockLineTutorial(List<BlockSlotDetail> slots, List<int> widths)
    {
        var line = new List<BlockObj>();
        for (int i = 0; i < slots.Count; i++)
        {
            // widths has to hold an entry for each slot, at the same index.
            BlockObj block = CreateBlock(slots[i].startIndex, widths[i], false, false);
            line.Add(block);
            if (!slots[i].blockTutorial) continue;
            // Both lists get one entry for each taught block, so a block and its target are added
            // in step.
            TutorialManager.instance.blockObjs.Add(block);
            TutorialManager.instance.positionTo.Add(slots[i].positionTutorial);
            block.BlockCanMove();
        }
        return line;
    }

    public List<BlockObj> CreateBlockLine(bool chain)
    {
        int rainbow = StaticPool.Get<LevelStatic>().Get(GameSetting.Instance.LevelIndex).m_rainbowPro;
        List<PlannedBlock> line;
        // Draws again until the line carries what lies above; the number of tries has no limit.
        do line = PlannedBlock.Line(gridWidth, rainbow);
        while (!LiesStill(line));
        return [.. line.Select(plan =>
        {
            BlockObj block = CreateBlock(plan.start, plan.width, plan.isSpecial, chain);
            if (plan.isSpecial) block.SetBlockSpecial();
            return block;
        })];
    }

    /// <summary>The second line of a new board carries each cat of the first. Cats that fell would fill rows, and bring points before the first push.</summary>
    static bool LiesStill(List<PlannedBlock> line)
    {
        // The check applies only while the state is NONE and one line is on the board. One shared
        // column is enough: a cat on columns 3 and 4 is carried by a block of width 2 that starts
        // at 2, 3 or 4.
        PlayingController board = PlayingController.instance;
        return board.currentGameState != GameState.NONE || board.BlocksInGame.Count != 1 || board.BlocksInGame[0].blocks.TrueForAll(cat =>
            line.Exists(below => below.start < cat.GetIntPositionX + cat.blockType && cat.GetIntPositionX < below.start + below.width));
    }

    /// <summary>
    /// width is from 1 to 5, and x is the column of the leftmost cell.
    /// </summary>
    BlockObj CreateBlock(int x, int width, bool isSpecial, bool chain)
    {
        BlockObj block = Copy(PrefabManager.instance.blocks[width - 1], blockContainer.transform).GetComponent<BlockObj>();
        block.transform.localPosition = new Vector3(x, Cellar, 0);
        block.Initialize(chain);
        List<Texture> looks = width switch { 1 => block_1_type_tex, 2 => block_2_type_tex, 3 => block_3_type_tex, 4 => block_4_type_tex, _ => block_5_type_tex };
        // Kept: long blocks never look like a rainbow, even when they are one.
        int look = isSpecial && width < 4 ? looks.Count - 1 : Chance.Range(0, looks.Count - 1);
        block.SetBlockTexture(looks[look]);
        // The look's index doubles as the colour ID, in the order in which blockBrokenColors is
        // written.
        block.SetColorID(look);
        return block;
    }

    public void FinishTutorial()
    {
        Preferences.SetInt("Tutorial", 1);
        // Scripted lines make this call for the taught block alone, so here it is made for the
        // whole board.
        blocksInBoard.ForEach(block => block.BlockCanMove());
        TutorialManager.instance.VisibleButton(!tutorial);
    }
}
