using RiveraDazo.Kits.Pursuit;

namespace WexloUrgentPursuit;

/// <summary>Looks that change with the part of the town; a list has one for each part.</summary>
public class SpriteManager : SingletonMono<SpriteManager>
{
    public List<Sprite> grandmaSprites = new(), boxSprites = new(), hideBoxSprites = new();

    /// <summary>Green, red and yellow of the second part.</summary>
    public List<Sprite> lightsSprites = new();
    public Sprite part2Bk;
}
