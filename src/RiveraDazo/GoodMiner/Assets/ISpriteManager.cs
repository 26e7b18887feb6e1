/*
 * Loads atlases and single sprites from bundles, and finds or forgets sprites by their key alone.
 */
namespace GoodMiner;

public interface ISpriteManager
{
    SpriteAtlas LoadAtlas(string abPath, string path);
    void RemoveAtlas(string path);
    void RemoveAtlas(string abPath, string path);
    Sprite LoadSprite(string abPath, string path);
    void RemoveSprite(string key);
    void RemoveAllSprites();
    Sprite GetSprite(string key);
}
