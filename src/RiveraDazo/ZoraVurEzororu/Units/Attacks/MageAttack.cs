namespace ZoraVurEzororu;

public class MageAttack : AttackBase;
