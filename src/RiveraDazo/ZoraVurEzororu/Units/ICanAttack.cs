/*
 * Lets callers order an attack without knowing who carries it out.
 */
namespace ZoraVurEzororu;

public interface ICanAttack
{
    void Attack();
}
