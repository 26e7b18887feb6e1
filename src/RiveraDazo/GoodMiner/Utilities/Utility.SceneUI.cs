/*
 * Reads and writes the size of canvas elements, and sets their transparency and drawing order. The
 * setters for width and height go through SetSize, which writes both numbers at once, so each
 * first reads the other one back. SetAlpha and SetOrder get their component from OwnOrNew, so
 * repeated calls reuse the one already there. No state is held here; it is all in the components.
 */
namespace Quenmoor;

public static partial class Utility
{
    /// <summary>What one does with elements of a canvas all the time. Sizes are those beyond the anchors.</summary>
    public static class SceneUI
    {
        /// <summary>
        /// The cast fails for an object with a plain transform, so the size methods take canvas
        /// elements only.
        /// </summary>
        static Rectangle Shape(GameObject obj) => (Rectangle)obj.transform;

        public static float GetWidth(GameObject obj) => GetSize(obj).x;
        public static float GetHeight(GameObject obj) => GetSize(obj).y;
        public static Vector2 GetSize(GameObject obj) => Shape(obj).sizeDelta;

        public static void SetWidth(GameObject obj, float width) => SetSize(obj, width, GetHeight(obj));
        public static void SetHeight(GameObject obj, float height) => SetSize(obj, GetWidth(obj), height);
        public static void SetSize(GameObject obj, float width, float height) => Shape(obj).sizeDelta = new Vector2(width, height);

        public static CanvasGroup SetAlpha(GameObject obj, float alpha)
        {
            CanvasGroup group = OwnOrNew<CanvasGroup>(obj);
            group.alpha = alpha;
            return group;
        }

        /// <summary>Lifts the element out of the order of its parent.</summary>
        public static Canvas SetOrder(GameObject obj, int order)
        {
            Canvas canvas = OwnOrNew<Canvas>(obj);
            canvas.overrideSorting = true;
            canvas.sortingOrder = order;
            return canvas;
        }

        internal static T OwnOrNew<T>(GameObject obj) where T : Component => obj.TryGetComponent(out T own) ? own : obj.AddComponent<T>();

        /// <summary>
        /// Also true without an event system. It goes by the selected element, not by what lies
        /// under the finger.
        /// </summary>
        public static bool IsTouchNotOnUI() => EventSystem.current == null || EventSystem.current.selected == null;

        /// <summary>From parts of 255.</summary>
        public static Color NewColor(int r, int g, int b, int a) => new(r / 255f, g / 255f, b / 255f, a / 255f);
    }
}
