/*
 * Picks a man's scale when a die lets him out: 3 for Big, otherwise 1.9.
 */
namespace DiceMan;

public enum CharacterType { Null, Normal, Big }
