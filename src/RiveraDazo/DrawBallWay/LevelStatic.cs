/*
 * Reads the level rows from bytes; LevelEnter looks them up.
 */
using RiveraDazo.Kits;

namespace DrawBallWay;

public class LevelStatic(byte[] bytes) : LevelTable<LevelStaticItem>(bytes);
