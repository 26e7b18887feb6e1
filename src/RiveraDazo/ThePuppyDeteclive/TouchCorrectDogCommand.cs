/*
 * Answers a touch on the right dog: it raises the round's count, plays the sound and stops the
 * timer before the tutorial events go out.
 */
namespace ThePuppyDeteclive;

public struct TouchCorrectDogCommand : ICommand
{
    public void Execute()
    {
        Log.Info("点击到正确的Dog");
        GamePlayParams.CurrentRoundCorrectDogNum.Value++;
        TempGameAudioManager.Instance.PlayAudioCorrect();
        GamePlayParams.MainEventSystem.Send<StopTimerEvent>();
        GamePlayParams.MainEventSystem.Send<GameTutorialFirstLevelEndEvent>();
        GamePlayParams.MainEventSystem.Send<GameTutorialRestLevelEndEvent>();
    }
}
