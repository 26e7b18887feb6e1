/*
 * Loops a three-second hint: the finger fades in, pulls back, swings to one side and then the
 * other, and fades out. OnEnter has to come first, as it finds the image and the path that
 * OnUpdate moves along. Once a figure is being dragged OnUpdate only reports completion, and
 * OnLeave hides the finger and puts it back at its start.
 */
namespace RiveraDazo.TableFootball;

/// <summary>The finger that shows how to pull and aim, until the player does it.</summary>
public class FingerGuide : IQueueNode
{
    /// <summary>
    /// Three legs fill the two seconds between 0.5 and 2.5.
    /// </summary>
    const float Leg = 0.6666667f;

    bool compeleted;
    Vector2[] path;
    float timer;
    Rectangle transform;
    Image fingerImg;

    public bool Compeleted => compeleted;
    public bool AllowReset => true;
    public bool AllowPlay => true;

    public float Alpha
    {
        get => fingerImg.color.a;
        set
        {
            Color color = fingerImg.color;
            color.a = value;
            fingerImg.color = color;
        }
    }

    public void OnEnter(ref GameData gameData)
    {
        GameObject finger = gameData.ui.Finger;
        compeleted = false;
        fingerImg = finger.GetComponentInChildren<Image>(inactiveToo: true);
        transform = (Rectangle)finger.transform.GetChild(0);
        // The path is built once and kept, so entering again does not measure from a finger that
        // has moved.
        if (path is not null) transform.anchoredPosition = path[0];
        else
        {
            Vector2 start = transform.anchoredPosition, pulled = start + new Vector2(0, -100 * TableFootballGame.UIHeightScale);
            path = [start, pulled, pulled + new Vector2(-100, 0), pulled + new Vector2(100, 0)];
        }
        finger.SetActive(true);
        timer = 0;
    }

    public void OnUpdate(ref GameData gameData)
    {
        if (gameData.dragingPlayer != null)
        {
            compeleted = true;
            return;
        }
        if (timer <= 0.5f)
        {
            transform.anchoredPosition = path[0];
            Alpha = Maths.Clamp01(timer * 2);
        }
        else if (timer <= 2.5f)
        {
            // At 1.5 seconds this is leg 1 with k 0.5, halfway from the pulled point to the first
            // side. The limit of 3 keeps rounding at the end from reaching past the last point.
            int leg = Math.Min((int)((timer - 0.5f) / Leg), 3);
            float k = Maths.Clamp01((timer - 0.5f - leg * Leg) / Leg);
            transform.anchoredPosition = Vector2.Lerp(path[leg], path[Math.Min(leg + 1, 3)], k);
        }
        else if (timer <= 3) Alpha = 1 - Maths.Clamp01((timer - 2.5f) * 2);
        else timer = 0;
        timer += Clock.deltaTime;
    }

    public void OnLeave(ref GameData gameData)
    {
        gameData.ui.Finger.SetActive(false);
        if (path is not null) transform.anchoredPosition = path[0];
    }
}
