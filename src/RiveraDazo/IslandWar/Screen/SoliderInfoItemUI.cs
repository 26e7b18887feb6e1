using RiveraDazo.Kits;

namespace IslandVaz;

/// <summary>A kind of soldiers and its strengths.</summary>
public class SoliderInfoItemUI : Component
{
    public CanvasGroup mContentGroup;
    public Image mSoliderImg;
    public Label mSoliderNameTxt;
    public Image mHpProImg, mAtkProImg, mDefProImg;
    public Label mSoliderAttrTxt, mAdvantageTxt;

    /// <summary>(Kept: the "melee" one shows for kinds that shoot, so the label for these belongs there, and the other way round.)</summary>
    public CanvasGroup mMeleeGroup, mRangedGroup;

    public void InitSolider(int soliderID)
    {
        SoldiresStaticItem row = SoldiresStatic.Find(soliderID);
        mSoliderImg.sprite = InGameUI.Instance.GetSoliderSprite(row.m_picture);
        mSoliderNameTxt.text = Words.Of(row.m_nameId);
        mSoliderAttrTxt.text = Words.Of(row.m_rangeId);
        mAdvantageTxt.text = Words.Of(row.m_characteristicId);
        mHpProImg.fillAmount = row.m_hpBar / 10f;
        mAtkProImg.fillAmount = row.m_attackBar / 10f;
        mDefProImg.fillAmount = row.m_defenceBar / 10f;
        bool isRanged = row.m_type.IsRanged();
        mMeleeGroup.alpha = isRanged ? 1 : 0;
        mRangedGroup.alpha = isRanged ? 0 : 1;
    }

    public void SetVisible(bool isVisible) => mContentGroup.SetGroupVisible(isVisible);
}
