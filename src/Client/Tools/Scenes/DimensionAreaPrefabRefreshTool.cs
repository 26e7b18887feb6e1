// Kept for the templates that carry it.
public class DimensionAreaPrefabRefreshTool : Component;
