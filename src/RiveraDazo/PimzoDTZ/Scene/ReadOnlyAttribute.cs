namespace vuskPimzoDTZEnter;

/// <summary>A field that only code writes; it is there for whoever reads the code.</summary>
public class ReadOnlyAttribute : Attribute;
