namespace LastPiecesEnter;

/// <summary>Carries a text inside the game's template.</summary>
public class DataProxy : Component
{
    public TextAsset txtData;
}
