/*
 * Builds one button per level from a loaded template and marks it by the player's progress.
 * InitComponents loads the template, and its callback runs AddItems and then Prepare. Show calls
 * ReFresh, which gives each item its state through ChangeState, and clears updateScb, so that the
 * next Update scrolls to the player's place. An item's name is its level number, and OnButtonClick
 * reads the level back from it.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>All levels. Those behind the player can be played again, the next one shakes, the others are locked.</summary>
public class LevelPanel : BasePanel
{
    static readonly string[] grounds = ["Tex_Blue", "Tex_Yellow", "Tex_Gray"];

    public GridLayout content;

    /// <summary>
    /// Indexed by state - 1, as grounds is; filled when a state is first drawn.
    /// </summary>
    readonly Sprite[] shown = new Sprite[grounds.Length];
    Scrollbar scrollbar;
    float scbValue = -1;
    bool updateScb;

    public override void InitComponents()
    {
        if (content == null)
        {
            Log.Error("not bind content");
            UIManager.Instance.Hide(UIDefine.LevelPanel);
            return;
        }
        ResMgr.Instance.LoadAsync<GameObject>("UI/LevelItem", template =>
        {
            // The items must exist before Prepare looks for components, or their Txt_Index labels
            // would be missing when RefreshI18n numbers them.
            AddItems(template);
            Prepare();
        });
    }

    void Prepare()
    {
        FindComponent<Button>();
        FindComponent<Label>();
        FindComponent<Scrollbar>();
        scrollbar = GetUIComponent<Scrollbar>("Scrollbar Vertical");
        RefreshI18n(ResourceLoad.CurLang);
        EventManager.Instance.AddListener<LanguageType>(EventDefine.CHANGE_LANGUAGE, RefreshI18n);
    }

    void AddItems(GameObject template)
    {
        for (int level = 1; level <= LevelMgr.Instance.MaxLevel; level++)
        {
            GameObject item = Copy(template, content.transform);
            item.name = level.ToString();
            var holder = item.AddComponent<ComponentMgr>();
            holder.AddComponent(new ShakedComp(holder, true) { Enable = false });
        }
    }

    public override void OnDestroy() => EventManager.Instance.RemoveListener<LanguageType>(EventDefine.CHANGE_LANGUAGE, RefreshI18n);

    public void RefreshI18n(LanguageType language)
    {
        string quiz = I18nUtil.Get("Quiz");
        GetUIComponent<Label>("Txt_Title").text = quiz;
        // The numbers follow the order in which the labels were found, so it has to match the
        // order of the items.
        int number = 0;
        foreach (Label index in GetUIComponents<Label>("Txt_Index")) index.text = quiz + ++number;
    }

    public override void Show(object info)
    {
        UIManager.Instance.Hide(UIDefine.TopBarPanel);
        GetComponent<Animator>().SetTrigger("Enter");
        updateScb = false;
        ReFresh();
    }

    public override void ReFresh()
    {
        int passed = GameDataMgr.Instance.PassedIndex;
        // With 3 passed, indices 0 to 2 get state 1, index 3 (level 4) gets 2 and the rest get 3.
        // Once all are passed, no item is next.
        for (int i = 0; i < content.transform.childCount; i++) ChangeState(i, i < passed ? 1 : i == passed ? 2 : 3);
    }

    /// <param name="index">From 0.</param>
    /// <param name="state">1 passed, 2 next, 3 locked.</param>
    public void ChangeState(int index, int state)
    {
        Transform item = content.transform.GetChild(index);
        // The first three children are the marks for states 1, 2 and 3, in that order.
        for (int mark = 0; mark < 3; mark++) item.GetChild(mark).gameObject.SetActive(mark == state - 1);
        item.GetComponent<Button>().interactable = state != 3;
        var shake = item.GetComponent<ComponentMgr>().GetComponentInCM<ShakedComp>();
        shake.Enable = state == 2;
        if (state == 2) shake.Shaked();
        else shake.Stop();
        var image = item.GetComponent<Image>();
        // One for all items of a kind.
        if (shown[state - 1] == null) ResMgr.Instance.LoadAsync<Texture>("Texture/" + grounds[state - 1], ground =>
        {
            Vector2 size = image.sprite.rect.size;
            if (ground != null) shown[state - 1] = new Sprite(ground, new Rect(0, 0, size.x, size.y), new Vector2(0.5f, 0.5f));
        });
        if (shown[state - 1] != null) image.sprite = shown[state - 1];
    }

    public override void Update()
    {
        base.Update();
        if (updateScb) return;
        // Runs once per Show, and then the player can scroll freely. With 20 of 80 passed the
        // value is 0.75; the cast keeps the division from being cut to 0.
        scrollbar.value = scbValue = 1 - (float)GameDataMgr.Instance.PassedIndex / LevelMgr.Instance.MaxLevel;
        updateScb = true;
    }

    public override void OnButtonClick(string name)
    {
        UIManager.Instance.Hide(UIDefine.LevelPanel);
        if (name == "Btn_Return")
        {
            UIManager.Instance.OpenImmediately<MainPanel>(UIDefine.MainPanel, UILayer.mid, null);
            GameDataMgr.Instance.SignTipEvent();
            return;
        }
        // Any name but Btn_Return is taken for a level number, so another button here needs its
        // own branch before int.Parse, which throws on other text.
        LevelMgr.Instance.Open(int.Parse(name));
        UIManager.Instance.OpenSafe<GamePanel>(UIDefine.GamePanel, UILayer.mid, null);
        GameMgr.I.PlaySound(false, "Click", 0);
    }
}
