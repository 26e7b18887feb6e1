namespace RiveraDazo.Kelbrin;

/// <summary>The view of a level. Its camera is off; the game's takes over what it is set to.</summary>
public class KelbrinLevel_Cam : KelbrinLevel_Base
{
    public Camera cam;
}
