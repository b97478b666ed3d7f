namespace Game.Login;

/// <summary>The operator's pages. A deployment sets their addresses; without one a link does nothing.</summary>
public static class LegalPages
{
    public static string PrivacyPolicyURL = "";
    public static string TermsURL = "";

    public static void OpenPrivacyPolicy() => Open(PrivacyPolicyURL);

    public static void OpenTerms() => Open(TermsURL);

    private static void Open(string address)
    {
        if (address == "" || !Browser.Open(address))
            Log.Info("No page is set for this link");
    }
}
