namespace ProtectSheeps;

/// <summary>The rules: stakes come and go until the last one stands, then the wolves look for a way.</summary>
public class GameMgr : Singleton<GameMgr>
{
    public UIPanel mUIPanel;

    /// <summary>Lies far outside; stakes are copies of it.</summary>
    public GameObject mTmpToolObj;

    /// <summary>The stake that was put up or taken away last.</summary>
    public GameObject mCurToolObj;

    /// <summary>The wolves.</summary>
    public PathSeeker[] mSeekers;
    public SkelvoAnimation[] mSkelvos;

    /// <summary>What the wolves look for: its children lie under the sheep.</summary>
    public GameObject mTarget;
    public Vector3[] endPoints;

    /// <summary>Stakes by the number of their cell.</summary>
    public readonly Dictionary<int, GameObject> mObjDict = new();

    /// <summary>Cells with somebody on them, and those behind their heads.</summary>
    public readonly List<int> mIndexList = new();

    /// <summary>The middle of the cell that was tapped last.</summary>
    public Vector3 newVector3;
    public MeadowCell node;

    /// <summary>Stakes that stand.</summary>
    public int mObstacle;

    /// <summary>Wolves that have answered, and those of them that found a way.</summary>
    public int mResultNum, mSuccessNum;
    public bool isOver;

    /// <summary>Who ended the level, after a loss.</summary>
    public ObstacleInit catcher, caught;

    /// <summary>After the end: nobody was caught.</summary>
    public bool isSafe => caught == null;

    static GameObject level => ProtectSheepsEnter.Instance.mLvGameObj;
    static int allowance => LevelMgr.Instance.levelItem.Obstacle;

    public void Init()
    {
        CleanData();
        mUIPanel = ProtectSheepsEnter.Instance.mLvUIObj.GetComponentInChildren<UIPanel>();
        UpdateUI();
        mTmpToolObj = BundleLoader.LoadPrefab(Const.O_Wood);
        mTmpToolObj.transform.SetParent(level.transform, false);
        mTmpToolObj.transform.position = new Vector3(0, -2000, 0);
    }

    public void CleanData()
    {
        mObstacle = mResultNum = mSuccessNum = 0;
        (endPoints, mSeekers, mSkelvos, mTarget) = (null, null, null, null);
        mObjDict.Clear();
        mIndexList.Clear();
        isOver = false;
        catcher = caught = null;
    }

    public void CleanGameObj()
    {
        CleanData();
        if (mTmpToolObj != null) DestroyNow(mTmpToolObj);
    }

    public void UpdateUI() => mUIPanel.mTxtNum.text = string.Format("X {0}", allowance - mObstacle);

    /// <summary>A tap puts up a stake, or takes one away.</summary>
    public void AddFence(Vector3 vector3)
    {
        Log.Info("木桩用了：" + mObstacle + "------------还剩:" + (allowance - mObstacle));
        if (mObstacle >= allowance) return;
        node = level.GetComponent<Meadow>().Nearest(vector3);
        newVector3 = node.position;
        Log.Info("===========================================");
        Log.Info("NodeIndex:" + node.index + "------node.Walkable:" + node.walkable);
        if (MathF.Abs(vector3.x - newVector3.x) >= Const.NodeR || MathF.Abs(vector3.y - newVector3.y) >= Const.NodeR) return;
        if (mIndexList.Contains(node.index))
        {
            Refuse();
            return;
        }
        if (node.walkable)
        {
            mObstacle++;
            mCurToolObj = Copy(mTmpToolObj, vector3, mTmpToolObj.transform.rotation, level.transform);
            mObjDict[node.index] = mCurToolObj;
            SoundMgr.Instance.PlayWoodDown();
        }
        else if (mObjDict.Remove(node.index, out mCurToolObj))
        {
            mObstacle--;
            DestroyNow(mCurToolObj);
            node.walkable = true;
            SoundMgr.Instance.PlayWoodUp();
        }
        else Refuse();
        UpdateUI();
    }

    void Refuse() => ProtectSheepsEnter.Instance.mGameRootObj.GetComponentInChildren<Refusal>().Show(newVector3);

    /// <summary>Finds the wolves, and what they are after.</summary>
    public void CalPos()
    {
        Transform wolves = level.transform.Find("AI");
        mSeekers ??= wolves.GetComponentsInChildren<PathSeeker>();
        mSkelvos ??= wolves.GetComponentsInChildren<SkelvoAnimation>();
        if (endPoints is not null) return;
        mTarget = level.transform.Find("Target").gameObject;
        Log.Info("总共有多少个终点=================:" + mTarget.transform.childCount);
        endPoints = [.. mTarget.transform.Cast<Transform>().Select(target => target.position)];
    }

    public void StartCheckGameResult()
    {
        if (mObstacle < allowance) return;
        CalPos();
        Log.Info("木桩用完了");
        foreach (SkelvoAnimation wolf in mSkelvos) wolf.PlaySkelvoAnimation(AnimationName.Walk);
        foreach (PathSeeker wolf in mSeekers) wolf.StartMultiTargetPath(wolf.transform.position, endPoints, OnPathComplete);
        // Who has a way says so at once. The others have yet to run into the stakes, but the sheep are safe already.
        if (mSeekers.Length > 0 && mSuccessNum == 0) ProtectSheepsEnter.Instance.Celebrate();
    }

    public void OnPathComplete(WolfPath p)
    {
        Log.Info("OnPathComplete");
        if (p.error)
        {
            DealWithResult(true);
            Log.Info("Ouch, the path returned an error\nError: " + p.errorLog);
        }
        else if (!p.hasManyTargets) Log.Error("The path does not lead to several targets");
        else DealWithResult(false);
    }

    /// <param name="flag">This wolf found no way.</param>
    public void DealWithResult(bool flag)
    {
        if (mSeekers.Length == 0)
        {
            Log.Error("there is no wolf");
            return;
        }
        mResultNum++;
        if (!flag) mSuccessNum++;
        if (mResultNum != mSeekers.Length || mSuccessNum > 0) return;
        UpdateUIResult(true);
        SoundMgr.Instance.PlayGameSuccessEvent(ProtectSheepsEnter.Instance.Finish);
        Log.Info("恭喜通关");
    }

    /// <summary>A wolf has got a sheep.</summary>
    public void GameOver()
    {
        if (isOver) return;
        catcher = mSeekers.Select(wolf => wolf.GetComponent<ObstacleInit>()).FirstOrDefault(wolf => wolf.colliderObj != null && wolf.colliderObj.mObType == ObstaclesType.Sheep);
        caught = catcher == null ? null : catcher.colliderObj;
        UpdateUIResult(false);
        foreach (PathSeeker wolf in mSeekers) wolf.GetComponent<PathWalker>().canMove = false;
        // In contrast to a run that is given up, this waits while the game is paused.
        SoundMgr.Instance.PlayGameFailEvent(() => ProtectSheepsEnter.Instance.End(false));
    }

    public void UpdateUIResult(bool flag)
    {
        isOver = true;
        mUIPanel.ShowResult(flag);
    }
}
