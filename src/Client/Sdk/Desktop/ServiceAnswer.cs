namespace Ostrel.Sdk;

/// <summary>
/// Decides how a service answers that a desktop does not have. The setting "sdk_login", "sdk_pay", "sdk_share" or
/// "sdk_review" says "success", "cancel", "error" or "ask". Without one a developer is asked, and a player gets the honest
/// answer: accounts and reviews work, nothing can be paid or shared.
/// </summary>
static class ServiceAnswer
{
    /// <param name="question">What the game wants, for the developer who is asked.</param>
    /// <param name="answer">Called at once, or later on the main thread.</param>
    public static void Decide(string service, string question, Action<Outcome> answer)
    {
        string wish = Settings.Get("sdk_" + service) ?? (Host.current.options.developer && Host.current.hasWindow ? "ask" : service is "pay" or "share" ? "error" : "success");
        if (wish == "ask") Dispatcher.Post(() => AnswerPanel.Ask(service, question, answer));
        else answer(Enum.TryParse(wish, true, out Outcome outcome) ? outcome : throw new FormatException("The setting sdk_" + service + " is '" + wish + "'; write success, cancel, error or ask"));
    }
}
