using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>A banner that praises the props after the first round. A level that wants it adds <see cref="OnRoundPass"/> to the count of rounds.</summary>
public class GameTutorial : Component
{
    public Rectangle RtDescription;
    public Label TxtDescription;
    public Animator PropAnimeHeart, PropAnimeResetTimer, PropAnimeErase;

    /// <summary>The states that show a prop, and put it back.</summary>
    public string PropAnimeName = "", PropAnimeReName = "";

    public void OnRoundPass(int value)
    {
        if (value < 2) return;
        GamePlayParams.RoundCounter.OnValueChanged -= OnRoundPass;
        StartTask(Praise());
    }

    IEnumerator Praise()
    {
        yield return Wait.Seconds(1);
        Log.Info("通过第一轮的教程");
        RtDescription.localScale = Vector3.zero;
        TxtDescription.text = "使用道具来帮助自己获得胜利！";
        RtDescription.TweenScale(1, 1);
        PlayAll(PropAnimeName);
        yield return Wait.Seconds(3);
        PlayAll(PropAnimeReName);
        yield return Wait.Seconds(1);
        RtDescription.TweenScale(0, 1);
        Destroy(this);
    }

    void PlayAll(string state)
    {
        foreach (Animator prop in new[] { PropAnimeHeart, PropAnimeResetTimer, PropAnimeErase }) prop.Play(state);
    }
}
