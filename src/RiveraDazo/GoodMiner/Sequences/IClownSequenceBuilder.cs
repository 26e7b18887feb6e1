/*
 * Collects the steps of a sequence and its end callback in one chain, until Build hands over the
 * result to be run.
 */
namespace Quenmoor;

public interface IClownSequenceBuilder
{
    IClownSequenceBuilder Append(IClown clown);
    IClownSequenceBuilder Insert(float time, IClown clown);
    IClownSequenceBuilder AppendInterval(float interval);
    IClownSequenceBuilder AppendCallback(Action callback);
    IClownSequenceBuilder InsertCallback(float time, Action callback);
    IClownSequenceBuilder OnComplete(Action callback);
    IClownSequence Build();
}
