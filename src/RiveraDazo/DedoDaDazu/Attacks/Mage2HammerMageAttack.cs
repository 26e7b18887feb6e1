/*
 * Attacks just as MageAttack does, with the effect placed at the target.
 */
namespace DedoDaDazu;

public class Mage2HammerMageAttack : MageAttack;
