namespace Game.Login.Accounts;

/// <summary>The account that an identity belongs to.</summary>
public sealed class OpenIdInfoVO : BaseVO
{
    /// <summary>Not empty when the server knows the identity.</summary>
    public string? player_openid;

    public string? access_token;
    public string? naid;
    public string? openid;
    public string? type;
}
