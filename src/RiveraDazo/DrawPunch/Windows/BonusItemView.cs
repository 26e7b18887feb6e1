/*
 * Shows one boost as a button and keeps track of whether it was taken. SetData offers it with the
 * state None; from there ShowReward leads to Use and HideChoose to NotUse. ClearData only hides
 * it, so SetData must come before it is offered again.
 */
namespace DrawPunchEnter;

/// <summary>One of the boosts that are offered before a fight.</summary>
public class BonusItemView
{
    const string Plain = "BonusPlain", Chosen = "BonusChosen";

    public readonly GameObject ItemGO;
    public readonly Transform Trans;
    public readonly BonusType CurBonusType;
    public BonusState State;

    readonly Button btnAD;
    readonly GameObject activeGO, adGO;
    readonly Image imgBG;

    public BonusItemView(GameObject itemGO, BonusType bonusType)
    {
        (ItemGO, Trans, CurBonusType) = (itemGO, itemGO.transform, bonusType);
        (btnAD, imgBG) = (Util.GetChildControl<Button>(itemGO, "btn"), Util.GetChildControl<Image>(itemGO, "btn"));
        (activeGO, adGO) = (Trans.Find("iconActive").gameObject, Trans.Find("txt").gameObject);
        // Connected once, here and not in SetData, so that a repeated offer does not make one
        // click count several times.
        btnAD.onClick.AddListener(OnBtnADClick);
    }

    public void SetData()
    {
        adGO.SetActive(true);
        activeGO.SetActive(false);
        State = BonusState.None;
        btnAD.interactable = true;
        ItemGO.SetActive(true);
        ToolMgr.Instance.SetSprite(imgBG, Plain, "UI", false);
    }

    public void OnBtnADClick() => ShowReward();

    public void ShowReward()
    {
        activeGO.SetActive(true);
        adGO.SetActive(false);
        State = BonusState.Use;
        btnAD.interactable = false;
        ToolMgr.Instance.SetSprite(imgBG, Chosen, "UI", false);
        // Announces the boost by its type; the effect itself is left to whoever listens.
        Send.SendMsg(SendType.BeforeBattleBonus, CurBonusType);
    }

    public void HideChoose()
    {
        // Only an open offer is withdrawn; one that was taken keeps its state and its icon.
        if (State != BonusState.None) return;
        adGO.SetActive(false);
        State = BonusState.NotUse;
        btnAD.interactable = false;
    }

    public void ClearData() => ItemGO.SetActive(false);
}
