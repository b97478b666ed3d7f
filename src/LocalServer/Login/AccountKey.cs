namespace LocalServer.Login;

/// <summary>What a machine keeps to sign in again. The token is given this once only.</summary>
public readonly record struct AccountKey(string AccountId, string Token);
