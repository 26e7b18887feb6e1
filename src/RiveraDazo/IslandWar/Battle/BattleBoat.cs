using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Carries up to four squads to the shore. There its deck joins the ground.</summary>
public class BattleBoat : Component
{
    /// <summary>Units a second.</summary>
    public float mSpeed;

    /// <summary>Where squads stand, one place for each slot.</summary>
    public Vector3[] mPosArr = [];

    /// <summary>Sand that flies when the bow runs onto the beach; switched off until then.</summary>
    public GameObject mSplash;

    /// <summary>Where it lands.</summary>
    public Vector3 Berth { get; set; }

    public bool IsAtSea { get; private set; }

    SoliderGroup[] mGroupArr;
    NavigationSource[] mTagList;
    Tween mMove;

    public override void Awake()
    {
        mGroupArr = new SoliderGroup[mPosArr.Length];
        mTagList = GetComponentsInChildren<NavigationSource>(true);
    }

    public void InitSoliderList(int[] soliderIDArr)
    {
        if (mPosArr.Length != soliderIDArr.Length) return;
        for (int i = 0; i < soliderIDArr.Length; i++)
        {
            if (soliderIDArr[i] < 0) continue;
            SoliderGroup squad = SoliderGroup.Get(soliderIDArr[i], transform);
            squad.transform.SetLocalPose(mPosArr[i], Rotation.identity);
            squad.transform.localScale = Vector3.one;
            squad.AddSolider(ECampType.Player, soliderIDArr[i]);
            mGroupArr[i] = squad;
        }
        // At sea nobody walks onto it.
        SetWalkable(false);
        mSplash.SetActive(false);
    }

    void SetWalkable(bool isWalkable)
    {
        foreach (NavigationSource deck in mTagList) deck.enabled = isWalkable;
    }

    public void StartMove(Vector3 targetPos)
    {
        IsAtSea = true;
        mMove = transform.TweenPosition(targetPos, Vector3.Distance(transform.position, targetPos) / mSpeed).Ease(Ease.Linear).OnEnd(OnArriveIsland);
    }

    public void OnArriveIsland()
    {
        IsAtSea = false;
        SetWalkable(true);
        mSplash.SetActive(true);
        // Who comes too late stays aboard.
        if (WorldManager.Instance.CurGameState != EGameState.Battle) return;
        WorldManager.Instance.NavMesh.UpdateNavMesh(false);
        foreach (SoliderGroup squad in mGroupArr)
            if (squad != null) squad.ToBattle();
    }

    public void OnRecycle()
    {
        mMove?.Stop();
        for (int i = 0; i < mGroupArr.Length; i++)
        {
            if (mGroupArr[i] != null) mGroupArr[i].OnRecycle();
            mGroupArr[i] = null;
        }
        PrefabPoolManager.Instance.Recycle(gameObject);
    }

    public override void OnDestroy() => mMove?.Stop();
}
