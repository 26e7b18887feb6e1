/*
 * Arms a tool when its button is pressed and its stock is not empty, and holds the kind in
 * `boosterType` until it is disarmed. Using a tool up is a separate step: `CompleteUsedBooster`
 * lowers the stock and saves it, while `SetBoosterType` with `NONE` clears the armed state and its
 * marks. Stock and buttons are indexed by the kind's number less one. For free placing, `SetUp`
 * notes where the board's cells are, and `ShowGrid` compares them with the cells that
 * `PlayingController` holds as filled.
 */
namespace FallingUnblock;

/// <summary>Three tools that the player can arm. Kept: each move disarms them before rows break, so the map hides their buttons.</summary>
public partial class BoosterController : Component, ISetUpWhenPlay
{
    public static BoosterController instance { get; private set; }

    /// <summary>The armed one.</summary>
    public BoosterType boosterType;

    /// <summary>Whose button was pressed last; -1: none.</summary>
    public int currentBooster = -1;

    /// <summary>What the hammer is to hit.</summary>
    public BlockObj destroyObj;

    /// <summary>By kind.</summary>
    public List<HintInfor> hintInfors = new();
    public Rectangle[] rectButtonsBooster = [];

    /// <summary>Shows while a block may be placed anywhere.</summary>
    public GameObject boardBoosterSelectedBlock;
    public GameObject hammerObj, swordObj;
    public ClipPlayer hammerAnimation, swordAnimation;
    public MakeBoardLevel board8x10, board10x12;

    /// <summary>Where the cells are, row by row.</summary>
    public List<List<Vector3>> gridInGame = new();
    public GridEffect gridEffect;
    public List<Vector3> gridsPosition = new();
    public Vector2 mousePosition;

    /// <summary>As many as one likes.</summary>
    public bool testMode;

    BlockObj shown;

    public override void Awake() => instance = this;

    public override void Start()
    {
        // The stock is kept under the kind's enum name, the key that `Save` writes, so renaming a
        // kind would lose what a player has.
        foreach (HintInfor hint in hintInfors)
            if (testMode) hint.start = 10000;
            else hint.current = Preferences.GetInt(hint.boosterType.ToString(), hint.start);
        gridEffect = GetComponent<GridEffect>();
        GameController.instance.AddSetUpWhenPlay(this);
    }

    /// <summary>
    /// The cells are read 0.1 seconds after the start; until then `gridInGame` has the rows of the
    /// game before, or none.
    /// </summary>
    public void SetUp() => Timer.Register(0.1f, () =>
    {
        AllowMore();
        gridInGame.Clear();
        int width = PlayingController.gridWidth;
        // The board must list its cells row by row, in the order of
        // `PlayingController.gridInGame`, because `ShowGrid` uses the same indices for both. With
        // a width of 8, row 2 is cells 16 to 23.
        for (int row = 0; row < PlayingController.gridHeight; row++)
            gridInGame.Add([.. GetCurrentBoard.blocks.GetRange(row * width, width).Select(cell => cell.transform.position)]);
    }, GameController.TimerKey);

    void AllowMore() => hintInfors.ForEach(hint => hint.adsCanGet = 2);

    /// <summary>
    /// Renews what may still be given, but not the stock: used tools stay used.
    /// </summary>
    public void Restart()
    {
        boosterType = BoosterType.NONE;
        AllowMore();
    }

    public MakeBoardLevel GetCurrentBoard => GameController.isBoard8x8 ? board8x10 : board10x12;
    /// <summary>
    /// `BlockObj.Update` measures its distance to this object, the animated one, and not to
    /// `swordObj`.
    /// </summary>
    public GameObject GetSwordObj => swordAnimation.gameObject;
    public BoosterType GetBoosterType => boosterType;

    /// <summary>
    /// Takes the kind's number, from 1: 2 arms the sword, whose stock and button are at index 1.
    /// </summary>
    public void OnEventUseBooster(int booster)
    {
        if (Input.touchCount >= 2) return;
        Highlight(currentBooster, false);
        currentBooster = booster - 1;
        if (hintInfors[currentBooster].current < 1) return;
        boosterType = (BoosterType)booster;
        Highlight(currentBooster, true);
        if (boosterType == BoosterType.CUSTOM_MOVE_BLOCK) boardBoosterSelectedBlock.SetActive(true);
    }

