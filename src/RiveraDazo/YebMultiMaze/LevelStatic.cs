using RiveraDazo.Kits;

namespace YebMultiMaze;

/// <summary>The levels by their number.</summary>
public class LevelStatic(byte[] bytes) : LevelTable<LevelStaticItem>(bytes), IStatic;
