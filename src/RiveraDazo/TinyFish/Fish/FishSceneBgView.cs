using RiveraDazo.TinyFish.Manager;

namespace RiveraDazo.TinyFish;

/// <summary>The picture behind the fish.</summary>
public class FishSceneBgView : Component
{
    public SpriteRenderer m_sprRenderer;

    /// <summary>Nothing reads these.</summary>
    public Vector2 _spriteV2 = new(0.5f, 0.5f);
    public Bundle _assetBundle;
    public string[] _assetNames;

    /// <summary>A picture that is not there leaves the old one.</summary>
    public void InitBg(CsvFishScene scene)
    {
        Sprite picture = FishSourceManager.Instance.GetBgSprite(scene.bgImage);
        if (picture != null) m_sprRenderer.sprite = picture;
    }
}
