namespace ZoraVurEzororu;

public class ShieldSoldier2HealingShieldAttack : AttackBase;
