namespace ZoraVurEzororu;

public class ArcherAttack : AttackBase;
