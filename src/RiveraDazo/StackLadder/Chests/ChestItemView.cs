/*
 * Handles one chest in the chest window, from closed and hopping to opened. It is a plain object
 * around a GameObject, so ChestWindow has to call OnUpdate for it. SetData closes and fills the
 * chest, a click sends TryOpenChest, and OpenChest shows the result once the window hears of it.
 * ClearData hides the chest until the next SetData.
 */
using System.Collections;

namespace StackLadderEnter;

/// <summary>A chest. While it is closed it hops now and then.</summary>
public class ChestItemView
{
    public const float MINI_SPRING_TIME = 2;

    public GameObject itemGO, imgGoldGO;
    public Button btnChest;
    public Image imgSkin;
    public Animator animatorChest;
    public Label txtGold;
    public Rectangle rt;
    public int goldNum, m_id;
    public float curTime, springTime;
    public bool isOpen;

    public int ID => m_id;

    /// <summary>
    /// Adds the click listener, so each GameObject should get one view only; a second would answer
    /// every click again.
    /// </summary>
    public ChestItemView(GameObject itemGO, int id)
    {
        (this.itemGO, m_id) = (itemGO, id);
        btnChest = itemGO.GetComponent<Button>();
        imgSkin = Util.GetChildControl<Image>(itemGO, "reward/skin/imgSkin");
        animatorChest = itemGO.GetComponent<Animator>();
        txtGold = Util.GetChildControl<Label>(itemGO, "reward/imgGold/Text");
        imgGoldGO = itemGO.transform.Find("reward/imgGold").gameObject;
        rt = (Rectangle)itemGO.transform;
        btnChest.onClick.AddListener(OnBtnChestClick);
    }

    public void SetData(int gold)
    {
        btnChest.interactable = true;
        goldNum = gold;
        Util.SetText(txtGold, gold);
        animatorChest.SetTrigger("Idle");
        // Of the direct children only the closed chest stays visible, whatever the last opening
        // left on.
        foreach (Transform part in itemGO.transform) part.gameObject.SetActive(part.name == "chestclose");
        isOpen = false;
        RandomSpringTime();
        itemGO.SetActive(true);
    }

    public void ClearData()
    {
        goldNum = 0;
        animatorChest.SetTrigger("Idle");
        itemGO.SetActive(false);
    }

    public void OnUpdate()
    {
        if (isOpen) return;
        curTime += Clock.deltaTime;
        if (curTime < springTime) return;
        curTime = 0;
        animatorChest.SetTrigger("Spring");
    }

    public void RandomSpringTime() => (curTime, springTime) = (0, MINI_SPRING_TIME);

    /// <summary>
    /// Without a key a click only makes its sound. Otherwise the button goes dead before the
    /// message is sent, so that a second click cannot ask for the same chest; SetData revives it.
    /// </summary>
    public void OnBtnChestClick()
    {
        SoundMgr.Instance.PlaySound("click");
        if (!LevelRewardMgr.Instance.IsKeyEnough()) return;
        ChestWindow.Instance.ClickCount++;
        btnChest.interactable = false;
        Send.SendMsg(SendType.TryOpenChest, m_id, goldNum, rt);
    }

    public void OpenChest(LevelRewardType kind)
    {
        if (kind == LevelRewardType.Gold)
        {
            // Kept: the label doubles, the coins do not.
            if (LevelRewardMgr.Instance.m_isDouble) txtGold.text = goldNum + "x2";
            CoDelegator.Coroutine(Pay());
        }
        imgGoldGO.SetActive(kind == LevelRewardType.Gold);
        isOpen = true;
        animatorChest.SetTrigger("Open");
    }

    /// <summary>
    /// Waits a second after the opening, then has GainCoinCtrl throw the coins from the gold's
    /// place. The amount is a new BigNumber because the receiver sets it to zero.
    /// </summary>
    IEnumerator Pay()
    {
        yield return Wait.Seconds(1);
        Send.SendMsg(SendType.CollectCoin, LevelRewardMgr.Instance.m_keyCount, imgGoldGO.transform.position, new BigNumber(goldNum));
    }
}
