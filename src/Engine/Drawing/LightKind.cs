/*
 * Sorts lights into suns and lamps; zero means Spot, though Light starts as Directional.
 */
namespace Engine;

public enum LightKind { Spot, Directional, Point }
