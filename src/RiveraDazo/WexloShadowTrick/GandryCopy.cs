/*
 * Answers the Gandry kit's questions for this game by forwarding to the entry and GameManager
 * singletons, which must exist before level or isGameOver is read.
 */
using RiveraDazo.Kits.Gandry;

namespace WexloShadowTrick;

/// <summary>Where the managers of this game hang.</summary>
public class GandryCopy : IGandryCopy
{
    public static GameObject level => WexloShadowTrickEnter.Instance.root;
    public static bool isGameOver => GameManager.Instance.IsGameOver();
    public static bool readsTouches => true;
    /// <summary>
    /// The Chinese text says that placed prefabs need different names; the repeated name follows
    /// it.
    /// </summary>
    public static string SameName(string name) => "放入的预制体的名字必须不同,重名预制体名为：" + name;
}
