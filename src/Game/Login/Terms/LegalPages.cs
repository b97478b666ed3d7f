namespace Game.Login.Terms;

/// <summary>The operator's pages. A deployment sets their addresses; the game's own server has none, and the player reads its rules here.</summary>
public static class LegalPages
{
    public static string PrivacyPolicyURL = "";
    public static string TermsURL = "";

    public static void OpenPrivacyPolicy() => Open(PrivacyPolicyURL, "login.privacy.ownpolicy");

    public static void OpenTerms() => Open(TermsURL, "login.privacy.ownterms");

    private static void Open(string address, string ownText)
    {
        if (address.Length == 0)
            ConfirmationExtension.TellText(ErrorText.Get(ownText));
        else
            Browser.Open(address);
    }
}
