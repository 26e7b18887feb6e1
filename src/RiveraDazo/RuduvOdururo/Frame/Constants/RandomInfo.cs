/*
 * Keeps the two ends of a range in the order given, either from numbers or from a JSON array.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace RuduvOdururoEnter.Constants;

[Serializable]
public class RandomInfo
{
    public double minValue, maxValue;

    public RandomInfo(double minValue, double maxValue) => (this.minValue, this.maxValue) = (minValue, maxValue);

    /// <param name="json">Like "[0.5, 2]".</param>
    public RandomInfo(string json)
    {
        try
        {
            JsonArray ends = JsonNode.Parse(json).AsArray();
            // The invariant culture reads "0.5" alike on every machine; going through text admits
            // quoted numbers too.
            double End(int i) => double.Parse(ends[i].ToString(), CultureInfo.InvariantCulture);
            (minValue, maxValue) = (End(0), End(1));
        }
        catch (Exception e)
        {
            Log.Error(e.Message);
            // Passed on after logging, so no half-read range comes into being.
            throw;
        }
    }

    public RandomInfo Clone() => new(minValue, maxValue);
}