    /// <summary>
    /// A kind is only stored; `NONE` also takes away the lights, the board's mark and the hammer's
    /// target.
    /// </summary>
    public void SetBoosterType(BoosterType type)
    {
        boosterType = type;
        if (type != BoosterType.NONE) return;
        boardBoosterSelectedBlock.SetActive(false);
        for (int i = 0; i < rectButtonsBooster.Length; i++) Highlight(i, false);
        destroyObj = null;
    }

    public void CompleteUsedBooster(BoosterType booster)
    {
        Highlight(currentBooster, false);
        // `NONE` has no stock; its index would be -1.
        if (booster == BoosterType.NONE) return;
        HintInfor hint = hintInfors[(int)booster - 1];
        hint.current--;
        hint.Save();
    }

    /// <summary>
    /// Takes the index from 0, not the kind's number. Only the stock is saved; `adsCanGet` lasts
    /// for this game.
    /// </summary>
    public void AddHint(int index)
    {
        hintInfors[index].current++;
        hintInfors[index].adsCanGet--;
        hintInfors[index].Save();
    }

    void Highlight(int button, bool on)
    {
        if (button < 0) return;
        GameObject rect = rectButtonsBooster[button].gameObject;
        GameObject frame = rect.transform.GetChild(0).gameObject;
        // The frame, which must be the first child, tells whether the button is lit already, so
        // that its scaling does not play again.
        if (frame.activeSelf == on) return;
        frame.SetActive(on);
        UIAnimation.ScaleX(rect, on ? 1.12f : 1, 0.2f).Play();
        UIAnimation.ScaleY(rect, on ? 1.12f : 1, 0.2f).Play();
    }

    /// <summary>Under the pointer. The line that is just coming in counts as the lowest row.</summary>
    public int RowPosition
    {
        get
        {
            mousePosition = Camera.main.ScreenToWorldPoint(Input.mousePosition);
            // A height of 2.6 gives row 3, and -0.8 gives -1, which becomes 0. Other rows outside
            // the board are returned as they are, so the caller has to check the range.
            int row = Maths.RoundToInt(mousePosition.y);
            return row == -1 ? 0 : row;
        }
    }

    public void EffectOneBlockDestroy(Vector3 position) => Strike(hammerObj, hammerAnimation, position + Vector3.right * 0.5f);
    public void EffectOneRowDestroy(Vector3 position) => Strike(swordObj, swordAnimation, position);

    static void Strike(GameObject tool, ClipPlayer animation, Vector3 position)
    {
        tool.transform.position = position;
        tool.SetActive(true);
        animation.Play();
    }

    /// <summary>Shows where on the board a block would find room. The places never overlap.</summary>
    public void ShowGrid(BlockObj block)
    {
        gridsPosition.Clear();
        for (int row = 0; row < gridInGame.Count; row++)
        {
            Vector3 start = default;
            // Counts free cells from the left and starts again after each place found. With a
            // width of 2 and cells 0 to 4 free, the places begin at 0 and 2, and cell 4 is left
            // over.
            for (int cell = 0, free = 0; cell < gridInGame[row].Count; cell++)
            {
                // The block's own cells count as filled too, as long as they are in the grid.
                if (PlayingController.instance.gridInGame[row].gridList[cell] != null)
                {
                    free = 0;
                    continue;
                }
                if (free++ == 0) start = gridInGame[row][cell];
                if (free < block.blockType) continue;
                gridsPosition.Add(start);
                free = 0;
            }
        }
        shown = block;
        gridEffect.ShowGrid(block, gridsPosition);
    }

    /// <summary>
    /// Does nothing before the first `ShowGrid`; later it hands over the block shown last.
    /// </summary>
    public void HideGrid()
    {
        if (shown != null) gridEffect.HideGrid(shown);
    }
}
