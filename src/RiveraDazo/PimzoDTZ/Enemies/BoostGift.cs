namespace vuskPimzoDTZEnter;

/// <summary>Something that an enemy left: one boost more. It shows itself for a moment and is then gone.</summary>
public class BoostGift : Component
{
    public WEAPON_EFFECT boost = WEAPON_EFFECT.FREEZE;

    public override void Start()
    {
        switch (boost)
        {
            case WEAPON_EFFECT.LIGHTING: GlobalValue.ItemLightning++; break;
            case WEAPON_EFFECT.POISON: GlobalValue.ItemPoison++; break;
            default: GlobalValue.ItemFreeze++; break;
        }
        BoostItemUI.Instance.ShowStock();
        SoundManager.PlaySfx(SoundManager.Instance.soundPurchased);
    }
}
