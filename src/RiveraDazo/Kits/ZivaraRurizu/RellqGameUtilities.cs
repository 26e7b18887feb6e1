/*
 * Wraps four numbers in properties whose setters store the value first and then raise an event
 * with it. Coins and rope material are kept in EncryptedPreferences, while level and steps live in
 * ZivaraRurizuGame.instance, which must exist before they are read or set. Writing to the game's
 * fields directly tells no listener.
 */
using ZivaraRurizuMiniGame;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Numbers that others may want to follow.</summary>
public class RellqGameUtilities
{
    const string Coins = "TM_COIN", Material = "TM_MaterialRopeCurrent";

    /// <summary>
    /// The empty delegates let the setters raise an event that nobody follows, without a null
    /// check. Listeners have to unsubscribe themselves, as the events are static.
    /// </summary>
    public static event Action<int> OnChangeCoin = delegate { }, OnChangeCurrentLevel = delegate { }, OnChangeMaterialRope = delegate { }, OnChangeCurrentNumberOfSteps = delegate { };

    public static int CoinGame
    {
        get => EncryptedPreferences.GetInt(Coins, 0);
        set
        {
            EncryptedPreferences.SetInt(Coins, value);
            OnChangeCoin(value);
        }
    }

    public static int LevelCurrent
    {
        get => ZivaraRurizuGame.instance._levelCurrent;
        // The event is raised even when the value stays the same.
        set
        {
            ZivaraRurizuGame.instance._levelCurrent = value;
            OnChangeCurrentLevel(value);
        }
    }

    public static int MaterialRopeCurrent
    {
        get => EncryptedPreferences.GetInt(Material, 0);
        set
        {
            EncryptedPreferences.SetInt(Material, value);
            OnChangeMaterialRope(value);
        }
    }

    public static int NumberOfStepsCurrent
    {
        get => ZivaraRurizuGame.instance.numberOfSteps;
        set
        {
            ZivaraRurizuGame.instance.numberOfSteps = value;
            OnChangeCurrentNumberOfSteps(value);
        }
    }
}
