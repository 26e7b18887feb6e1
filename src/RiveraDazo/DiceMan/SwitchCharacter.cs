namespace DiceMan;

public class SwitchCharacter : MonoSingleton<SwitchCharacter>
{
    /// <summary>The template of a man for each <see cref="ABCharacterType"/>.</summary>
    public List<GameObject> characterControllersList = new();
}
