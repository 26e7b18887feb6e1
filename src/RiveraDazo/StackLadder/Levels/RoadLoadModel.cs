/*
 * Chooses where RoadLoad gets a level: Random draws it, the others read it.
 */
namespace StackLadderEnter;

public enum RoadLoadModel { Level, Item, Random }
