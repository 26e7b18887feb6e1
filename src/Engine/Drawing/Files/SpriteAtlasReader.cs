/*
 * Gathers sprites into a new atlas in the order of the list, where an entry with '$' adds one
 * sprite and another entry adds all of the atlas found under it.
 */
using System.IO;

namespace Engine;

/// <summary>Reads ".spriteatlas" files: a list of sprites ("a.png$star") and of pictures, which give all of theirs.</summary>
sealed class SpriteAtlasReader : AssetReader
{
    public override string ending => ".spriteatlas";

    public override EngineObject Read(AssetSource source)
    {
        var atlas = new SpriteAtlas { name = Path.GetFileNameWithoutExtension(source.path) };
        foreach ((_, ContentNode item) in source.node.items)
        {
            if (item.Text().Contains('$'))
            {
                // An entry for which Find gives null is skipped, and the rest still go in.
                if (source.Find<Sprite>(item) is { } one) atlas.Add(one);
            }
            else if (source.Find<SpriteAtlas>(item) is { } all)
            {
                var sprites = new Sprite[all.spriteCount];
                all.GetSprites(sprites);
                foreach (Sprite sprite in sprites) atlas.Add(sprite);
            }
        }
        return atlas;
    }
}
