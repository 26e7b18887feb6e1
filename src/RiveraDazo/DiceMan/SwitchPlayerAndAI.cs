namespace DiceMan;

/// <summary>What stands at the two stations, for each theme. Each list begins with one for blue and red, then has one for each other look.</summary>
public class SwitchPlayerAndAI : MonoSingleton<SwitchPlayerAndAI>
{
    public List<GameObject> Base_Player = new(), Base_AI = new(), Gray_Player = new(), Gray_AI = new(), Red_Player = new(), Red_AI = new();

    public void Show(int theme, ABCharacterType player, ABCharacterType ai)
    {
        (List<GameObject> own, List<GameObject> rival) = theme switch { 0 => (Base_Player, Base_AI), 1 => (Gray_Player, Gray_AI), _ => (Red_Player, Red_AI) };
        own[Place(player)].SetActive(true);
        rival[Place(ai)].SetActive(true);
    }

    public static int Place(ABCharacterType look) => Math.Max((int)look - 1, 0);
}
