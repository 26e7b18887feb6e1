using RiveraDazo.Kits;

namespace TransRun;

/// <summary>The levels by their number.</summary>
public class LevelStatic(byte[] bytes) : LevelTable<LevelStaticItem>(bytes), IStatic;
