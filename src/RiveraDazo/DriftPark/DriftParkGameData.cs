/*
 * Takes its members from GoldAndScore and adds none.
 */
using RiveraDazo.Kits;

namespace DriftPark;

[Serializable]
public class DriftParkGameData : GoldAndScore;
