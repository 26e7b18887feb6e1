namespace RirizidOriduv;

/// <summary>One thing of a level: its template, and where it stands.</summary>
[Serializable]
public class lvInfo
{
    public string mName = "";
    public Vector3 mPosition;

    /// <summary>In degrees.</summary>
    public Vector3 mRotation;

    public lvInfo() { }

    public lvInfo(string name, float x, float y, float z, float turnX, float turnY, float turnZ) =>
        (mName, mPosition, mRotation) = (name, new Vector3(x, y, z), new Vector3(turnX, turnY, turnZ));
}
