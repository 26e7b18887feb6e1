/*
 * Keeps the chosen tab in showId and makes the bar match it. A press sets showId and calls Show,
 * which lifts the chosen icon; Chosen then reveals its text and may open the shop. TabPages
 * watches showId each frame to switch pages, and sets it back to Home itself.
 */
namespace RuduvOdururoEnter;

/// <summary>The five tabs at the bottom. (The name is fixed: templates use it.)</summary>
public class MainBotton : MonoSingleton<MainBotton>
{
    public const int Home = 2, Shop = 4;

    /// <summary>Of each tab, when it is chosen.</summary>
    public List<GameObject> backgrounds = new(), textList = new();
    /// <summary>
    /// Show walks the three lists with one index, so they must have the same length and order.
    /// </summary>
    public List<Transform> iconList = new();
    public int showId = Home;

    public override void OnEnable()
    {
        showId = Home;
        Show(false);
    }

    public void OnBtnListener(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        // The object's name decides: "Btn5" gives 4, the shop. Any other name gives -1 and changes
        // nothing.
        int tab = Array.IndexOf(["Btn1", "Btn2", "Btn3", "Btn4", "Btn5"], ((GameObject)button).name);
        if (tab < 0) return;
        showId = tab;
        Show(tab == Shop);
    }

    /// <param name="shop">The gun shop may open.</param>
    public void Show(bool shop)
    {
        for (int i = 0; i < backgrounds.Count; i++)
        {
            bool isChosen = i == showId;
            // The callback runs after the loop has moved on, so it needs its own copy of i.
            int tab = i;
            backgrounds[i].SetActive(isChosen);
            Tween lift = iconList[i].TweenLocalPositionAxis(1, isChosen ? 27 : 0, 0.1f);
            if (isChosen) lift.OnEnd(() => Chosen(tab, shop));
            else textList[i].SetActive(false);
        }
        TankShopDlg store = TankShopDlg.Instance;
        if (showId != Home || store == null || !store.gameObject.activeInHierarchy) return;
        store.anim.Play("TankShopDlg_Exit");
        StartTask(UIManager.Instance.AnimListener(store.anim, "TankShopDlg_Exit", () => UIManager.Instance.HideDlg<TankShopDlg>(false)));
    }

    void Chosen(int tab, bool shop)
    {
        // Another tab may have been pressed meanwhile.
        if (tab != showId) return;
        textList[tab].SetActive(true);
        if (tab != Shop || !shop) return;
        UIManager.Instance.ShowDlg<TankShopDlg>(null);
        UIManager.Instance.ShowDlg<TopDlg>(null);
    }
}
