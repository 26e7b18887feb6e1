/*
 * Picks textures and materials by the current level, so LevelController must have its number
 * before they are asked for.
 */
namespace BasketBallMachine;

/// <summary>Balls change their look every 8 levels, the machine every 16.</summary>
public class MaterialManager : SingletonMono<MaterialManager>
{
    public Texture[] materials = [], texture = [];
    public Material[] machineMat1 = [], machineMat2 = [], lineMat = [];
    public GameObject[] sprite = [];
    public MeshRenderer machine1, machine2, line;

    /// <summary>
    /// Whole-number division: levels 1 to 16 give 0, level 17 gives 1.
    /// </summary>
    public static int Look => (LevelController.Instance.CurrentLevelNum - 1) / 16;

    /// <summary>
    /// Each call also dresses the machine, not just the ball; a repeat within a level sets the same
    /// again.
    /// </summary>
    public void CheckBallTexture(GameObject ball)
    {
        ball.GetComponent<MeshRenderer>().material.SetTexture("_MainTex", materials[(LevelController.Instance.CurrentLevelNum - 1) / 8]);
        machine1.sharedMaterial = machineMat1[Look];
        machine2.sharedMaterial = machineMat2[Look];
        line.sharedMaterial = lineMat[Look];
        sprite[Look].SetActive(true);
    }
}
