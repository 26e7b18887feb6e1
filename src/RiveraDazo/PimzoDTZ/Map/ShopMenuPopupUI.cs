namespace vuskPimzoDTZEnter;

/// <summary>The window of the shop. It does nothing by itself.</summary>
public class ShopMenuPopupUI : Component;
