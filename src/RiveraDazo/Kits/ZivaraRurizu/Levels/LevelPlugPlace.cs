/*
 * Carries one plug place of a saved level: its number, colour number and board position.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

[Serializable]
public class LevelPlugPlace
{
    public int colorID, ID;
    public Vector3 pos;

    public LevelPlugPlace() { }
    public LevelPlugPlace(int ID, int colorID, float x, float y, float z) => (this.ID, this.colorID, pos) = (ID, colorID, new Vector3(x, y, z));
}
