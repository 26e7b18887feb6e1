namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>One text in all languages.</summary>
public record struct I18nInfo(string Zh_Cn, string En_Us, string ES_ES, string PT_PT);
