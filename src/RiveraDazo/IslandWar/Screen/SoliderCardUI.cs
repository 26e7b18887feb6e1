using System.Globalization;
using RiveraDazo.Kits;

namespace IslandVaz;

/// <summary>A squad that may still be sent. The card draws nothing itself: it catches the finger.</summary>
public class SoliderCardUI : Graphic
{
    static readonly Color taken = new(0.36f, 0.36f, 0.36f), price = new(0.16f, 0.19f, 0.26f), tooMuch = new(0.9f, 0.2f, 0.2f);

    public CanvasGroup mContentGroup;
    public Image mSoliderImg;
    public Label mEnergyTxt, mLvTxt, mNameTxt;

    int mSoliderID;

    public int SoliderID => mSoliderID;
    public bool IsVisible { get => mContentGroup.IsGroupVisible(); set => mContentGroup.SetGroupVisible(value); }
    public bool IsTouching { set => mSoliderImg.color = value ? taken : Color.white; }

    /// <summary>What costs more than is left is pale, and its price red.</summary>
    public bool IsAffordable
    {
        set
        {
            mContentGroup.alpha = value ? 1 : 0.6f;
            mEnergyTxt.color = value ? price : tooMuch;
        }
    }

    public void InitByID(int id)
    {
        mSoliderID = id;
        SoldiresStaticItem row = SoldiresStatic.Find(id);
        mEnergyTxt.text = row.m_energyCost.ToString(CultureInfo.InvariantCulture);
        mLvTxt.text = row.m_level.ToString(CultureInfo.InvariantCulture);
        if (mNameTxt != null) mNameTxt.text = Words.Of(row.m_nameId);
        mSoliderImg.sprite = InGameUI.Instance.GetSoliderSprite(row.m_picture);
    }

    public override void OnPopulateMesh(MeshBuffer mesh) => mesh.Clear();
}
