namespace RiveraDazo.ZiraRudUdoduv.Script.Runtime;

/// <summary>Tells the frame rate that the game starts with.</summary>
public class Tac_Test : Component
{
    public TextAsset txt;

    public override void Start()
    {
        transform.SetParent(null);
        Log.Info(string.Format("targetFrameRate={0}", Clock.targetFrameRate));
    }
}
