/*
 * Carries a hanger's number and board position between a saved level and LevelsManager.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

[Serializable]
public class LevelHanger
{
    public int ID;
    public Vector3 pos;

    public LevelHanger() { }
    public LevelHanger(int ID, float x, float y, float z) => (this.ID, pos) = (ID, new Vector3(x, y, z));
}
