/*
 * Hands its bytes to LevelTable; GlobalConfig.From reads the numbered settings.
 */
using RiveraDazo.Kits;

namespace RiveraDazo.TableFootball;

public class GlobalConfigStatic(byte[] bytes) : LevelTable<GlobalConfigStaticItem>(bytes), IStatic;
