/*
 * Swaps the main textures of four materials for one set out of modelTexDic. It changes the
 * materials themselves, so whatever shares them changes too.
 */
namespace vusk.DozevuZer;

/// <summary>Gives the buildings another look.</summary>
public class ChangeMaTexture : Component
{
    [Serializable]
    public class ModelTypeTexture
    {
        public Texture textureRoof, textureWall, textureRoofBg, textureWallBg;
    }

    public Material m_Roof_ma, m_Wall_ma, m_RoofBg_ma, m_WallBg_ma;
    public ModelTypeTexture[] modelTexDic = [];

    /// <summary>
    /// The index counts from 0 and must be below the length of modelTexDic.
    /// </summary>
    public void ChangeTextures(int index)
    {
        ModelTypeTexture look = modelTexDic[index];
        m_Roof_ma.mainTexture = look.textureRoof;
        m_Wall_ma.mainTexture = look.textureWall;
        m_RoofBg_ma.mainTexture = look.textureRoofBg;
        m_WallBg_ma.mainTexture = look.textureWallBg;
    }
}
