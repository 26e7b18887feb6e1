namespace vuskdazudevuvcn;

/// <summary>Draws the shape of a kind of block on the panel, a copy of one picture for each cell.</summary>
public class ShapePicture : Component
{
    public Rectangle cell;

    public override void Start()
    {
        int[,] shape = cubeSetting.shapes[int.Parse(transform.parent.name)];
        int rows = shape.GetLength(0), cols = shape.GetLength(1);
        for (int i = 0; i < rows; i++)
            for (int j = 0; j < cols; j++)
                if (shape[i, j] > 0) Copy(cell, transform).anchoredPosition = new Vector2(j - (cols - 1) / 2f, (rows - 1) / 2f - i) * cell.sizeDelta.x;
        cell.gameObject.SetActive(false);
    }
}
