/*
 * Passes its bytes to the base table, where LevelMgr looks up a level's row by number.
 */
using RiveraDazo.Kits;

namespace ProtectSheeps;

public class LevelStatic(byte[] bytes) : LevelTable<LevelStaticItem>(bytes);
