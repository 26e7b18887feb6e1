/// <summary>
/// Names the language of a layout; UILayoutData builds its key from the member's name, so renaming
/// a member changes keys.
/// </summary>
public enum GameLanguageType { Normal, ZH, FA, EN, IND, PI, VI, TH, PO, KO, FR, DE, MA, RU, ES, HI, JA }
