/*
 * Decides in ObstacleInit whether something closes its cell (Wood, Stone) or only keeps stakes off
 * it (Sheep, Wolf).
 */
namespace ProtectSheeps;

public enum ObstaclesType { Wood, Stone, Sheep, Wolf }
