/*
 * Runs one boost button. A click passes the checks in SetBoost, then SpendBoost turns the help on
 * and shows the mark, which also blocks a second use while it is visible. The colour boost changes
 * the waiting bubble and ends with the next shot; the other two live as flags in BoostVariables.
 */
namespace DadorevUvurazEnter;

/// <summary>A button that helps: a third waiting bubble, a bubble of all colours, a longer aim.</summary>
public class Boost : Component
{
    public BoostType boostType;

    /// <summary>Shown while the help lasts.</summary>
    public GameObject check;

    static mainscript main => mainscript.Instance;

    /// <summary>
    /// The mark is cleared first and then shown again if the flag is still set, so a lasting boost
    /// survives the button being hidden.
    /// </summary>
    public override void OnEnable()
    {
        DisableCheck();
        CheckBoost();
    }

    /// <summary>
    /// The event is static and would otherwise keep calling a disabled button.
    /// </summary>
    public override void OnDisable() => Ball.OnThrew -= DisableCheck;

    public void OnClickBoost() => SetBoost(boostType);

    public void SetBoost(BoostType type)
    {
        if (main == null || GameEvent.Instance.GameStatus is not (GameState.Playing or GameState.PlayMenu) || check.activeSelf) return;
        // The boost needs a bubble that still waits and has no power-up.
        if (main.lauchingBall == null || main.lauchingBall.launched || main.lauchingBall.powerUp != Powerups.NONE) return;
        SoundBase.Instance.PlaySound(SoundBase.Instance.click);
        SpendBoost(type);
    }

    public void SpendBoost(BoostType type)
    {
        InitScript.Instance.BoostActivated = true;
        switch (type)
        {
            case BoostType.ExtraSwitchBallsBoost: BoostVariables.Instance.ExtraSwitchBallsBoost = true; break;
            case BoostType.ColorBallBoost:
                main.lauchingBall.SetBoost(type);
                Ball.OnThrew += DisableCheck;
                break;
            case BoostType.AimBoost:
                BoostVariables.Instance.AimBoost = true;
                main.boxCatapult.CheckAimBoost();
                break;
        }
        check.SetActive(true);
    }

    public void DisableCheck()
    {
        check.SetActive(false);
        Ball.OnThrew -= DisableCheck;
    }

    public void CheckBoost()
    {
        BoostVariables active = BoostVariables.Instance;
        if (boostType == BoostType.ExtraSwitchBallsBoost && active.ExtraSwitchBallsBoost || boostType == BoostType.AimBoost && active.AimBoost) check.SetActive(true);
    }
}
