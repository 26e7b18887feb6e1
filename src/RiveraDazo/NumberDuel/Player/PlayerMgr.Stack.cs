using System.Collections;

namespace NumberDuelEnter;

// His tiles: single ones that he finds, and whole stacks that he wins.
public partial class PlayerMgr
{
    /// <summary>Every tenth tile, and those after it, are thinner.</summary>
    public const int REDUCE_PERCENT = 10;
    public const float REDUCE_RATE = 0.8f;

    /// <summary>From this many on, only every third tile is waited for.</summary>
    const int Many = 40;

    const float TakeSeconds = 0.3f, TakeFaster = 0.2f;

    /// <summary>New tiles are copies of it.</summary>
    public GameObject tilePrefab;

    /// <summary>Its own size, and that of his next tile.</summary>
    public Vector3 tileInitScale, tileStartScale;

    public int battleNum;

    /// <summary>Below the lowest tile, where new ones come in; and what holds them.</summary>
    public Transform addTilePosTF, putTilePosTF;

    float addPosStartPos_y, scale_y;
    Vector3 tileMoveScale;

    /// <summary>He is taking over somebody's tiles.</summary>
    public bool IsPiling;

    readonly List<Transform> finalTileList = new();

    void MakeTileTemplate()
    {
        if (tilePrefab != null) DestroyNow(tilePrefab);
        GameObject template = LocalAssetMgr.Instance.Load_Prefab("Tile");
        tilePrefab = Copy(template, GameObjectPool.Instance.holder);
        tilePrefab.SetActive(false);
        tileInitScale = tileStartScale = tilePrefab.transform.lossyScale;
        addPosStartPos_y = addTilePosTF.position.y;
    }

    void OnAddTile(object[] args)
    {
        TilePiece tile = args is [TilePiece found, ..] ? found : GameObjectPool.Instance.CreateObject("Tile", tilePrefab, Vector3.zero, tilePrefab.transform.rotation).GetComponent<TilePiece>();
        AddBattleNum();
        Effects.Show("Clack", tile.transform.position, 1 + 0.04f * (battleNum % REDUCE_PERCENT));
        TileToSmall(tile);
    }

    public void AddBattleNum()
    {
        battleNum++;
        ReduceY();
        BattleNumTextChange();
    }

    public void ReduceY()
    {
        if (battleNum % REDUCE_PERCENT == 0) tileStartScale.z *= REDUCE_RATE;
    }

    public void BattleNumTextChange()
    {
        textMesh.text = battleNum.ToString();
        LevelInfo.Instance.Compare();
    }

    /// <summary>It slips in below the others.</summary>
    public void TileToSmall(TilePiece tile)
    {
        tile.transform.TweenScale(0, 0.2f);
        CoDelegator.Coroutine(CoTileToBig(tile.transform, false));
    }

    /// <param name="IsClear">For a last tile that ends the level; none does so far.</param>
    IEnumerator CoTileToBig(Transform tile, bool IsClear)
    {
        tile.localScale = Vector3.zero;
        tile.gameObject.layer = 0;
        Player.transform.position += Vector3.up * (Height(tilePrefab) * tileStartScale.z);
        addTilePosTF.position = addTilePosTF.position with { y = addPosStartPos_y };
        tile.SetParent(addTilePosTF);
        tile.localPosition = Vector3.zero;
        tile.SetParent(putTilePosTF);
        tile.tag = "Tile";
        tile.TweenScale(tileStartScale, 0.5f);
        yield return null;
    }

    static float Height(GameObject tile) => tile.GetComponent<Renderer>().bounds.size.y;

    void OnAddEnemyTile(object[] _) => CoDelegator.Coroutine(CoAddBattleNum());

    IEnumerator CoAddBattleNum()
    {
        IsPiling = true;
        body.transform.SetParent(enemyInfo.transform);
        EnemyDownMoveTile(enemyInfo.putPosTF.childCount);
        yield return null;
    }

    /// <summary>His tiles slip in below those that he has won, one by one, and lift them. Then he has them all.</summary>
    /// <param name="tempBattle">How many the other one had.</param>
    public void EnemyDownMoveTile(int tempBattle)
    {
        (EnemyMgr beaten, int count, int arrived) = (enemyInfo, putTilePosTF.childCount, 0);
        TileSort();
        scale_y = MathF.Pow(REDUCE_RATE, (tempBattle + REDUCE_PERCENT - 1) / REDUCE_PERCENT);
        tileMoveScale = tileInitScale with { z = tileInitScale.z * scale_y };
        CoDelegator.Coroutine(CoBattleNumShow(tempBattle, TakeSeconds));
        Vector3 target = beaten.addPosTF.position;
        float seconds = TakeSeconds;
        foreach (Transform tile in finalTileList)
        {
            tile.SetParent(beaten.putPosTF);
            tile.TweenPosition(target, seconds).OnEnd(() => Arrive(tile));
            seconds -= TakeFaster / count;
        }

        void Arrive(Transform tile)
        {
            if (++tempBattle % REDUCE_PERCENT == 0)
            {
                scale_y *= REDUCE_RATE;
                tileMoveScale.z = tileInitScale.z * scale_y;
            }
            tile.localScale = tileMoveScale;
            beaten.transform.position += Vector3.up * Height(tile.gameObject);
            arrived++;
            Effects.Show("Clack", tile.position, 0.9f + 0.6f * arrived / count);
            if (arrived == count) Player.transform.TweenPosition(beaten.transform.position, TakeSeconds).OnEnd(() => TakeOver(beaten));
        }
    }

    void TakeOver(EnemyMgr beaten)
    {
        body.transform.SetParent(Player.transform);
        putTilePosTF = beaten.putPosTF;
        putTilePosTF.SetParent(Player.transform);
        IsPiling = false;
    }

    /// <summary>Nearest to him first.</summary>
    public void TileSort()
    {
        finalTileList.Clear();
        foreach (Transform tile in putTilePosTF) finalTileList.Add(tile);
        Vector3 hero = Player.transform.position;
        finalTileList.Sort((a, b) => (a.position - hero).sqrMagnitude.CompareTo((b.position - hero).sqrMagnitude));
    }

    IEnumerator CoBattleNumShow(int num, float totalTime)
    {
        for (int i = 0; i < num; i++)
        {
            AddBattleNum();
            if (num < Many || i % 3 == 0) yield return Wait.Seconds(totalTime / num);
        }
        IsJumping = false;
        if (LevelInfo.Instance.IsClear) StartSprint();
    }
}
