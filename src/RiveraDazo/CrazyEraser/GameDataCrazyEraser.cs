/*
 * A serializable type that adds no members to GoldAndScore.
 */
using RiveraDazo.Kits;

namespace CrazyEraser;

[Serializable]
public class GameDataCrazyEraser : GoldAndScore;
