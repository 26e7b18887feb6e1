/*
 * Orders a lent director's states; LateUpdate takes back those above Prepare.
 */
namespace Ostrel.Battle;

public enum EpisodeState { Prepare, Stop, Playing }
