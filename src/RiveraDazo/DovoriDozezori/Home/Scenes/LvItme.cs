namespace DovoriDozezoriEnter;

/// <summary>A level in the strip. (The name is fixed: templates use it.)</summary>
public class LvItme : Component
{
    public Image icon;

    /// <summary>In its scene, from 1.</summary>
    public int lv;
    public Label lvText;
    public LvItmeType lvItmeType;

    /// <summary>Natural, the same while it is played; then a boss's two.</summary>
    public List<Sprite> stripSprites = new();

    /// <param name="nowBool">It is the one that is played.</param>
    public void Init(bool nowBool)
    {
        TopLevelsDlg strip = TopLevelsDlg.instance;
        stripSprites = ScenesInfo.instance.scenesId switch { 0 => strip.stripSprites_G, 1 => strip.stripSprites_S, 2 => strip.stripSprites_O, _ => stripSprites };
        icon.sprite = stripSprites[(lvItmeType == LvItmeType.Natural ? 0 : 2) + (nowBool ? 1 : 0)];
    }
}
