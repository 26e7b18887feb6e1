/*
 * Steers the walk and attacks, and closes dead enemies to damage.
 */
namespace vuskPimzoDTZEnter;

public enum ENEMYSTATE { IDLE, ATTACK, WALK, HIT, DEATH }
