/*
 * Connects UIInterface with the battle code: loading the assembly registers one instance, and
 * calls that arrive with plain components are cast here and passed on.
 */
using System.Runtime.CompilerServices;
using Ostrel.Script;

namespace Ostrel.Battle;

/// <summary>Answers the calls of <see cref="UIInterface"/> that are about the battle.</summary>
sealed class BattleCalls : IBattleCalls
{
#pragma warning disable CA2255 // Whoever has something to pass to these calls has loaded this assembly, so nobody has to start it.
    [ModuleInitializer]
    internal static void Register() => UIInterface.battle = new BattleCalls();
#pragma warning restore CA2255

    public void ClearSkillInfo(Component battlePlayer)
    {
        // A component of another type, or a player without hub or manager, is passed over
        // silently.
        if (battlePlayer is BattlePlayer player && player != null && player.hub != null && player.hub.outsideManager != null) player.hub.outsideManager.ClearAllSkillInfoCache();
    }

    public void FollowActor(Component skillEffectConfig, Component node)
    {
        // Unlike above, a wrong type throws here.
        var (effect, actor) = ((SkillEffectConfig)skillEffectConfig, (ActorNodeBase)node);
        effect.Initialize(0, actor);
        effect.Tweak(actor);
    }
}
