using System.Collections;

namespace YebMultiMaze;

/// <summary>Builds the levels, and holds what all their parts share.</summary>
public class GameMgr : SingletonMonoBehavior<GameMgr>
{
    public Camera levelCamera;

    /// <summary>Balls that the bucket wants.</summary>
    public int curLevelTargetNum = 400;

    /// <summary>Of doors that multiply, by their names: "Multi_X2".</summary>
    public List<Material> multiplyMatList = new();

    /// <summary>Of doors that take balls away.</summary>
    public Material redMat;
    public int doorTxtFontSize = 38, counterTxtFontSize = 46;
    public TextAsset levelTextAsset;
    LevelStatic m_levelStatic;
    LevelStaticItem m_levelStaticItem;

    /// <summary>Balls at the start.</summary>
    public int initBallNum = 5;
    GameObject levelObj;

    /// <summary>What floats up from a door that takes balls. (The name is fixed.)</summary>
    public GameObject funtionFx;
    readonly Dictionary<string, GameObject> m_prefabDic = new();
    public LevelView levelView;
    RunningTask birth;

    public override void Start()
    {
        StaticPool.Register(new LevelStatic(levelTextAsset.bytes));
        m_levelStatic = StaticPool.Get<LevelStatic>();
        SetInitStatus();
    }

    /// <summary>Begins the current level, or begins it anew.</summary>
    public void SetInitStatus()
    {
        // A reset may come before the table is read; then the start does all this.
        if (m_levelStatic is null) return;
        m_levelStaticItem = m_levelStatic.GetByKey(SaveData.Instance.Level);
        if (m_levelStaticItem is null)
        {
            YebMultiMazeEnter.Instance.NoLevel();
            return;
        }
        (curLevelTargetNum, initBallNum) = (m_levelStaticItem.RequiredBall, m_levelStaticItem.InitBall);
        if (levelObj != null)
        {
            // First the balls, or they would go down with the level.
            BallFac.Instance.ClearAllBall();
            Destroy(levelObj);
        }
        birth?.Stop();
        birth = StartTask(BornLevel());
    }

    IEnumerator BornLevel()
    {
        yield return Wait.FrameEnd;
        LevelStaticItem level = m_levelStaticItem;
        if (m_prefabDic.TryGetValue(level.LevelPrefab, out GameObject known)) MakeLevel(known);
        else
            YebMultiMazeEnter.Instance.loader(YebMultiMazeEnter.Folder + "newlevel/" + level.LevelPrefab.ToLowerInvariant() + ".prefab", template =>
            {
                if (template == null)
                {
                    YebMultiMazeEnter.Instance.NoLevel();
                    return;
                }
                m_prefabDic[level.LevelPrefab] = (GameObject)template;
                // Another reset may have come while it was on its way.
                if (levelObj == null) MakeLevel((GameObject)template);
            });
        levelView.UpdateLevel();
    }

    void MakeLevel(GameObject template)
    {
        levelObj = Copy(template, transform);
        levelObj.transform.SetLocalPose(Vector3.zero, Rotation.identity);
        levelObj.transform.localScale = Vector3.one;
    }
}
