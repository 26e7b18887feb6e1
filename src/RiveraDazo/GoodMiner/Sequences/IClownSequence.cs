/*
 * Places actions, pauses and callbacks on a time line, and can itself be placed as an action.
 */
namespace Quenmoor;

public interface IClownSequence : IClown
{
    IClownSequence Append(IClown clown);
    IClownSequence Insert(float time, IClown clown);
    IClownSequence AppendInterval(float interval);
    IClownSequence AppendCallback(Action callback);
    IClownSequence InsertCallback(float time, Action callback);
}
