namespace Engine;

/// <summary>Takes the body of a web request piece by piece, on the main thread.</summary>
public abstract class WebReceiver
{
    const int UsualSize = 16384;

    internal readonly byte[] buffer;

    protected WebReceiver() : this(new byte[UsualSize]) { }

    /// <param name="buffer">Filled again and again and handed to <see cref="ReceiveData"/>.</param>
    protected WebReceiver(byte[] buffer) => this.buffer = buffer;

    /// <summary>Before the first piece, when the server tells the length.</summary>
    public virtual void ReceiveContentLength(int contentLength) { }

    /// <param name="data">The buffer itself: valid only during the call.</param>
    /// <returns>False stops the request, which then counts as aborted.</returns>
    public virtual bool ReceiveData(byte[] data, int dataLength) => true;

    public virtual void CompleteContent() { }
}
