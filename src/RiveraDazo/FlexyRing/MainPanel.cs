namespace FlexyRing;

/// <summary>The level's name. The client has buttons of its own to go back and to begin anew.</summary>
public class MainPanel : BaseManager<MainPanel>
{
    public Button returnBtn, replayBtn;
    public Label levelTitle;

    FlexyRingLevelEnter levelEnter;

    public override void Start()
    {
        levelEnter = GetComponentInParent<FlexyRingLevelEnter>();
        returnBtn.onClick.AddListener(levelEnter.OnClose);
        replayBtn.onClick.AddListener(levelEnter.OnClickRestBtn);
        returnBtn.gameObject.SetActive(false);
        replayBtn.gameObject.SetActive(false);
    }

    public void RefreshLevelTitle() => RefreshLevelTitleNum(LevelController.Instance.CurrentLevelNum);

    public void RefreshLevelTitleNum(int levelId) => levelTitle.text = "Level " + levelId;
}
