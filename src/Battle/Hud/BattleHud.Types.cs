namespace Ostrel.Battle;

public partial class BattleHud
{
    public enum ShowModel
    {
        Unknown,
        Always,
        /// <summary>Only while the warning blinks.</summary>
        Trigger,
    }

    /// <summary>A graphic that blinks while few hit points are left.</summary>
    [Serializable]
    public struct GraphicShowType
    {
        public ShowModel showModel;
        public Graphic graphic;

        /// <summary>What the graphic had before it blinked.</summary>
        public Material defMaterial;

        /// <summary>What it blinks with; a copy of its own one when null.</summary>
        public Material material;
    }

    /// <summary>
    /// Shows the shield behind the hit points on the same track. What does not fit is drawn from the right, over them.
    /// </summary>
    public class ImageFillHelp(Image image)
    {
        /// <summary>Above this the shield shows full.</summary>
        public float animateMaxLimit = 2;

        /// <summary>The share that the hit points take.</summary>
        public float horizontalChangeOriginLimit = 1;
        float fillTarget;

        /// <summary>Hit points and shield together, on their way to the target.</summary>
        public float curFillAmount;
        public float fillAmount;
        public float animateSpeed = 1;
        public int spSiblingBottomIndex = 1;
        public Image image = image;

        internal void Aim(float hp, float sp)
        {
            fillTarget = hp + sp;
            horizontalChangeOriginLimit = hp;
        }

        /// <summary>Leaves the part of the hit points as it is.</summary>
        internal void Aim(float whole) => fillTarget = whole;

        public void UpdateFill()
        {
            if (curFillAmount == fillTarget) return;
            curFillAmount = UpdateFillAmount(curFillAmount, fillTarget, animateSpeed * Clock.deltaTime);
            if (image.fillMethod != Image.FillMethod.Horizontal)
            {
                Log.Error("sp do not supported fill method:" + image.fillMethod);
                return;
            }
            if (curFillAmount > 1)
            {
                image.fillOrigin = 1;
                image.transform.SetAsLastSibling();
                fillAmount = curFillAmount > animateMaxLimit ? 1 : Math.Clamp(curFillAmount - horizontalChangeOriginLimit, 0, 1);
            }
            else
            {
                image.fillOrigin = 0;
                image.transform.siblingIndex = spSiblingBottomIndex;
                fillAmount = curFillAmount;
            }
            image.fillAmount = fillAmount;
        }

        public float UpdateFillAmount(float current, float target, float delta) => MathF.Abs(target - current) <= delta ? target : current + MathF.Sign(target - current) * delta;
    }
}
