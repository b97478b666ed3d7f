namespace Game.Login;

public static class OpenIdType
{
    public const string GAMECENTER = "gamecenter";
    public const string FACEBOOK = "facebook";
    public const string GOOGLEPLAY = "googleplay";
}
