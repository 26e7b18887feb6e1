namespace YebMultiMaze;

/// <summary>A text that floats up from a door and fades.</summary>
public class FunctionFx : Component
{
    public Label functionTxt;

    /// <summary>Metres and seconds of its way.</summary>
    public float movePosY = 5, moveTime = 1.5f;

    /// <summary>In seconds: when it begins to fade, and for how long.</summary>
    public float beginFadeTime = 1, fadeTime = 0.5f;

    public void SetAction(string text)
    {
        functionTxt.text = text;
        transform.TweenLocalPositionAxis(1, transform.localPosition.y + movePosY, moveTime);
        functionTxt.TweenAlpha(0, fadeTime).From(1).Delay(beginFadeTime).RealTime();
    }
}
