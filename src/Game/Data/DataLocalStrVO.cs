namespace Game.Data;

/// <summary>The built-in texts, by language and key.</summary>
public sealed class DataLocalStrVO
{
    public Dictionary<string, Dictionary<string, string>>? root;
}
