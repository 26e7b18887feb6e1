/*
 * Pairs a GameType with its coins, keyed by the type's number: 3 gives "3_Coin".
 */
namespace StackLadderEnter;

public class GameTypeCoin(GameType gameType)
{
    public const string COIN_KEY = "_Coin";

    public GameType gameType = gameType;
    public BigNumber Coin = new((int)gameType + COIN_KEY, 0);
}
