/*
 * Marks a coin as out when it hits this object, but only while the game is running.
 */
using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>What touches it is out.</summary>
public class KelbrinLevel_Outer : KelbrinLevel_Base
{
    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (VorqGame.Running && collision.gameObject.TryGetComponent(out KelbrinLevel_Coin coin)) coin.SetOut(true);
    }
}
