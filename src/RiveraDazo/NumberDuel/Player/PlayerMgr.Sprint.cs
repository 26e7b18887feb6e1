namespace NumberDuelEnter;

// Nobody is left: he runs on, and his tiles become stairs below his feet.
public partial class PlayerMgr
{
    const int TILE_CHANGE_STAIR_NUM = 3;

    /// <summary>Metres a second, forward and up.</summary>
    const float SprintSpeed = 7.5f;

    /// <summary>The run has been triggered, and has no stair yet; it has begun; he runs; he rises; his climb is over.</summary>
    public bool IsSprint, isFinal, isFinaly, isUp, isOver;

    Vector3 finalTarget;
    int stairNum;
    float stairNumbers;
    RunningTask CoClear;

    /// <summary>A chest can make the board clear while he walks: he first comes to his point.</summary>
    public void TrySprint()
    {
        if (LevelInfo.Instance.IsClear && !isFinal && !IsMoving && !IsJumping && !IsPiling && !isShooting) StartSprint();
    }

    void StartSprint()
    {
        IsSprint = isFinal = true;
        NumberDuelEnter.Instance.Celebrate();
        chestGO.SetActive(true);
        FinalMove();
        CameraMgr.Instance.CameraMove();
    }

    public void FinalMove()
    {
        isFinaly = true;
        anim.SetBool("Run", false);
        CoDelegator.Coroutine(CoPlayerRotate(finalPos, Player.transform.position));
    }

    void Sprint()
    {
        Transform hero = Player.transform;
        float step = Clock.deltaTime * SprintSpeed;
        if (isUp && MathF.Abs(hero.position.y - finalTarget.y) > 0.1f) hero.position = hero.position with { y = Maths.MoveTowards(hero.position.y, finalTarget.y, step) };
        if (!isFinaly) return;
        // Boards are broader than stairs: he comes to their middle on the way to the first.
        Vector3 at = hero.position;
        float left = IsSprint && StepMgr.Instance.stepList is [var first, ..] ? first.ItemGO.transform.position.z - at.z : 0;
        hero.position = new Vector3(left > step ? Maths.Lerp(at.x, finalPos.x, step / left) : finalPos.x, at.y, at.z + step);
        StepMgr.Instance.CheckPlayerPass();
    }

    public void CreateStairs(GameObject stairsGO)
    {
        textMesh.gameObject.SetActive(false);
        if (IsSprint) TileSort();
        IsSprint = false;
        Vector3 size = stairsGO.transform.localScale;
        stairsGO.SetActive(true);
        stairsGO.transform.localScale = Vector3.zero;
        stairsGO.transform.TweenScale(size, 0.1f).OnEnd(() => RemoveTile(stairsGO, TILE_CHANGE_STAIR_NUM));
    }

    public void RemoveTile(GameObject stairsGO, int deleteTileNum)
    {
        stairNum++;
        if (isOver || stairNumbers < stairNum) return;
        Effects.Show("Stair", stairsGO.transform.position, MathF.Pow(2, stairNum % 15 / 12f));
        if (stairNum == stairNumbers)
        {
            Log.Info("stairNum:" + stairsGO.transform.parent.name);
            HideAllTile();
            StopOn(stairsGO);
            Player.GetComponent<BoxCollider>().enabled = false;
            Player.GetComponent<CapsuleCollider>().enabled = true;
            rb.isKinematic = false;
            isUp = false;
            CoDelegator.Coroutine(InvokeProxy.Instance.OpenChest(0.7f));
            return;
        }
        bool isShort = battleNum < deleteTileNum;
        for (int spent = Math.Min(battleNum, deleteTileNum); spent > 0; spent--)
        {
            finalTileList[--battleNum].gameObject.SetActive(false);
            finalTileList.RemoveAt(battleNum);
        }
        float height = stairsGO.GetComponent<Renderer>().bounds.size.y;
        finalTarget.y = stairsGO.transform.position.y + (finalTileList.Count > 0 ? 2 * height + Player.transform.position.y - finalTileList[^1].position.y : height / 2);
        isUp = true;
        if (isShort) StopOn(stairsGO);
    }

    /// <summary>He is as high as he gets, and cheers there.</summary>
    void StopOn(GameObject stairsGO)
    {
        isOver = true;
        isFinaly = false;
        playerMove?.Stop();
        Player.transform.position = stairsGO.transform.position with { y = Player.transform.position.y };
        anim.SetBool("Run", false);
        anim.SetBool("Victory", true);
        CoClear = CoDelegator.Coroutine(InvokeProxy.Instance.LevelClear(1));
    }

    public void HideAllTile() => putTilePosTF.gameObject.SetActive(false);

    public void OpenChest()
    {
        chestAnim.SetBool("Open", true);
        Effects.Show("Treasure", chestGO.transform.position + Vector3.up);
    }
}
