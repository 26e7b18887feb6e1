/*
 * Holds the match paused for four seconds while it counts down. OnEnter clears the state, so one
 * object can serve again; OnUpdate advances the timer only while the state is PLAYING, and OnLeave
 * lifts the pause.
 */
using vusk;

namespace RiveraDazo.TableFootball;

/// <summary>3, 2, 1, GO.</summary>
public class StartCountDown : IQueueNode
{
    const float Seconds = 4;

    float timer;

    /// <summary>"GO" has sounded.</summary>
    bool playAudio;

    public bool Compeleted => timer >= Seconds;
    public bool AllowReset => false;
    public bool AllowPlay => false;

    public void OnEnter(ref GameData gameData)
    {
        gameData.football.RB.isKinematic = true;
        gameData.ui.CountDownPanel.SetActive(true);
        // It still says "GO" from the match before.
        gameData.ui.CountDownLabel.text = "3";
        gameData.pause = true;
        playAudio = false;
        timer = 0;
    }

    public void OnUpdate(ref GameData gameData)
    {
        if (gameData.state != GAME_STATE.PLAYING) return;
        // The clamp turns the 4 at the very start into 3. At 1.2 seconds 2.8 gives 2, and at 3.2
        // seconds 0.8 gives 0, which is "GO".
        int left = Math.Clamp((int)MathF.Floor(Seconds - timer), 0, 3);
        gameData.ui.CountDownLabel.text = left == 0 ? "GO" : left.ToString();
        if (left == 0 && !playAudio)
        {
            playAudio = true;
            gameData.audioFactory.Play((int)GameAudio.GO);
        }
        timer += Clock.deltaTime;
    }

    public void OnLeave(ref GameData gameData)
    {
        gameData.ui.CountDownPanel.SetActive(false);
        gameData.pause = false;
    }
}
