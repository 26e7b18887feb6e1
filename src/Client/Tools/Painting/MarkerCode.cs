namespace Dovvin.Utils;

public enum MarkerCode { RandomColor, MarkForDestruction }
