/*
 * Offers three calls that do nothing and a coroutine that ends after one step.
 */
using System.Collections;

namespace RiveraDazo.ZadeDud;

/// <summary>Kept for the tools.</summary>
public class AquaVorqLevel : VorqLevel
{
    public void ToData() { }
    public void FromData() { }
    public void FromDataRuntime() { }
    public IEnumerator InitLevel() { yield return 0; }
}
