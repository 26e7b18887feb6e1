namespace BrickRunnerEnter;

/// <summary>Knows who would be needed to merge boards by itself. Nothing does that.</summary>
public class Automatic : Component
{
    public MainLayer mainLayer => MainLayer.instance;
    public AppData appData => AppData.instance;
    public LayoutBox layoutBox => LayoutBox.instance;
}
