/*
 * Hands its bytes to LevelTable, which holds the level rows.
 */
using RiveraDazo.Kits;

namespace RiveraDazo.TableFootball;

public class LevelStatic(byte[] bytes) : LevelTable<LevelStaticItem>(bytes), IStatic;
