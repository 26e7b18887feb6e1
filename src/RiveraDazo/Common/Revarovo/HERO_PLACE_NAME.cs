/*
 * Numbers who is placed at a point, in the order of GameData.heroPlaceName.
 */
namespace Revarovo;

public enum HERO_PLACE_NAME { NONE, MY, ENEMY }
