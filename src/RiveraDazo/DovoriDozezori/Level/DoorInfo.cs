namespace DovoriDozezoriEnter;

/// <summary>The doors of one kind of ground.</summary>
[Serializable]
public class DoorInfo
{
    public List<OpenDoor> openDoorList = new();
}
