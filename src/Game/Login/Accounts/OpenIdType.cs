namespace Game.Login.Accounts;

public static class OpenIdType
{
    public const string GAMECENTER = "gamecenter";
    public const string FACEBOOK = "facebook";
    public const string GOOGLEPLAY = "googleplay";
}
