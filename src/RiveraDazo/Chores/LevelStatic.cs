using RiveraDazo.Kits;

namespace Chores;

/// <summary>The levels by their number.</summary>
public class LevelStatic(byte[] bytes) : LevelTable<LevelStaticItem>(bytes), IStatic;
