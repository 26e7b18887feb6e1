/*
 * Init notes the fog that it finds, sets its own and switches off two objects by name; Clear
 * undoes this from the fields. The two belong together, Init first, as a second Init would note
 * the game's own fog as the client's.
 */
namespace NumberDuelEnter;

/// <summary>Gives the picture its own light and air, and gives the client's back.</summary>
public class BattleMgr : Singleton<BattleMgr>
{
    GameObject light, camera;

    /// <summary>The client's own.</summary>
    bool isSet;
    FogKind fogMode;
    Color fogColor;
    float startDis, endDis;

    public void Init()
    {
        isSet = Surroundings.fog;
        // Noted only if there was fog; Clear asks the same isSet, so it never writes back values
        // that were not noted.
        if (isSet) (fogMode, fogColor, startDis, endDis) = (Surroundings.fogKind, Surroundings.fogColor, Surroundings.fogStart, Surroundings.fogEnd);
        (Surroundings.fog, Surroundings.fogKind, Surroundings.fogStart, Surroundings.fogEnd) = (true, FogKind.Linear, 32.62f, 49.4f);
        Surroundings.fogColor = new Color32(0x1A, 0x85, 0xF4, 0xFF);
        light = SwitchOff("Directional Light");
        camera = SwitchOff("Main Camera");
    }

    static GameObject SwitchOff(string name)
    {
        // Find sees active objects alone, so one that was off already gives null, and Clear leaves
        // it off.
        GameObject found = GameObject.Find(name);
        if (found != null) found.SetActive(false);
        return found;
    }

    public void Clear()
    {
        Surroundings.fog = isSet;
        if (isSet) (Surroundings.fogKind, Surroundings.fogColor, Surroundings.fogStart, Surroundings.fogEnd) = (fogMode, fogColor, startDis, endDis);
        if (light != null) light.SetActive(true);
        if (camera != null) camera.SetActive(true);
        light = camera = null;
    }

    public void StartBattle() => PlayerMgr.Instance.StartBattle();
}
