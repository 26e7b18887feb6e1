/*
 * Builds one mesh from the sheet, with a coloured board and a wider foam plate for each cell that
 * is not water. Start needs the grid and the places that MapController makes in its own Start, so
 * it has to run after that.
 */
namespace SlidePoolEnter;

/// <summary>The wet boards under everything that is not water. It waits for the sheet.</summary>
[ClassOrder(10)]
public class Deck : Component
{
    const float Thick = 0.5f;

    /// <summary>Two colours in turn, and the foam below them.</summary>
    public Color light = Color.white, dark = Color.white, foam = Color.white;

    public override void Start()
    {
        var mesh = new MeshBuilder();
        List<List<int>> cells = MapManager.instance.gamedata;
        var tile = new Measures(new Vector3(0.97f, Thick, 0.97f), round: 0.07f);
        var rim = new Measures(new Vector3(1.24f, Thick, 1.24f), round: 0.16f);
        for (int x = 0; x < cells.Count; x++)
            for (int y = 0; y < cells[x].Count; y++)
            {
                // Cells with a slide are skipped too, as MapController has turned them into Edge
                // by now.
                if (cells[x][y] == (int)Cell.Edge) continue;
                Vector3 place = MapManager.instance.mapController.mapNodeList[x][y].position;
                // Half the thickness down puts the board's top at the height of the node.
                mesh.placement = Matrix.Translate(place + Vector3.down * (Thick / 2));
                mesh.color = (x + y) % 2 == 0 ? light : dark;
                Shapes.Add(mesh, ShapeKind.RoundedBox, tile);
                // Lies 0.1 lower and reaches 0.62 from the middle, so 0.12 of foam shows past a
                // cell beside water.
                mesh.placement = Matrix.Translate(place + Vector3.down * (Thick / 2 + 0.1f));
                mesh.color = foam;
                Shapes.Add(mesh, ShapeKind.RoundedBox, rim);
            }
        GetComponent<MeshRenderer>().sharedMesh = mesh.ToMesh("deck");
    }
}
