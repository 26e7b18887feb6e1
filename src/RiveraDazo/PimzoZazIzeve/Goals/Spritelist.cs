/*
 * Wraps a list of SpriteObject in a serializable type; the list starts empty, not null.
 */
namespace ZAZIzeves.Scripts.Targets;

[Serializable]
public class Spritelist
{
    public List<SpriteObject> sprites = new();
}
