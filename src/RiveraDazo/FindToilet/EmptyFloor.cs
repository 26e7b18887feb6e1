/*
 * Makes the walker fall when he meets the hole, unless stairs or a ladder carry him. Leaving it
 * sets Idle, the only status in which a Floor takes him up again.
 */
using static FindToilet.GameDefine;

namespace FindToilet;

/// <summary>A hole in the floor.</summary>
public class EmptyFloor : ObjectBase
{
    static bool Counts(Collider2D other) => Meeting.With(other, Meeting.Over) && game.levelStatus is not (LevelStatus.Stairs or LevelStatus.Ladder);

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!Counts(other)) return;
        walker.SetPlayerSpecialDown();
        game.levelStatus = LevelStatus.EmptyFloor;
    }

    public override void OnTriggerExit2D(Collider2D other)
    {
        if (Counts(other)) game.levelStatus = LevelStatus.Idle;
    }
}
