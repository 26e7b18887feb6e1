/*
 * Answers the kit's questions through static members: level and isGameOver ask ZorarEveEnter anew
 * at each read, the two switches are fixed, and SameName ignores its argument.
 */
using RiveraDazo.Kits.Gandry;
using vusk;

namespace ZorarEve;

/// <summary>Where the managers of this game hang.</summary>
public class GandryCopy : IGandryCopy
{
    public static GameObject level => ZorarEveEnter.Instance.root;
    public static bool isGameOver => ZorarEveEnter.Instance.State() == GAME_STATE.FINISH;
    public static bool makesManagers => false;
    public static bool newestWins => true;
    public static string SameName(string name) => "放入的预制体的名字必须不同";
}
