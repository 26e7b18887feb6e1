namespace ProtectSheeps;

/// <summary>What stands over the meadow.</summary>
public class UIPanel : Component
{
    public Button mBtnRefresh, mBtnHome;

    /// <summary>The level's name, and how many stakes are left.</summary>
    public Label mTxtLv, mTxtNum;
    public Image mImageSuccess, mImageFail;

    /// <summary>Confetti for the win.</summary>
    public GameObject feast;

    public override void Start()
    {
        mTxtLv.text = string.Format(ProtectSheepsEnter.Instance.levelCaption, LevelMgr.Instance.levelId);
        mBtnRefresh.onClick.AddListener(() => { if (!GameMgr.Instance.isOver) ProtectSheepsEnter.Instance.Reset(); });
        mBtnHome.onClick.AddListener(() => { if (!GameMgr.Instance.isOver) ProtectSheepsEnter.Instance.Close(); });
    }

    public void ShowResult(bool isWin)
    {
        (isWin ? mImageSuccess : mImageFail).gameObject.SetActive(true);
        feast.SetActive(isWin);
    }
}
