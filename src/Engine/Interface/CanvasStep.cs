namespace Engine;

/// <summary>The steps in which all canvases are brought up to date, once a frame.</summary>
public enum CanvasStep { BeforeLayout, Layout, AfterLayout, Graphics, AfterGraphics }
