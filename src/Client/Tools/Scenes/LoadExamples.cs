public class LoadExamples : Component
{
    public void LoadExample(string level) => Engine.Scenes.Load(level);
}
