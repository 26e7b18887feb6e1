/*
 * Shows the levels of the running scene as a strip that slides so that the current one sits in the
 * middle place. SceneItem fills lvItmeList and calls Init(true), which numbers the levels; Init
 * then tweens the strip and, on arrival, refreshes each level's picture and size. Alpha fades the
 * strip and can close it afterwards.
 */
namespace DovoriDozezoriEnter;

/// <summary>The strip of a scene's levels.</summary>
public class TopLevelsDlg : BaseDlg
{
    /// <summary>From one level to the next.</summary>
    const float Spacing = 92;

    /// <summary>
    /// Indexed by scenesId, so a scene without an entry here makes Init throw.
    /// </summary>
    static readonly (string english, string chinese)[] names =
        [("1.DENSE FORESTS", "1.幽绿森林"), ("2.SNOWY CHRISTMAS", "2.冰雪圣诞"), ("2.MINI OFFICE", "2.迷你办公"), ("2.WILD DESERT", "2.荒野沙漠")];

    public static TopLevelsDlg instance;

    /// <summary>Pictures of the first three scenes' levels.</summary>
    public List<Sprite> stripSprites_G = new(), stripSprites_S = new(), stripSprites_O = new();
    public GameObject lvInfo;
    public Label nowLv;
    public Vector3 maxSiz = new(1.3f, 1.3f, 1.3f), startSiz = Vector3.one;
    public CanvasGroup canvasGroup;
    public GameObject itemParent;
    [NotStored] public List<GameObject> lvItmeList = new();
    public Vector3 end;
    public string _scenesName = "DENSE FORESTS";

    public override void Awake() => instance = this;
    public override void Start() => PlaceInfo();

    public void PlaceInfo() => lvInfo.transform.localPosition = new Vector3(0, App.instance.longScreen ? -122 : -140, 0);

    /// <param name="changeBool">The strip is new: its levels get their numbers.</param>
    public void Init(bool changeBool)
    {
        AppData data = AppData.instance;
        (string english, string chinese) = names[ScenesInfo.instance.scenesId];
        // Every language but English gets the Chinese name.
        nowLv.text = _scenesName = data.languageType == LanguageType.English ? english : chinese;
        List<LvItme> levels = lvItmeList.Select(o => o.GetComponent<LvItme>()).ToList();
        if (changeBool)
            foreach ((int i, LvItme level) in levels.Index())
                if (level != null)
                {
                    level.lv = i + 1;
                    level.lvText.text = level.lv.ToString();
                }
        // Level 1 lies at x 0 and each further one moves the strip left by 92: for lv_Id 4, (1 -
        // 4) * 92 = -276.
        end = new Vector3((1 - data.lv_Id) * Spacing, -20, 0);
        // Pictures and sizes change only once the strip has arrived, after 0.2 seconds.
        itemParent.transform.TweenLocalPosition(end, 0.2f).OnEnd(() =>
        {
            RunDlg.instance.RefreshNowLv();
            foreach ((int i, LvItme level) in levels.Index())
            {
                bool isNow = data.lv_Id == i + 1;
                level.Init(isNow);
                level.transform.localScale = isNow ? maxSiz : startSiz;
            }
        });
    }

    /// <param name="show">It stays open at the end.</param>
    public void Alpha(float alpha, float time, bool show)
    {
        // While teaching is below 4 the strip is made invisible at once, with no fade and no
        // closing, whatever the arguments.
        if (AppData.instance.teaching < 4)
        {
            canvasGroup.alpha = 0;
            return;
        }
        canvasGroup.TweenAlpha(alpha, time).RealTime().OnEnd(() =>
        {
            // Closing waits for the end of the fade, so the strip does not vanish early.
            if (!show) UIManager.instance.HideDlg<TopLevelsDlg>(false);
        });
    }
}
