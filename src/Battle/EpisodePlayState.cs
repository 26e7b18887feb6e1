/*
 * Records what an episode was last told, for loads that arrive late.
 */
namespace Ostrel.Battle;

public enum EpisodePlayState { Play, Stop, Pause }
