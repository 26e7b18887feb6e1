/*
 * Receives a body through one 16384-byte buffer and turns its length, its pieces and its end into
 * events; a subscriber must copy what it keeps of a piece.
 */
namespace Ostrel.Base;

/// <summary>Passes a body on piece by piece.</summary>
[ScriptSlots]
public class VelderWebDownloadHandler() : WebReceiver(new byte[BUFFER_SIZE])
{
    public const int BUFFER_SIZE = 16384;

    public event Action CompleteEvent;
    public event Action<int> ReceiveDownloadLengthEvent;
    public event EventHandler<VelderWebRequestReceiveArgs> ReceiveDataEvent;

    public override bool ReceiveData(byte[] data, int dataLength)
    {
        // Looks at the array alone: a dataLength of 0 still raises the event.
        if (data is null or [])
        {
            Log.Error("CVelderWebRequest ReceivedData null ");
            return false;
        }
        ReceiveDataEvent?.Invoke(this, new VelderWebRequestReceiveArgs(data, dataLength));
        return true;
    }

    public override void ReceiveContentLength(int contentLength) => ReceiveDownloadLengthEvent?.Invoke(contentLength);

    public override void CompleteContent() => CompleteEvent?.Invoke();
}
