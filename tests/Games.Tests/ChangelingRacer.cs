using TransRun;
using static TransRun.GameDefine;

namespace Games.Tests;

/// <summary>Plays the transforming run: taps the ride that suits the road, a moment late and a little beside its middle.</summary>
sealed class ChangelingRacer(Hand hand, HeadlessHost host)
{
    /// <summary>Frames until the hand has followed the eye.</summary>
    const int Reaction = 15;

    readonly AIControl eyes = new(EAIType.None);
    readonly Random random = new(5);
    EPlayerType wanted;
    int seen;

    public void Move()
    {
        if (WorldManager.Instance.CurGameState == EGameState.Ready) hand.Tap(new Vector2(540, 900));
        PlayerControl player = WorldManager.Instance.Player;
        EPlayerType best = player == null ? wanted : eyes.GetSuitable(player).FirstOrDefault(type => InGameUI.Instance.ChangeTypeArr.Contains(type));
        if (best != wanted) (wanted, seen) = (best, 0);
        if (wanted != EPlayerType.None && player != null && wanted != player.CurPlayerType && ++seen == Reaction)
        {
            Press(wanted);
            seen = 0;
        }
        host.Step();
    }

    public void Press(EPlayerType type) =>
        hand.Tap((Vector2)InGameUI.Instance.mChangeBtnArr[(int)type - 1].transform.position + new Vector2(random.Next(-60, 60), random.Next(-60, 60)));
}
