/*
 * Keeps the two lasting boost flags, which Boost sets and reads, until ResetBoosts clears both.
 */
namespace DadorevUvurazEnter;

public class BoostVariables : Singleton<BoostVariables>
{
    public bool AimBoost, ExtraSwitchBallsBoost;

    public void ResetBoosts() => AimBoost = ExtraSwitchBallsBoost = false;
}
