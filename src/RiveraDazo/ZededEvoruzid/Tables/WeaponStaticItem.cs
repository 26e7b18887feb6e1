namespace ZizedOzoziru.QoppGame;

[Serializable]
public class WeaponStaticItem : StaticItem
{
    public string name = "", desc = "";
    public int quality;
    public string icon = "";

    /// <summary>Templates: the weapon in the hand, what shows at the throw, and what flies.</summary>
    public string weaponPath = "", shootPath = "";
    public int speedRatio;
    public string bulletPath = "";

    /// <summary>The sound of a throw.</summary>
    public string audioPath = "";

    /// <summary>A template that shows at each hit, besides that of what was hit.</summary>
    public string atkPath = "";
    public string showScale = "";
}
