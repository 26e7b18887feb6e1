/*
 * Stacks a figure's first tiles one by one, taking them from the pool and raising the figure with
 * each. Init takes the template from PlayerMgr, which must have it by then. EnemyMgr calls
 * InitTile from its Start, with its own number and positions.
 */
namespace NumberDuelEnter;

/// <summary>Builds the stacks that everybody begins with.</summary>
public class TileMgr : Singleton<TileMgr>
{
    public Transform tileRoot;
    public GameObject tilePrefab;

    public void Init()
    {
        tileRoot = GameObject.Find("TileRoot").transform;
        tilePrefab = PlayerMgr.Instance.tilePrefab;
    }

    /// <summary>Each tile slips in at the bottom and lifts all that stands on it.</summary>
    /// <param name="go">Who stands on them.</param>
    public void InitTile(int battleNum, Transform addTilePosTF, Transform putTilePosTF, float addPosStartPos_y, GameObject go)
    {
        Vector3 scale = PlayerMgr.Instance.tileStartScale;
        float height = 0;
        for (int i = 1; i <= battleNum; i++)
        {
            Transform tile = GameObjectPool.Instance.CreateObject("Tile", tilePrefab, addTilePosTF.position, tilePrefab.transform.rotation).transform;
            tile.SetParent(addTilePosTF);
            tile.localPosition = Vector3.zero;
            // The shrinking adds up: tiles before the first multiple keep their depth, those from
            // it on have it times the rate, from the second multiple times the rate squared.
            if (i % PlayerMgr.REDUCE_PERCENT == 0) scale.z *= PlayerMgr.REDUCE_RATE;
            tile.localScale = scale;
            height = tile.GetComponent<Renderer>().bounds.size.y;
            go.transform.position += Vector3.up * height;
            tile.SetParent(putTilePosTF);
            // Where this position hangs on the figure it has just risen too; it goes back so that
            // the next tile starts at the bottom.
            addTilePosTF.position = addTilePosTF.position with { y = addPosStartPos_y };
            tile.gameObject.layer = 0;
            tile.gameObject.SetActive(true);
        }
        // The last tile was lifted with the rest, so all stand one tile too high. With no tiles
        // height is 0 and nothing moves.
        go.transform.position += Vector3.down * height;
    }
}
