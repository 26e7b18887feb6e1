using RiveraDazo.Kits;

namespace FindToilet;

/// <summary>The levels that there are.</summary>
public class LevelStatic(byte[] bytes) : LevelTable<LevelStaticItem>(bytes), IStatic;
