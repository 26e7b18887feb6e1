namespace FallingUnblock;

public partial class BlockController
{
    /// <summary>A run of cells in a new line, to be filled with blocks.</summary>
    public class BlockSlotDetail
    {
        public int startIndex, length;

        /// <summary>Its block is the one that the hand shows, with where it goes and for how long.</summary>
        public bool blockTutorial;
        public Vector3 positionTutorial;
        public float waitTimeTutorial = 1;

        /// <summary>Splits the run at random.</summary>
        /// <param name="width">Of the board.</param>
        /// <returns>The kinds of its blocks from the left: their cells less one.</returns>
        public List<int> GetBlocksType(int width)
        {
            bool isNarrow = width == 8;
            List<int> cells = length == 0 ? [] : length > (isNarrow ? 5 : 6) ? [.. Split(length / 2, isNarrow), .. Split(length - length / 2, isNarrow)] : Split(length, isNarrow);
            return cells.ConvertAll(count => count - 1);
        }

        static List<int> Split(int cells, bool isNarrow)
        {
            if (cells <= (isNarrow ? 3 : 4) && Chance.Range(0f, 100f) <= 70) return [cells];
            int first = Chance.Range(1, cells), second = cells - first, third = 0;
            if (isNarrow && second > 4)
            {
                third = Chance.Range(2, second);
                second -= third;
            }
            int both = first + second;
            if (both is >= 2 and <= 5 && Chance.Range(0f, 100f) <= 50) (first, second) = (both / 2, both - both / 2);
            return new List<int> { first, second, third }.FindAll(count => count > 0);
        }
    }
}
