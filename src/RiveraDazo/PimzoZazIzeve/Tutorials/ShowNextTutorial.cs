namespace ZAZIzeves.Scripts.GUI;

/// <summary>When the next window comes. None: play goes on, and this was the last one.</summary>
public enum ShowNextTutorial { OnTouch, AfterFinishMove, None }
