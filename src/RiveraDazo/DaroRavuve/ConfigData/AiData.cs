/*
 * Carries one sheet row: the Stored fields are its columns, and the properties only read them.
 */
namespace ploskDaroRavuve.Scripts.ConfigData;

/// <summary>Computer players. Kept: nothing reads them.</summary>
[Serializable]
public class AiData : SheetRow
{
    /// <summary>
    /// SheetData files each row under this value, so of two rows with the same difficulty only the
    /// later is found by key, while GetList still gives both.
    /// </summary>
    [SheetKey, Stored] int _Difficulty;
    [Stored] int _AiSpeed;
    [Stored] float _AiFeverSpeed;
    [Stored] int _AiWidth;
    [Stored] float _AiFeverWidth;
    [Stored] int _EnergyLimit;
    [Stored] float _FeverTime;
    [Stored] int _Logic;
    [Stored] int[] _AiSkin;

    public int Difficulty => _Difficulty;
    public int AiSpeed => _AiSpeed;
    public float AiFeverSpeed => _AiFeverSpeed;
    public int AiWidth => _AiWidth;
    public float AiFeverWidth => _AiFeverWidth;
    public int EnergyLimit => _EnergyLimit;
    public float FeverTime => _FeverTime;
    public int Logic => _Logic;
    public int[] AiSkin => _AiSkin;
}
