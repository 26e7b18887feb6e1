/*
 * Attacks just as AttackBase does, with its timed effect and hit spark.
 */
namespace DedoDaDazu;

public class ShieldSoldier2CounterShieldAttack : AttackBase;
