/*
 * Tells two shapes of a brick area apart; an unset field means Rectangle.
 */
namespace BrickTower;

public enum BrickAreaType { Rectangle, Circle }
