using ZAZIzeves.Scripts.LevelHandle;

namespace ZAZIzeves.Scripts.Targets;

/// <summary>A goal as it stands on the board.</summary>
[Serializable]
public class TargetSprite
{
    public List<Sprite> sprites = new();
    public int count;
    public bool countFromField;
    public GameObject prefab;

    /// <summary>All goals of a level. A kind gives one for each sprite that is shown; its other sprites count for each of them.</summary>
    public static List<TargetSprite> Of(Level level)
    {
        var all = new List<TargetSprite>();
        foreach (Target target in level.targets)
        {
            TargetScriptable kind = target.target;
            List<SpriteObject> sprites = kind.targetSprites.sprites;
            var next = new TargetSprite();
            for (int i = 0; i < sprites.Count; i++)
            {
                int wanted = i < target.count.values.Length ? target.count.values[i] : 0;
                if (wanted == 0 && !kind.countFromField) continue;
                next.sprites.Add(sprites[i].icon);
                if (!sprites[i].uiSprite) continue;
                next.sprites.AddRange(sprites.Where(sprite => !sprite.uiSprite).Select(sprite => sprite.icon));
                (next.count, next.countFromField, next.prefab) = (wanted, kind.countFromField, kind.prefab);
                all.Add(next);
                next = new TargetSprite();
            }
        }
        return all;
    }
}
