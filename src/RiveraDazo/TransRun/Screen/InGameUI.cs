using Ostrel.Script;
using RiveraDazo.Kits;
using vusk;
using static TransRun.GameDefine;

namespace TransRun;

/// <summary>What lies over the race: buttons for what one may ride, and how far everybody is.</summary>
public class InGameUI : LevelPart<InGameUI>
{
    /// <summary>The hand lies so much above the place that it shows.</summary>
    const float HandUp = 80;

    public Label mLevelTxt;
    public Button mResetBtn, mBackBtn;
    public CanvasGroup mGuideGroup, mReadyGroup, mChangeGroup;

    /// <summary>In the order of <see cref="EPlayerType"/>, which begins with none.</summary>
    public Button[] mChangeBtnArr = [];
    public Sprite mNormalBGSprite, mSelectedBGSprite;
    public Rectangle mPlayerTrans, mAI1Trans, mAI2Trans, mAI3Trans;

    Camera mUICamera;
    readonly Dictionary<EControlType, Rectangle> mPlayerTransDict = new();
    EPlayerType[] mChangeTypeArr = [];

    /// <summary>What this level offers, to rivals too.</summary>
    public IReadOnlyList<EPlayerType> ChangeTypeArr => mChangeTypeArr;

    public override void Awake()
    {
        base.Awake();
        mUICamera = GetComponentInParent<Canvas>(true).worldCamera;
        mResetBtn.onClick.AddListener(OnResetEvent);
        mBackBtn.onClick.AddListener(OnBackEvent);
        foreach ((int i, Button button) in mChangeBtnArr.Index())
        {
            var type = (EPlayerType)(i + 1);
            button.onClick.AddListener(() => OnChangeBtnEvent(type));
        }
        mPlayerTransDict[EControlType.Player] = mPlayerTrans;
        mPlayerTransDict[EControlType.AI_1] = mAI1Trans;
        mPlayerTransDict[EControlType.AI_2] = mAI2Trans;
        mPlayerTransDict[EControlType.AI_3] = mAI3Trans;
    }

    public void InitUI(int levelID)
    {
        mLevelTxt.text = $"第{levelID}关";
        mReadyGroup.SetGroupVisible(true);
        mChangeGroup.SetGroupVisible(false);
        mChangeTypeArr = [.. Offered(StaticPool.Get<LevelStatic>().GetByKey(levelID))];
        for (int i = 0; i < mChangeBtnArr.Length; i++) mChangeBtnArr[i].gameObject.SetActive(mChangeTypeArr.Contains((EPlayerType)(i + 1)));
        UpdateCurSelected(EPlayerType.None);
        OverTutorial();
    }

    /// <summary>What a level offers, in the order of its row.</summary>
    public static List<EPlayerType> Offered(LevelStaticItem level)
    {
        var offered = new List<EPlayerType>();
        foreach (string entry in level.ToolInfo.Split(','))
            if (int.TryParse(entry, out int type) && !offered.Contains((EPlayerType)type)) offered.Add((EPlayerType)type);
        return offered;
    }

    public void UpdateCurSelected(EPlayerType selectedType)
    {
        foreach ((int i, Button button) in mChangeBtnArr.Index())
            if (button.gameObject.activeSelf && button.TryGetComponent(out Image image)) image.sprite = (int)selectedType == i + 1 ? mSelectedBGSprite : mNormalBGSprite;
    }

    public void StartBattle()
    {
        mReadyGroup.SetGroupVisible(false);
        mChangeGroup.SetGroupVisible(true);
    }

    public void UpdatePlayerProgress(EControlType controlType, float progress)
    {
        if (!mPlayerTransDict.TryGetValue(controlType, out Rectangle marker)) return;
        marker.anchoredPosition = new Vector2(((Rectangle)marker.parent).rect.width * progress, 0);
    }

    public void OnChangeBtnEvent(EPlayerType playerType) => WorldManager.Instance.ChangePlayerToOtherType(EControlType.Player, playerType);

    public void OnResetEvent()
    {
        // Once the client knows the result, its card would come over a race that has just begun.
        if (TransRunEnter.Instance.State() != GAME_STATE.FINISH) MiniGames.Reset(TransRunEnter.Instance);
    }

    public void OnBackEvent() => TransRunEnter.Instance.Fail();

    // The road celebrates, and the client's card says the rest.
    public void PlayVictoryAni(Action onComplete) { }
    public void PlayFailAni(Action onComplete) { }

    /// <summary>Lets the hand show something.</summary>
    /// <param name="screenPoint">In the screen's pixels.</param>
    public void StartTutorial(Vector2 screenPoint)
    {
        var layer = (Rectangle)transform;
        if (layer.ScreenToLocal(screenPoint, mUICamera, out Vector2 local) && layer.rect.Contains(local)) mGuideGroup.transform.localPosition = new Vector3(local.x, local.y + HandUp, 0);
        mGuideGroup.SetGroupVisible(true);
    }

    public void OverTutorial() => mGuideGroup.SetGroupVisible(false);
}
