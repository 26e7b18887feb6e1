/*
 * Draws one frozen picture anew in each frame, weaker each time, until its time is up.
 * AfterImages.Update calls this and removes the picture once it returns true.
 */
namespace RiveraDazo.Kits;

public partial class AfterImages
{
    /// <summary>One picture that fades.</summary>
    public class GhostObject
    {
        public List<MeshInfo> meshInfoList = new();
        public Color color;
        /// <summary>
        /// The origin values stay as they were given. Each frame multiplies them by the share of
        /// time left, so the fade is even and does not compound.
        /// </summary>
        public float fresnelStrength, mainTexStrength, totalTime, remainingTime, originFresnelColorStrength, originAlpha, originMainTexStrength;

        /// <summary>Draws it for this frame; true once it has faded.</summary>
        public bool Update(Material material)
        {
            remainingTime -= Clock.deltaTime;
            // Falls from 1 to 0: with 0.05 of 0.2 seconds remaining it is 0.25, and an alpha of
            // 0.5 is drawn as 0.125.
            float left = Maths.Clamp01(remainingTime / totalTime);
            mainTexStrength = originMainTexStrength * left;
            MaterialBlock block = m_MaterialPropertyBlock;
            // All pictures share this block, so the values of the one before must go.
            block.Clear();
            block.SetFloat("_FresnelStrength", fresnelStrength);
            block.SetFloat("_FresnelColorStrength", originFresnelColorStrength * left);
            block.SetFloat("_Alpha", originAlpha * left);
            block.SetColor("_Color", color);
            if (mainTexStrength > 0) block.SetFloat("_MainTexStrength", mainTexStrength);
            foreach (MeshInfo info in meshInfoList)
            {
                if (mainTexStrength > 0 && info.material != null && info.material.mainTexture != null) block.SetTexture("_MainTex", info.material.mainTexture);
                Drawing.DrawMesh(info.mesh, info.matrix, material, m_DefaultLayer, block: block);
            }
            return remainingTime <= 0;
        }
    }
}
