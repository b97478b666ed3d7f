namespace Game.Login.Accounts;

/// <summary>The player's identity on a platform.</summary>
public sealed class OpenIdLoginRequestVO
{
    public string? openId;

    /// <summary>One of <see cref="OpenIdType"/>.</summary>
    public string? type;

    public string? token;

    public static OpenIdLoginRequestVO Create(string? openId, string? type, string? token) =>
        new() { openId = openId, type = type, token = token };
}
