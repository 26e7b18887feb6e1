using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>A squad: soldiers of one kind in formation, bought and sent together.</summary>
public class SoliderGroup : Component
{
    /// <summary>A place for each soldier.</summary>
    public Vector3[] mSlotPosArr = [];

    SoliderBehaviour[] mSoliderArr;

    /// <summary>The kind times 100, and the level that this formation belongs to.</summary>
    public int SoliderID
    {
        get
        {
            int level = mSlotPosArr.Length switch { 3 => 1, 5 => 2, 7 => 3, 9 => 4, _ => 0 };
            return level == 0 ? 101 : (int)GetComponentInChildren<SoliderBehaviour>(true).SoliderType * 100 + level;
        }
    }

    /// <summary>Lends the formation in which such soldiers stand, still empty.</summary>
    public static SoliderGroup Get(int soliderID, Transform parent)
    {
        GameObject squad = PrefabPoolManager.Instance.Get(string.Format(KEY_GROUP_FORMAT, SoldiresStatic.Find(soliderID).Formation));
        squad.transform.SetParent(parent);
        return squad.GetComponent<SoliderGroup>();
    }

    /// <summary>One that stands in a boat while that is being filled.</summary>
    public static SoliderGroup GetForSetUp(int soliderID, Transform parent)
    {
        SoliderGroup squad = Get(soliderID, parent);
        squad.AddSolider(ECampType.Embattle, soliderID);
        return squad;
    }

    public void AddSolider(ECampType campType, int soliderID)
    {
        if (mSlotPosArr.Length > 0)
        {
            mSoliderArr ??= new SoliderBehaviour[mSlotPosArr.Length];
            SoldiresStaticItem row = SoldiresStatic.Find(soliderID);
            string model = (campType == ECampType.Enemy ? row.m_enemyModel : row.m_model).ToLowerInvariant();
            for (int i = 0; i < mSlotPosArr.Length; i++)
            {
                var soldier = PrefabPoolManager.Instance.Get(string.Format(KEY_SOLIDER_FORMAT, model)).GetComponent<SoliderBehaviour>();
                soldier.transform.SetParent(transform);
                soldier.transform.SetLocalPose(mSlotPosArr[i], Rotation.identity);
                soldier.transform.localScale = Vector3.one;
                mSoliderArr[i] = soldier;
                soldier.InitSolider(campType, row);
            }
        }
        ToReady();
    }

    public void ToReady()
    {
        if (mSoliderArr is null) return;
        foreach (SoliderBehaviour soldier in mSoliderArr) soldier.ToReady();
    }

    public void RemoveSolider()
    {
        if (mSoliderArr is null) return;
        for (int i = 0; i < mSoliderArr.Length; i++)
        {
            if (mSoliderArr[i] != null) mSoliderArr[i].OnRecycle();
            mSoliderArr[i] = null;
        }
    }

    /// <summary>From here on each fights for himself.</summary>
    public void ToBattle()
    {
        if (mSoliderArr is null) return;
        foreach (SoliderBehaviour soldier in mSoliderArr) soldier.ToBattle();
        mSoliderArr = null;
    }

    public void OnRecycle()
    {
        RemoveSolider();
        PrefabPoolManager.Instance.Recycle(gameObject);
    }
}
