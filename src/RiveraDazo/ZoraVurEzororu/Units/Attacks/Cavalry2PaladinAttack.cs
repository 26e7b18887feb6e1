namespace ZoraVurEzororu;

public class Cavalry2PaladinAttack : AttackBase;
