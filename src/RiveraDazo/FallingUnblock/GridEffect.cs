/*
 * Start copies each template as often as its pool count says and keeps the copies hidden, with one
 * list for each block width. ShowGrid and ShowGridTutorial take a hidden frame of the block's
 * width through Show, place it and dress it to suit the block. HideGrid hides the frames of that
 * width again, which also frees them for the next Show.
 */
namespace FallingUnblock;

/// <summary>Frames on the board that show where a block could go.</summary>
public class GridEffect : Component
{
    /// <summary>By width, and how many of each are made.</summary>
    public GameObject block_type_1, block_type_2, block_type_3, block_type_4, block_type_5;
    public int poolType1 = 1, poolType2 = 1, poolType3 = 1, poolType4 = 1, poolType5 = 1;
    public List<GameObject> blocksGridType1 = new(), blocksGridType2 = new(), blocksGridType3 = new(), blocksGridType4 = new(), blocksGridType5 = new();
    public Sprite block_outLine_normal, block_outLine_special;

    /// <summary>By the blocks' colour.</summary>
    public List<Color> colorGrid = new();

    /// <summary>
    /// The lists lie in order of width, so a block of width w, from 1 to 5, finds its frames at
    /// index w - 1.
    /// </summary>
    List<GameObject>[] frames => [blocksGridType1, blocksGridType2, blocksGridType3, blocksGridType4, blocksGridType5];

    public override void Start()
    {
        GameObject[] templates = [block_type_1, block_type_2, block_type_3, block_type_4, block_type_5];
        int[] counts = [poolType1, poolType2, poolType3, poolType4, poolType5];
        for (int i = 0; i < templates.Length; i++)
            for (int made = 0; made < counts[i]; made++)
            {
                GameObject frame = Copy(templates[i], templates[i].transform.parent);
                frame.SetActive(false);
                frames[i].Add(frame);
            }
    }

    SpriteRenderer Show(BlockObj block, Vector3 position)
    {
        // An inactive frame is an unused one. When all frames of this width are on the board, the
        // answer is null and the callers leave that place unmarked.
        GameObject frame = frames[block.blockType - 1].Find(frame => !frame.activeSelf);
        if (frame == null) return null;
        frame.transform.position = position;
        frame.SetActive(true);
        frame.GetComponent<ClipPlayer>().Play();
        return frame.transform.GetChild(0).GetComponent<SpriteRenderer>();
    }

    public void ShowGridTutorial(BlockObj block, Vector3 position)
    {
        if (Show(block, position).Exists(out SpriteRenderer picture)) picture.color = colorGrid[block.colorID];
    }

    public void ShowGrid(BlockObj block, List<Vector3> positions)
    {
        foreach (Vector3 position in positions)
            if (Show(block, position).Exists(out SpriteRenderer picture))
                (picture.sprite, picture.color) = block.BlockSpecial ? (block_outLine_special, Color.white) : (block_outLine_normal, colorGrid[block.colorID]);
    }

    public void HideGrid(BlockObj block) => frames[block.blockType - 1].ForEach(frame => frame.SetActive(false));
}
