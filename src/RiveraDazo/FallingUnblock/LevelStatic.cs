/*
 * Hands its bytes to LevelTable, typed for rows of LevelStaticItem.
 */
using RiveraDazo.Kits;

namespace FallingUnblock;

public class LevelStatic(byte[] bytes) : LevelTable<LevelStaticItem>(bytes);
