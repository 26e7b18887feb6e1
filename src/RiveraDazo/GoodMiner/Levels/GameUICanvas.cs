/*
 * Start wires the buttons for settings, closing and the developers' tools, and fills the prop
 * labels from the player data, which each RefreshPropEvent repeats. The level buttons go through
 * GoTo, which sets the level in the data and then hands it to the level manager.
 */
namespace GoodMiner;

/// <summary>The buttons over the field. A player sees only the one for settings; the others are for developers, or wait for what they shall do.</summary>
public class GameUICanvas : BaseMonoBehaviour
{
    public static GameUICanvas Instance { get; private set; }

    public Button lastDebugBtn, nextDebugBtn, deleteDeBugBtn, moneyDebugBtn, testDebugBtn;
    public Button prop1, prop2, prop3, prop4, settingBtn, closeBtn, lucklySpinBtn;
    public Transform moneyIcon;
    public Label prop1Text, prop2Text, prop3Text, prop4Text;

    public override void Awake()
    {
        // A later canvas does not take the place of one that is still there.
        if (Instance == null) Instance = this;
    }

    public override void Start()
    {
        closeBtn.onClick.AddListener(() => GoldMinerEnter.Instance.Close());
        // Opens on this object's own canvas, not on the manager's MainCanvas.
        settingBtn.onClick.AddListener(() => GI.UIMgr.Create(PrefabConfig.SettingPanel_path, null, PanelMaskMode.None, GetComponent<Canvas>(), null));
        lucklySpinBtn.onClick.AddListener(() => { });
        nextDebugBtn.onClick.AddListener(() => GoTo(GI.Data.level + 1));
        lastDebugBtn.onClick.AddListener(() => GoTo(GI.Data.level - 1));
        deleteDeBugBtn.onClick.AddListener(Preferences.DeleteAll);
        moneyDebugBtn.onClick.AddListener(() =>
        {
            GI.Data.Money += 10000;
            GI.Data.ExchangeCount++;
        });
        testDebugBtn.onClick.AddListener(() => GoldMinerEnter.Instance.Reset());
        AddEvent(typeof(EventConfig.RefreshPropEvent), _ => RefreshPropEvenHandler());
        // The event tells only of later changes, so the first numbers are fetched here.
        RefreshPropEvenHandler();
    }

    static void GoTo(int level)
    {
        GI.Data.Level = level;
        GameManager.Instance.levelManager.SetLevel(level);
    }

    /// <summary>(The name is fixed.)</summary>
    void RefreshPropEvenHandler()
    {
        DataManager data = GI.Data;
        foreach ((Label label, int count) in new[] { (prop1Text, data.prop1), (prop2Text, data.prop2), (prop3Text, data.prop3), (prop4Text, data.prop4) })
        {
            label.text = count.ToString();
            // Switches the label's parent, not just the label: at 0 the whole entry goes, at 1 it
            // is back.
            label.transform.parent.gameObject.SetActive(count > 0);
        }
    }
}
