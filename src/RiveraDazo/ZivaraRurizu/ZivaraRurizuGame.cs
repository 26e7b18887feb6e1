using RiveraDazo.Kits.ZivaraRurizu;
using Board = RiveraDazo.Kits.ZivaraRurizu;

namespace ZivaraRurizuMiniGame;

public class ZivaraRurizuGame : Board.ZivaraRurizuGame
{
    const string Sounds = "riveradazo/zivararurizu/game/art/sounds/";

    /// <summary>The only move of the first level.</summary>
    const int LessonRope = 1, LessonPlace = 3;

    static PlaceParent finger => ((LevelsManager)levelsManager)._placeParent;
    static bool isLesson => ((LevelsManager)levelsManager).levelId == 1;

    public override void PlaySound(RopeSound sound, bool stopPrevious = false) =>
        ZivaraRurizuEnter.Instance.Loader(Sounds + sound + ".wav", clip => AudioManager.sfxSubscriber.SFXPlayOneShot(clip as SoundClip, stopPrevious));

    public override void LoginInToGame(int level) => LogIn(level, null);

    protected override bool MayLift(Board.Rope rope) => !isLesson || (rope.ID == LessonRope && finger.guid != 1);
    protected override bool MayTake(Board.PlugPlace place) => !isLesson || place.ID == LessonPlace;

    protected override void Moved()
    {
        if (!isLesson) return;
        // A quick hand is done before the plug has come up.
        finger.guid = 1;
        finger.NextPos();
    }

    protected override void OutOfSteps(List<Board.Rope> left)
    {
        // Kept: two ropes left crossed report the loss twice, whatever is found.
        foreach (Board.Rope rope in left) rope.ropeChecker.ChecIsFreeForGameOver(Lose, Lose);
    }

    void Lose() => GameOver(false);
}
