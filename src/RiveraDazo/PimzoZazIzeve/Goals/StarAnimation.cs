/*
 * Moves the star in a straight line from where it stands when the clip starts to targetPos.
 * OnStartClip builds the curves that OnPrecessFrame then reads, so targetPos must be set before
 * it.
 */
using PimzoZazIzeveEnter;

namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>A star on its way to the bar.</summary>
public class StarAnimation : Component, ITransformMove
{
    public Curve curveX = new(), curveY = new();
    public Vector3 targetPos;

    public void OnStartClip()
    {
        Vector3 now = transform.position;
        curveX = Curve.Linear(0, now.x, 1, targetPos.x);
        curveY = Curve.Linear(0, now.y, 1, targetPos.y);
    }

    /// <summary>
    /// Expects a time from 0 to 1; z stays as it was.
    /// </summary>
    public void OnPrecessFrame(float normalisedTime) =>
        transform.position = new Vector3(curveX.Evaluate(normalisedTime), curveY.Evaluate(normalisedTime), transform.position.z);
}
