/*
 * Sets up just enough of the game to open its windows one by one. Start gives the game callbacks
 * that print messages and a loader that serves the listed files; the Show methods then open a
 * window by its path or call up a message. Each parameter must have the type and range that the
 * window's Init expects. Money and props really change, and Update displays them.
 */
using Quenmoor;
using Log = Engine.Log;

namespace GoodMiner;

/// <summary>Opens the windows to which no way leads in the game yet: ./play --scene minerwindows. Its buttons call these methods.</summary>
public class WindowShow : Component
{
    const int LevelMoney = 650;

    public WindowFile[] files = [];
    public GameObject mask;
    public SpriteAtlas prizes;

    /// <summary>In the circle of the guidance.</summary>
    public Image treasure;
    public GameObject darkness;

    /// <summary>What the player has, and what the game would tell the client.</summary>
    public Label purse, told;

    public override void Start()
    {
        GoldMinerEnter game = GoldMinerEnter.Instance;
        // The root never comes, so there is no game behind the windows.
        game.Open(2, (_, _) => { }, (message, values) => Tell(message + " " + string.Join(" ", values ?? [])));
        // Answers within the same call. The path must match exactly, and one that is not listed
        // arrives as null.
        game.resourceLoader = (path, arrived) => arrived(files.FirstOrDefault(file => file.path == path)?.file);
        UIManager.Instance.InitCanvas();
        UIManager.Instance.prefabUIMask = mask;
        SpriteManager.Instance.RemoveAllSprites();
        // Added after the clearing, or it would be removed with the rest.
        SpriteManager.Instance.Add(prizes);
        GI.AudioMgr.PlayBGM(AudioConfig.Bgm, true);
    }

    public override void Update()
    {
        DataManager data = GI.Data;
        // Read anew each frame, so a change made by any window shows up without an event.
        purse.text = data.money + "   " + string.Join(" ", data.prop1, data.prop2, data.prop3, data.prop4);
    }

    void Tell(string text)
    {
        told.text = text;
        Log.Info(text);
    }

    static void Open(string path, object param = null) => GI.UIMgr.Create(path, param, PanelMaskMode.None, null);

    public void ShowLoading()
    {
        // Goes past the window manager: the template is copied here, and the copy is destroyed
        // when the panel calls its end delegate.
        GoldMinerEnter.Instance.resourceLoader("riveradazo/goodminer/prefabs/pploading.prefab", template =>
        {
            GameObject loading = Copy((GameObject)template);
            loading.GetComponent<PPLoadingPanel>().SetLodingEndDelegate(() => Destroy(loading));
        });
    }

    public void ShowSuccess()
    {
        // Must come before the window opens, since SuccessPanel reads this amount in Init and pays
        // it out later.
        GameManager.Instance.levelManager.TargetMoney = LevelMoney;
        Open(PrefabConfig.SuccessPanel_path);
    }

    public void ShowFail() => Open(PrefabConfig.FailPanel_path);
    /// <summary>
    /// Two of prop 3, which are credited on opening.
    /// </summary>
    public void ShowReward() => Open(PrefabConfig.RewardPanel_path, new[] { Prize.Prop, 3, 2 });
    public void ShowMystery() => Open(PrefabConfig.MysteryPanel_path, 1);
    /// <summary>
    /// Only 1 to 4 will do; other numbers fall outside the shop's price list.
    /// </summary>
    public void ShowShop(int prop) => Open(PrefabConfig.BuyPropPanel_path, prop);
    public void ShowWheel() => Open(PrefabConfig.LucklySpinPanel_path);
    public void ShowSettings() => Open(PrefabConfig.SettingPanel_path);
    public void ShowMessage() => AlertManager.Instance.Show("Gold!");
    public void ShowQuestion() => AlertManager.Instance.AlertOK("The cart is full.", () => Tell("OK"));
    public void ShowChoice() => AlertManager.Instance.AlertOkAndCancel("Dig deeper?", () => Tell("OK"), () => Tell("Cancel"));

    public void ShowCircle()
    {
        darkness.SetActive(!darkness.activeSelf);
        // The circle is moved only when the darkness has just been switched on.
        if (darkness.activeSelf) CircleGuidance.instance.MoveToTarget(treasure);
    }
}
