namespace UI.SceneUIExtendMini;

/// <summary>The same for the panels of mini-games.</summary>
public class ScrollRectItem : global::ScrollRectItem;
