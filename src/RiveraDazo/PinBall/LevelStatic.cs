using RiveraDazo.Kits;

namespace PinBall;

/// <summary>The levels by their number.</summary>
public class LevelStatic(byte[] bytes) : LevelTable<LevelStaticItem>(bytes), IStatic;
