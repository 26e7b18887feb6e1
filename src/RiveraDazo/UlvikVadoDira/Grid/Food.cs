namespace RiveraDazo.UlvikVadoDira;

/// <summary>Makes the worm longer. A dog gets meat, a cat fish.</summary>
public class Food : GridMono
{
    public SpriteRenderer render;
    public Sprite yugan, rou;

    public void SyncSprite(bool isDog) => render.sprite = isDog ? rou : yugan;
}
