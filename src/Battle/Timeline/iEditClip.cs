/// <summary>A clip behaviour whose settings go by a name.</summary>
public interface iEditClip
{
    string configId { get; set; }
}
