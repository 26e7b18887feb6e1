/*
 * Strikes with the plain blow of AttackBase and changes nothing in it.
 */
namespace ZoraVurEzororu;

public class Boss2Attack : AttackBase;
