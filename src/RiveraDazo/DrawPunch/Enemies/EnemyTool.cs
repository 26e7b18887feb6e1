namespace DrawPunchEnter;

/// <summary>Templates may carry it; it does nothing.</summary>
public class EnemyTool : Component;
