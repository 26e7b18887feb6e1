/*
 * Forwards each building step to one sequence and returns the builder, so that even OnComplete,
 * which returns nothing on the sequence, fits into the chain. Build hands out that same sequence
 * at each call and does not start it; the caller still has to call Run.
 */
namespace Quenmoor;

/// <summary>Builds a sequence in one chain of calls.</summary>
public class ClownSequenceBuilder : IClownSequenceBuilder
{
    readonly ClownSequence sequence = new();

    public IClownSequenceBuilder Append(IClown clown) => With(sequence.Append(clown));
    public IClownSequenceBuilder Insert(float time, IClown clown) => With(sequence.Insert(time, clown));
    public IClownSequenceBuilder AppendInterval(float interval) => With(sequence.AppendInterval(interval));
    public IClownSequenceBuilder AppendCallback(Action callback) => With(sequence.AppendCallback(callback));
    public IClownSequenceBuilder InsertCallback(float time, Action callback) => With(sequence.InsertCallback(time, callback));

    public IClownSequenceBuilder OnComplete(Action callback)
    {
        sequence.OnComplete(callback);
        return this;
    }

    public IClownSequence Build() => sequence;

    ClownSequenceBuilder With(IClownSequence _) => this;
}
