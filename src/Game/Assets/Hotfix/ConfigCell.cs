namespace Game.Assets.Hotfix;

/// <summary>A file of a hot fix.</summary>
public sealed class ConfigCell
{
    public string Url = "";

    /// <summary>The hash of its content, 32 hexadecimal digits.</summary>
    public string MD5 = "";

    /// <summary>In bytes.</summary>
    public int Size;
}
