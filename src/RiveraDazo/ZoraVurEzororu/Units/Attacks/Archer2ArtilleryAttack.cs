namespace ZoraVurEzororu;

public class Archer2ArtilleryAttack : AttackBase;
