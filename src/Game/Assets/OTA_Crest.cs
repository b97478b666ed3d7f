namespace Game.Assets;

/// <summary>Shows a guild's crest: a shield and an emblem in two colours.</summary>
public partial class OTA_Crest : Component
{
    [SetByCode] public float baseTexWidth;
    [SetByCode] public float baseTexHeight;
    [SetByCode] public float emblemTexWidth;
    [SetByCode] public float emblemTexHeight;

    public CrestSetting Setting { get; } = new();

    [SetByCode] public int StyleID { get; set; }
    [SetByCode] public int EmblemID { get; set; }
    [SetByCode] public int BaseColorID { get; set; }
    [SetByCode] public int PrimaryColorID { get; set; }

    /// <summary>Both pictures are there.</summary>
    public bool LoadingCompleted => false;

    public void SetContent(CrestSetting? setting) { }

    public bool IsPremium() => false;

    public void Release() { }
}
