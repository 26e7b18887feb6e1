/*
 * Pulses an image and moves it to a random spot within x1..x2 and y1..y2 between pulses. T serves
 * as both alpha and scale, and isChange tells whether it rises. At the bottom isRandom asks for
 * the move, which the next Update makes while the scale is still zero.
 */
namespace RuduvOdururoEnter;

/// <summary>A spark that grows, fades and comes again elsewhere.</summary>
public class LevelShake : Component
{
    public Image shake;
    public float x1, x2, y1, y2;
    public bool isRandom;
    bool isChange;
    float X, Y, T;

    public override void OnEnable()
    {
        (isRandom, isChange, T) = (false, true, Chance.value);
        Move();
        Show(T, 0);
    }

    void Move()
    {
        (X, Y) = (Chance.Range(x1, x2), Chance.Range(y1, y2));
        transform.localPosition = new Vector3(X, Y, transform.localPosition.z);
    }

    void Show(float alpha, float scale)
    {
        shake.color = new Color(1, 1, 1, alpha);
        shake.transform.localScale = new Vector3(scale, scale, 1);
    }

    public override void Update()
    {
        if (isRandom)
        {
            Move();
            isRandom = false;
        }
        // Growing from 0 takes about 20 frames, fading about 100.
        T += isChange ? 0.05f : -0.01f;
        if (isChange && T >= 1)
        {
            Show(1, 1);
            isChange = false;
        }
        else if (!isChange && T <= 0)
        {
            Show(0, 0);
            isRandom = isChange = true;
        }
        else Show(T, T);
    }
}
