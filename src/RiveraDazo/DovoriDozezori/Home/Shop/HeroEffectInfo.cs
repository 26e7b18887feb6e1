namespace DovoriDozezoriEnter;

/// <summary>The three tabs of the home screen: heroes, weapons, trails.</summary>
[Serializable]
public class HeroEffectInfo
{
    public List<HeroItem> heroItemList = new();
    public List<GameObject> heroEffectList = new();
    public List<EffectItem> effectItemList = new();
    public Image heroBtn, tailBtn;

    /// <summary>Of tabs and of rows: the chosen one, and the others.</summary>
    public List<Sprite> btnBg1 = new(), btnBg2 = new();
    public Image weaponBtn;
    public List<WeaponItem> weaponItemList = new();
}
