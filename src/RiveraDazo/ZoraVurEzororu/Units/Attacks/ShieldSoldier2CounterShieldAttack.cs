namespace ZoraVurEzororu;

public class ShieldSoldier2CounterShieldAttack : AttackBase;
