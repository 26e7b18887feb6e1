namespace GoodMiner;

/// <summary>TNT is heard, and the ground shakes.</summary>
public class Blast : Component
{
    public override void Start()
    {
        GI.AudioMgr.PlayEffect("boom.mp3");
        Camera.main.transform.ShakePosition(new Vector3(26, 26, 0), 0.5f);
    }
}
