namespace FallingUnblock;

/// <summary>One block: a row of cells, placed by its left one. Each cell is filled by a box of its own.</summary>
public partial class BlockObj : Component
{
    /// <summary>Which look it has. The last one, 6, is the rainbow, which counts twice.</summary>
    public int colorID;

    /// <summary>Width in cells.</summary>
    public int blockType = 1;
    public int blockRange = 1;

    /// <summary>Stays where the block was taken from.</summary>
    public SpriteRenderer block;

    /// <summary>The body.</summary>
    public GameObject blockCube;
    public GameObject chain, outLine, bound;
    public List<GameObject> boxObjs = new();
    public List<BottomObj> bottomObjs = new();

    /// <summary>The row that it is moving to.</summary>
    public int currentY;

    /// <summary>Which line of the board it belongs to.</summary>
    public int X_InBoard;
    public bool BlockInGrid, DestroyWithBlockSpecial, moveNextLine1, moveNextLine2;

    /// <summary>A full row takes the chain, not the block.</summary>
    public bool hasBlockChain;

    /// <summary>It is breaking and no longer on the board.</summary>
    public bool Destroy;

    /// <summary>During the lesson only the cats that it is about may change their place.</summary>
    public bool canMoveBlock;

    /// <summary>Breaks what lies above and below it too.</summary>
    public bool BlockSpecial;
    public List<GameObject> blocksSpecial = new();

    Material m_mat;

    // A movement's last step may lack a hair.
    const float Hair = 0.05f;
    public int GetIntPositionX => (int)(transform.position.x + Hair);
    public int GetIntPositionY => (int)(transform.position.y + Hair);

    static List<GridList> grid => PlayingController.instance.gridInGame;

    public override void Awake()
    {
        Utilities.SetTag(gameObject, "Block", true);
        m_mat = blockCube.GetComponent<MeshRenderer>().material;
    }

    public void Initialize(bool chain)
    {
        CollectMaterials();
        canMoveBlock = !BlockController.instance.tutorial;
        BlockController.instance.AddBlockInBoard(this);
        hasBlockChain = Destroy = false;
        if (chain)
        {
            hasBlockChain = Chance.Range(0f, 100f) <= 20;
            this.chain.SetActive(hasBlockChain);
        }
        foreach (GameObject box in boxObjs) bottomObjs.Add(new BottomObj { objs = [box], positionY = transform.position.y });
    }

    public void SetBlockTexture(Texture texture) => m_mat.mainTexture = texture;

    public void SetGray(bool on)
    {
        if (on) m_mat.EnableKeyword("_IsGray");
        else m_mat.DisableKeyword("_IsGray");
        m_mat.SetInt("_IsGray", on ? 1 : 0);
    }

    public void ActiveOutLineTutorial(bool on) => outLine.SetActive(on);
    public void SetSortingOrder(int order) => block.sortingOrder = order;
    public void SetColorID(int id) => colorID = id;
    public void BlockCanMove() => canMoveBlock = true;

    public void SetBlockSpecial()
    {
        BlockSpecial = true;
        fx_block_special.gameObject.SetActive(true);
    }

    /// <summary>The body, after what stirred it has ended: a new movement would take its middle for its place of rest.</summary>
    Transform StillBody()
    {
        Tweens.Stop(blockCube.transform, jumpToEnd: true);
        return blockCube.transform;
    }

    /// <summary>It gives way a little under a finger, and when it comes down.</summary>
    public void Squash() => StillBody().PunchScale(new Vector3(0, -0.15f, 0), 0.3f, vibrations: 5);

    /// <summary>It will not go there.</summary>
    public void Refuse() => StillBody().PunchPosition(new Vector3(0.12f, 0, 0), 0.35f);

    /// <summary>It hops until the game is over.</summary>
    public void Cheer() => StillBody().TweenLocalPositionAxis(1, 0.22f, 0.16f).Delay(Chance.Range(0f, 0.3f)).Loop(8, backAndForth: true);

    /// <summary>How far its left end can slide over free cells.</summary>
    public int PointCanMoveInLine(bool max)
    {
        (int x, List<GameObject> row) = (GetIntPositionX, grid[GetIntPositionY].gridList);
        if (max)
            while (x + blockType < row.Count && row[x + blockType] == null) x++;
        else
            while (x > 0 && row[x - 1] == null) x--;
        return x;
    }

    public bool CanPlaceBlock(float x, int y, float z) => grid[y].gridList.GetRange((int)MathF.Round(x), blockType).TrueForAll(box => box == null);

    void Fill(int x, int y, GameObject box)
    {
        grid[y].gridList[x] = box;
        box.name = $"Grid_{y}_{x}";
    }

    public void UpdateBoxGrid()
    {
        for (int i = 0; i < boxObjs.Count; i++) Fill(GetIntPositionX + i, GetIntPositionY, boxObjs[i]);
    }

    public void UpdateBoxObjBoard(int startX, int endX, int startY, int endY)
    {
        for (int i = 0; i < boxObjs.Count; i++) grid[startY].gridList[startX + i] = null;
        for (int i = 0; i < boxObjs.Count; i++) Fill(endX + i, endY, boxObjs[i]);
    }

    public void UpdateBoxObjBoard(int x, int startY, int endY) => UpdateBoxObjBoard(x, x, startY, endY);

    public void ClearBoxBlock()
    {
        Destroy = true;
        for (int i = 0; i < boxObjs.Count; i++)
        {
            boxObjs[i].GetComponent<BoxCollider2D>().enabled = false;
            (int x, int y) = (GetIntPositionX + i, GetIntPositionY);
            if (y >= 0 && y < grid.Count && x >= 0 && x < grid[y].gridList.Count) grid[y].gridList[x] = null;
        }
    }

    /// <summary>What touches it from above and below, and then itself.</summary>
    public List<BlockObj> GetBlockAround()
    {
        blocksSpecial.Clear();
        if (!hasBlockChain)
            for (int i = 0; i < boxObjs.Count; i++)
                foreach (int y in new[] { GetIntPositionY + 1, GetIntPositionY - 1 })
                {
                    GameObject box = y >= 0 && y < grid.Count ? grid[y].gridList[GetIntPositionX + i] : null;
                    if (box == null) continue;
                    GameObject neighbour = box.transform.parent.parent.gameObject;
                    if (!blocksSpecial.Contains(neighbour)) blocksSpecial.Add(neighbour);
                }
        blocksSpecial.Add(gameObject);
        return [.. blocksSpecial.Select(found => found.GetComponent<BlockObj>())];
    }
}
