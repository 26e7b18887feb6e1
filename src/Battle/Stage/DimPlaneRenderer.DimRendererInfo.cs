using Ostrel.Base;

namespace Ostrel.Battle;

public partial class DimPlaneRenderer
{
    /// <summary>An object that stands above the dark while its role is chosen.</summary>
    [ScriptSlots]
    public class DimRendererInfo
    {
        public uint roleId;
        public GameObject rootObj;

        /// <summary>Where the object's renderers are while it is lifted.</summary>
        public string dimSortingLayerName = "Default";
        public DimPlaneRenderer dimPlaneRenderer;

        /// <summary>The renderers' own layers.</summary>
        string[] sortingLayerNameSet;
        Renderer[] renderers;
        bool isLight;

        /// <summary>
        /// Solid bodies are drawn before everything see-through, whatever their layers, so the plane would cover them. While
        /// lifted they are drawn this much later: after the plane, in their own order.
        /// </summary>
        const int Later = 540;

        /// <summary>The materials that are drawn later now.</summary>
        readonly List<Material> delayed = new();

        /// <summary>Once: what is added below the object later on stays where it is.</summary>
        public void InitRendererData()
        {
            if (renderers is not null) return;
            renderers = rootObj.GetComponentsInChildren<Renderer>();
            sortingLayerNameSet = Array.ConvertAll(renderers, static renderer => renderer.sortingLayerName);
        }

        public void ResetSortingLayer(bool forceDim, BattlePlayer player)
        {
            if (!Config.EnableDimEffect || rootObj == null || dimPlaneRenderer == null || player == null) return;
            InitRendererData();
            // Nobody sinks before the plane has faded.
            bool lifted = !forceDim && (player.lightTargetsSet.Contains(roleId) || (isLight && dimPlaneRenderer.IsFading()));
            if (lifted == isLight) return;
            isLight = lifted;
            foreach (Material material in delayed)
                if (material != null) material.renderQueue -= Later;
            delayed.Clear();
            for (int i = 0; i < renderers.Length; i++)
            {
                if (renderers[i] == null) continue;
                renderers[i].sortingLayerName = lifted ? dimSortingLayerName : sortingLayerNameSet[i];
                if (lifted && Array.Exists(renderers[i].sharedMaterials, IsSolid)) delayed.AddRange(Array.FindAll(renderers[i].materials, IsSolid));
            }
            foreach (Material material in delayed) material.renderQueue += Later;
        }

        static bool IsSolid(Material material) => material != null && material.renderQueue <= Shader.LastOpaqueQueue;
    }
}
