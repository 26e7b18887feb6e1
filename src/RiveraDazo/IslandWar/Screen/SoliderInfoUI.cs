/*
 * Fills one item for each kind handed to ShowUI, copying the first item when there are too few and
 * hiding those left over. While the panel is visible, EmbattleInput begins no new drag.
 */
using RiveraDazo.Kits;
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Tells what the kinds of this level are good at.</summary>
public class SoliderInfoUI : LevelPart<SoliderInfoUI>
{
    public CanvasGroup mContentGroup;
    public Button mCloseBtn;

    /// <summary>One at least: the others are its copies.</summary>
    public List<SoliderInfoItemUI> mItemList = new();

    public bool IsVisible => mContentGroup.IsGroupVisible();

    public override void Start()
    {
        mCloseBtn.onClick.AddListener(CloseUI);
        CloseUI();
    }

    public void ShowUI(List<ESoliderType> soliderTypeList)
    {
        mContentGroup.SetGroupVisible(true);
        while (mItemList.Count < soliderTypeList.Count) mItemList.Add(Copy(mItemList[0], mItemList[0].transform.parent));
        for (int i = 0; i < mItemList.Count; i++)
        {
            // Ids run in blocks of a hundred per kind and the first of the block is shown: kind 3
            // gives 301.
            if (i < soliderTypeList.Count) mItemList[i].InitSolider((int)soliderTypeList[i] * 100 + 1);
            mItemList[i].SetVisible(i < soliderTypeList.Count);
        }
    }

    public void CloseUI() => mContentGroup.SetGroupVisible(false);
}
