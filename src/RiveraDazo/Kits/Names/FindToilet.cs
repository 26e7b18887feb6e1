// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace FindToilet;

public class Singleton<T> : LazySingleton<T> where T : class, new();

public class CsvUtil : CsvUtil<AllFields>;

/// <summary>
/// Being its own type argument gives it a base type of its own, so static fields there are not
/// shared with another game's pool.
/// </summary>
public class StaticPool : StaticPool<StaticPool>;

public interface IStatic : RiveraDazo.Kits.IStatic;

public class LevelStatic(byte[] bytes) : LevelTable<LevelStaticItem>(bytes);

public class LevelStaticItem : ILevelRow
{
    int m_selfIndex, m_id;
    string m_text = "";

    /// <summary>
    /// Callers can set only the index.
    /// </summary>
    public int SelfIndex { get => m_selfIndex; set => m_selfIndex = value; }
    public int Id => m_id;
    public string Text => m_text;
}
