using static AttackHole.Weapons;

namespace AttackHole;

/// <summary>A kind of weapon.</summary>
/// <param name="points">Experience when the hole swallows one, and damage when it is thrown.</param>
/// <param name="size">The hole's size level from which on it falls.</param>
/// <param name="missing">What the log says when none was swallowed.</param>
public sealed record WeaponKind(weaponlevel kind, int points, int size, string missing)
{
    /// <summary>In the order of their tags, "tag1" to "tag8".</summary>
    public static readonly WeaponKind[] All =
    [
        new(weaponlevel.Bullet, 1, 1, "没有子弹"), new(weaponlevel.Grapeshot, 3, 2, "没有霰弹"), new(weaponlevel.Darts, 7, 4, "没有飞镖"), new(weaponlevel.SpikyBall, 10, 6, "没有钉球"),
        new(weaponlevel.Grenade, 50, 8, "没有手雷"), new(weaponlevel.Bomb, 100, 10, "没有炸弹"), new(weaponlevel.Gun, 150, 12, "没有手枪"), new(weaponlevel.Gasoline, 200, 14, "没有汽油"),
    ];

    /// <summary>Of its entry in a level's list, and of its icon.</summary>
    public string name => kind.ToString();

    /// <summary>The number of a tag's kind, from 0; −1 for all other tags.</summary>
    public static int Of(string tag) => tag.Length == 4 && tag.StartsWith("tag", StringComparison.Ordinal) && tag[3] is >= '1' and <= '8' ? tag[3] - '1' : -1;
}
