namespace vuskPimzoDTZEnter;

/// <summary>Something that an enemy left: one boost more. It shows itself for a moment and is then gone.</summary>
public class BoostGift : Component
{
    public WEAPON_EFFECT boost = WEAPON_EFFECT.FREEZE;

    public override void Start()
    {
        GlobalValue.AddItem(boost, 1);
        BoostItemUI.Instance.ShowStock();
        SoundManager.PlaySfx(SoundManager.Instance.soundPurchased);
    }
}
