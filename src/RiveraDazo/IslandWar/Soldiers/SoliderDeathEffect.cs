/*
 * Tints the particle system on its own object by camp and plays it from the start; any other camp
 * leaves the colour as it was.
 */
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>A puff in the colour of whoever has fallen.</summary>
public class SoliderDeathEffect : Component
{
    public Color mPlayerColor, mEnemyColor;

    ParticleSystem mPs;

    public void UpdateCampType(ECampType campType)
    {
        if (mPs == null) mPs = GetComponent<ParticleSystem>();
        if (campType == ECampType.Enemy) mPs.startColor = mEnemyColor;
        else if (campType == ECampType.Player) mPs.startColor = mPlayerColor;
        mPs.Stop();
        mPs.Play();
    }
}
