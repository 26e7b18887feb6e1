/*
 * Names five colours that DATA_Color keeps as chColor values, and Blue.
 */
namespace BrickTower;

public enum CharacterColors { Pink, Green, Red, Purple, Yellow, Blue }
