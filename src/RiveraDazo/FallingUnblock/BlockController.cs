namespace FallingUnblock;

/// <summary>Makes the lines, and knows all blocks.</summary>
public partial class BlockController : Component, ISetUpWhenPlay
{
    public static BlockController instance { get; private set; }

    /// <summary>The looks of each width; the last one is the rainbow.</summary>
    public List<Texture> block_1_type_tex = new(), block_2_type_tex = new(), block_3_type_tex = new(), block_4_type_tex = new(), block_5_type_tex = new();
    public List<Sprite> block_1_type = new(), block_2_type = new(), block_3_type = new(), block_4_type = new(), block_5_type = new();
    public List<BlockObj> blocksInBoard = new();
    public List<Texture> crackTextures = new();

    /// <summary>The pieces of a block that ends with a lost game.</summary>
    public Texture grayTextures;
    public List<BlockBrokenColor> blockBrokenColors = new();
    public GameObject blockContainer;

    public override void Awake() => instance = this;

    public override void Start()
    {
        GameController.instance.AddSetUpWhenPlay(this);
        TutorialManager.instance.VisibleButton(!tutorial);
    }

    public void SetUp() => gridWidth = PlayingController.gridWidth;

    /// <summary>A lesson that was broken off begins anew, since its lines are made for an empty board.</summary>
    public void Reset()
    {
        blocksInBoard.Clear();
        if (!tutorial) return;
        countLineTutorial = 0;
        Tutorial_step_2 = false;
        TutorialManager.instance.Forget();
    }

    public void AddBlockInBoard(BlockObj block) => blocksInBoard.Add(block);
    public void RemoveBlockInBoard(BlockObj block) => blocksInBoard.Remove(block);

    /// <summary>Without the line that waits below the board, and without blocks that are breaking.</summary>
    public List<BlockObj> GetBlockInBoard => blocksInBoard.FindAll(block => block != null && Maths.RoundToInt(block.transform.position.y) >= 0 && !block.Destroy);
    public List<BlockObj> GetAllBlocksInBoard => blocksInBoard;

    /// <summary>The blocks of a row, with what a rainbow block would take along. One may come twice.</summary>
    public List<BlockObj> GetListObjPositionY(int y) =>
        [.. GetBlockInBoard.Where(block => Maths.RoundToInt(block.transform.position.y) == y).SelectMany(block => block.BlockSpecial ? block.GetBlockAround() : [block])];

    public BlockObj GetObjPositionY(int y) => GetBlockInBoard.Find(block => (int)MathF.Floor(block.transform.position.y) == y);

    public List<BlockObj> GetAllBlockChain()
    {
        List<BlockObj> chained = GetBlockInBoard.FindAll(block => block.hasBlockChain);
        chained.ForEach(block => block.name = "Block Chain");
        return chained;
    }

    /// <summary>Kept: the last of several is never drawn.</summary>
    public static Texture Draw(List<Texture> textures) => textures[Chance.Range(0, Math.Max(1, textures.Count - 1))];

    public Texture GetCrackTexture() => Draw(crackTextures);
    public BlockBrokenColor GetColor(int id) => blockBrokenColors[id];
}
