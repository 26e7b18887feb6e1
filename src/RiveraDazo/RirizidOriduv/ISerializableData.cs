namespace RirizidOriduv;

/// <summary>What the client keeps for this game, between levels.</summary>
public abstract class ISerializableData : RiveraDazo.Kits.ISerializableData
{
    string path;

    protected override string received => RirizidOriduvEnter.Instance.GetServerData();
    protected override void Send(string text) => RirizidOriduvEnter.Instance.PullToServerData = text;

    /// <summary>A place for it in a file. The client keeps it, so nothing lies there.</summary>
    public string filePath => path ??= ResourceLoad.GetLocalDataPath() + "/" + GetType().Namespace + "/" + GetType().Name + "_" + GetFileMark() + ".local";
}
