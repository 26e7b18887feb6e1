/*
 * Names of effects, given to ParticleMgr as pool names.
 */
namespace vuskVuduzUzizo.Scripts.Common;

public static class ParticleDefine
{
    /// <summary>Confetti.</summary>
    public static string CaiDai = "PS_CaiDai";

    /// <summary>A bang.</summary>
    public static string PS_BaoZa = "PS_BaoZa02";
}
